import { CarouselType } from '@/foundation/constants/CarouselType';
import { DeviceHelper } from '@/foundation/helpers/DeviceHelper';
import type { MediaRecord } from '@/foundation/records/media';
import type { EntityId } from '@/foundation/records/paging';
import type {
  CarouselRecord,
  MerchantBrandGroup,
  PartnerStore,
  ProductBrand,
  ShopCarouselItem,
  ShopCategory,
} from '@/foundation/records/shop';
import { I18n } from '@/foundation/texts/I18n';

import { toDone, toList, toRecord } from './answers';
import { ApiEndPoint } from './ApiEndPoint';
import { EcomApi } from './clients';
import { pathOf } from './http/addresses';

/**
 * Either image of an item can be missing, and so can the media inside it, which is why the reading
 * below goes through optional steps.
 */
interface ShopCarouselReply {
  created?: string;
  field_carousel_items?: Record<
    'field_image_mobile' | 'field_image',
    { field_media_image?: MediaRecord } | undefined
  >[];
}

const getCarousel = () => EcomApi.get(ApiEndPoint.getShopCarousel).then(toRecord<ShopCarouselReply>);

/** Stores, categories and brands. */
export const shopRequests = {
  // Here and for the brands, a store's id narrows the list to that store.
  getCategories: (storeId?: EntityId) =>
    EcomApi.get(ApiEndPoint.getProductCategories, { store: storeId }).then(toList<ShopCategory>),
  getBrands: (storeId?: EntityId) =>
    EcomApi.get(ApiEndPoint.getProductBrands, { store: storeId }).then(toList<ProductBrand>),

  getPartnerStores: () => EcomApi.get(ApiEndPoint.partnerStores).then(toList<PartnerStore>),
  getPartnerStoreDetail: (id: EntityId) =>
    EcomApi.get(pathOf(ApiEndPoint.partnerStoreDetail, { id })).then(toRecord<PartnerStore>),
  getMerchantBrands: () => EcomApi.get(ApiEndPoint.getMerchantBrands).then(toList<MerchantBrandGroup>),
  /** Reports that a partner's page was opened; whether that worked changes nothing for the member. */
  letsTrackFootprintOnPartnerLink: (link: string): Promise<boolean> =>
    EcomApi.post(`${ApiEndPoint.trackFootprintOnPartnerLink}?${encodeURIComponent(link)}`, {
      link,
      platform: DeviceHelper.isAndroid() ? 'ANDROID' : 'IOS',
    })
      .then(toDone)
      .then(
        () => true,
        () => false,
      ),

  /** The carousel of the shop as the home screen shows it. */
  getShopCarouselRequest: async (): Promise<CarouselRecord<ShopCarouselItem>> => {
    // The reply names no title, type or id, so these are made up here.
    const { created, field_carousel_items } = await getCarousel();
    // The id is the clock's time in milliseconds, so it differs from one fetch to a later one and
    // cannot serve to recognise the same carousel. An item without a mobile image keeps its place
    // with `field_ci_image_mobile` undefined, so the number and order of the items stay as they
    // came.
    return {
      title: I18n.t('Shop'),
      field_type: CarouselType.Shop,
      entity_id: Date.now(),
      created_timestamp: created,
      field_carousel_items: toList<NonNullable<typeof field_carousel_items>[number]>(field_carousel_items).map(
        (item) => ({
          field_ci_image_mobile: item.field_image_mobile?.field_media_image,
          field_image: item.field_image?.field_media_image,
        }),
      ),
    };
  },
};
