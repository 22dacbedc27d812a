import type { ProductVariant } from '../records/shop';
import { NumberUtils } from './NumberUtils';

export interface ProductPrice {
  /** What the member pays. */
  price: string;
  /** Struck through; empty without a discount. */
  originalPrice: string;
  hasDiscount: boolean;
  /** As "-20"; empty without a discount. */
  discountPercent: string;
  /** The type of the campaign, such as "employee", or "product_discount"; empty without a discount. */
  discountType: string;
}

type Price = string | number | null | undefined;

const toText = (price: Price) => String(price ?? '');

const discounted = (price: Price, originalPrice: Price, discount: string, discountType: string): ProductPrice => ({
  price: toText(price),
  originalPrice: toText(originalPrice),
  hasDiscount: true,
  discountPercent: NumberUtils.discountPercentNumber(discount),
  discountType,
});

/** The price to show for a variation. A campaign goes before the variation's own discount. */
export const getProductPrice = (variation?: ProductVariant | null): ProductPrice => {
  const campaign = variation?.field_campaign_pricing;
  const discount = variation?.product_variation_discount;
  if (
    campaign?.type &&
    campaign.discount &&
    toText(campaign.price) &&
    toText(campaign.original_price) &&
    NumberUtils.validDiscount(campaign.discount)
  ) {
    return discounted(campaign.price, campaign.original_price, campaign.discount, campaign.type);
  }
  if (discount && NumberUtils.validDiscount(discount)) {
    return discounted(variation.price, variation.field_pd_variant_original_price, discount, 'product_discount');
  }
  return {
    price: toText(variation?.price),
    originalPrice: '',
    hasDiscount: false,
    discountPercent: '',
    discountType: '',
  };
};
