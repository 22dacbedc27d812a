/*
 * Hands over the payment and address slice itself, not a copy.
 */
import type { RootState } from '../rootReducer';

export const PaymentAndAddressSelector = {
  getPaymentAndAddressData: ({ paymentAndAddress }: RootState) => paymentAndAddress,
};
