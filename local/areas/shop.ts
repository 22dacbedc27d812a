/*
 * Serves the shop's carousel, categories, brands, partner links and stores from fixed data, and
 * adds what depends on the world, such as product counts and store marks. Products are tied to
 * categories and stores by name, not by id, so renaming a brand or category in one place only
 * drops its products from the counts.
 */
import type { PartnerStore } from '@/foundation/records/shop';

import { found } from '../answers';
import { brands, categories, stores } from '../data/shop';
import { inSeconds, now } from '../dates';
import { storeMarks, products as allProducts } from '../records/product';
import { media, picture } from '../records/picture';
import type { Call, Routes } from '../routes';
import { hasWords } from '../hasWords';

/**
 * In seconds, the unit that `inSeconds` takes; a month is a flat 30 days.
 */
const MONTH = 30 * 24 * 60 * 60;

/**
 * The join time lies in the past because the offset is negative: 2 months give -5,184,000 seconds.
 * `storeMarks` is spread last, so its fields win over those of the same name above it.
 */
const storeRecord = (call: Call, store: (typeof stores)[number]): PartnerStore => ({
  store_id: String(store.id),
  name: store.name,
  title: store.name,
  field_store_thumbnail: picture(store.icon, '?plain&w=240&h=240'),
  field_store_avatar: picture(store.icon, '?plain&w=160&h=160'),
  field_store_description: `Home of ${store.brands.join(' and ')}`,
  field_store_evaluate: '4.8',
  field_store_carousel: [{ field_image: media(`${store.icon}+shopping-bags`, '?w=800&h=500') }],
  field_store_ad_banner: [],
  count_product: allProducts(call.world).filter(({ brand }) => store.brands.includes(brand)).length,
  join_timestamp: String(inSeconds(-store.months * MONTH)),
  ...storeMarks(call, store),
});

const icon = (name: string) => picture(name, '?plain&w=160&h=160').absolute_url;

/**
 * Without a `store` in the query, or with an id that no store has, the names of all brands come
 * back, so the brand list is then narrowed by name alone.
 */
const storeBrands = ({ query }: Call) =>
  stores.find(({ id }) => String(id) === query.get('store'))?.brands ?? brands.map(({ name }) => name);

/**
 * Each string is one slide, drawn twice by the carousel route: tall for mobile and wide for other
 * screens.
 */
const SLIDES = ['jar+tomato+garlic', 'custard+egg', 'spaghetti+hot-dog'];

/** The shop around the products: carousel, categories, brands and partner stores. */
export const shop: Routes = {
  'GET /commerce/api/shop/carousel': () => ({
    created: now(),
    field_carousel_items: SLIDES.map((icons) => ({
      field_image_mobile: media(icons, '?w=750&h=900'),
      field_image: media(icons, '?w=1200&h=600'),
    })),
  }),
  'GET /commerce/api/product/categories': ({ world }) =>
    categories.map(({ tid, name, parent, icon: drawn }) => ({
      tid,
      name,
      parent,
      is_product_category: String(allProducts(world).filter(({ category }) => category === name).length),
      field_is_show_home_page: parent ? '1' : '0',
      field_icon: icon(drawn),
    })),
  'GET /commerce/api/product/brands': (call) =>
    brands
      .filter(({ name }) => storeBrands(call).includes(name) && hasWords(name, call.query.get('name')))
      .map(({ tid, name, icon: drawn }) => ({
        tid,
        name,
        description: `<p>${name}: from our kitchens to yours.</p>`,
        carousel_items: [media(`${drawn}+cooked-rice`, '?w=800&h=400')],
        field_icon: icon(drawn),
      })),
  'GET /commerce/api/partner-link/all': () => [
    {
      field_n_pl_partners: ['convenience-store', 'motor-scooter', 'basket'].map((drawn, index) => ({
        field_p_pl_logo: picture(drawn, '?plain&w=200&h=200'),
        field_p_pl_website_url: { uri: `https://partner-${index + 1}.example.com/` },
      })),
    },
  ],
  'POST /commerce/api/partner/foot-traffic': () => ({ status: 1 }),
  'GET /commerce/api/stores': (call) => stores.map((store) => storeRecord(call, store)),
  'GET /commerce/api/store/:id': (call) =>
    storeRecord(call, found(stores.find(({ id }) => String(id) === call.params.id))),
};
