/*
 * Shapes the payment and address slice and the payloads of the requests on cards, addresses and
 * locations. The slice holds both lists, loading flags for three of the requests and one error
 * text that they share. The payloads pair the data to send with callbacks, through which the
 * caller hears the outcome.
 */
import type {
  AddCardPayload,
  AddressSubmitPayload,
  DeliveryAddress,
  LocationLevel,
  LocationOption,
  PaymentCard,
} from '@/foundation/records/delivery';
import type { EntityId } from '@/foundation/records/paging';

import type { SplitCallbacks } from '../RequestCallback';

export interface PaymentAndAddressState {
  cards: PaymentCard[];
  address: DeliveryAddress[];
  isFetchingGetCards: boolean;
  isFetchingAddCard: boolean;
  isFetchingGetAddress: boolean;
  /** The text of the last failure of adding a card or loading the addresses. */
  errorPaymentAndAddress: string;
}

export interface NewCardPayload {
  payload: AddCardPayload;
  /** Gets the page where the member verifies the card. */
  handleAddCardSuccess: (verificationUrl?: string) => void;
  handleAddCardFail: (message?: string) => void;
}

export interface DeleteCardPayload {
  payload: { cardToken: string };
  onError?: (message?: string) => void;
}

export interface LocationPayload {
  payload: { region?: string; province?: string; municipality?: string };
  handleGetRegionSuccess: (options: LocationOption[], level: LocationLevel) => void;
}

export interface NewAddressPayload extends SplitCallbacks {
  submitData: AddressSubmitPayload;
}

export interface EditAddressPayload extends SplitCallbacks {
  id: EntityId;
  /**
   * Either a full address or just the default mark, so an address can be made the default without
   * sending its fields again.
   */
  submitData: AddressSubmitPayload | { default: true };
  isSetDefault?: boolean;
}

export interface DeleteAddressPayload {
  id: EntityId;
  onError?: (message?: string) => void;
}
