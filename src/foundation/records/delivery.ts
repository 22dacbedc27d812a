import type { EntityId } from './paging';

export interface PaymentCard {
  /** Names the card when it is deleted. */
  cardTokenId: string;
  maskedPan: string;
  cardType: string;
  /** "VERIFIED" once the card may be used. */
  state: string;
  /** In the answer to a new card: the page where the member verifies it. */
  verificationUrl?: string;
}

export interface DeliveryAddress {
  entity_id: EntityId;
  field_p_c_full_name?: string;
  field_p_c_email?: string;
  field_p_c_full_address?: string;
  field_p_c_mobile_number?: { title?: string };
  field_p_c_region_address?: string;
  field_province?: string;
  field_p_c_default?: boolean | string;
  address?: {
    given_name?: string;
    family_name?: string;
    address_line1?: string;
    address_line2?: string;
    postal_code?: string;
    /** The municipality. */
    locality?: string;
    /** The barangay. */
    dependent_locality?: string;
    administrative_area?: string;
  };
}

export interface AddressSubmitPayload {
  full_name: string;
  email: string;
  phone: string;
  country: EntityId;
  region: EntityId;
  province: EntityId;
  municipality: EntityId;
  barangay: EntityId;
  postal_code: string;
  address_line1: string;
  address_line2: string;
  default: boolean;
}

export interface AddCardPayload {
  card: { number: string; expMonth: string; expYear: string; cvc: string };
}

/** One choice of the region, province, municipality and barangay pickers. */
export interface LocationOption {
  id: string;
  name: string;
}

/** What the next picker offers; empty for regions. */
export type LocationLevel = '' | 'province' | 'municipality' | 'barangay';
