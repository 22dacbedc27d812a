// The loyalty service writes its names in its own way.

export interface VoucherRecord {
  /** The code that the member applies in the cart. */
  VoucherNo: string;
  VoucherTypeCode: string;
  VoucherTypeName?: string;
  VoucherTypeDescription?: string;
  /** As "/Date(1709647200000)/". */
  ValidTo?: string;
  /** "GCASH" for a voucher of the e-wallet. */
  Type?: string;
  /** Where a partner's voucher is used. */
  VoucherUrl?: string;
  /** "VoucherTypeRef1|-|" and the partner's name. */
  Ref1?: string;
  /** The mark that it shares with the other types of its group. */
  Ref2?: string;
  /** These two are taken over from its type. */
  ImageLink?: string;
  TnC?: string;
}

/** A voucher that points can buy. */
export interface VoucherType {
  Code: string;
  Name?: string;
  /** Its price in points. */
  VoucherRedemptionValue?: number;
  ImageLink?: string;
  /** HTML. */
  TnC?: string;
  IsPublished?: boolean;
  EndDate?: string;
  /** How many may ever be issued, and to one member; 0 is any number. */
  LifeTimeIssuanceLimit?: number;
  LifetimeIssuedCount?: number;
  IssuanceMemberLimit?: number;
  RefInfo?: { Ref1?: string; Ref2?: string; Ref3?: string };
}

export interface CRMReturnResult {
  /** 1 when it was done, 2 when a mission's interaction didn't count. */
  ReturnStatus?: number;
  ReturnMessage?: string;
  TransactionReferenceInfo?: { MovementLists?: { PointsRebateValue?: number }[] };
}
