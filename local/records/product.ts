/*
 * Turns products into shop records with their sizes, rating and store. Prices, counts and most
 * flags go out as text. productRecord gathers the parts: the rating from starsOf, the store by the
 * product's brand, and one variation for each size.
 */
import type { Product as ProductRecord, ProductVariant } from '@/foundation/records/shop';

import { type Product, products as samples } from '../data/products';
import { stores } from '../data/shop';
import { countMarks, isMarked } from '../marks';
import type { Call } from '../routes';
import { kept, stock } from '../world';
import { starsOf } from './comment';
import { picture } from './picture';

/**
 * Sizes need ids of their own, derived from the product's: number 3 becomes 10003 and its first
 * two sizes 100031 and 100032. With more than ten sizes the ids would run into those of the next
 * product.
 */
export const products = kept((world) =>
  stock(world, samples, (product, number) => ({
    ...product,
    id: 10_000 + number,
    title: `${product.title} ${number}`,
    sizes: product.sizes.map((size, place) => ({ ...size, id: (10_000 + number) * 10 + place + 1 })),
  })),
);

const variant = (
  product: Product,
  { id, size, unit, price, discount, soldOut }: Product['sizes'][number],
): ProductVariant => {
  // The discount is a text such as "20%", of which parseInt reads the leading number: 250 becomes
  // 200.00. An empty discount counts as 0 and leaves the price as it is.
  const reduced = price * (1 - Number.parseInt(discount || '0', 10) / 100);
  return {
    commerce_entity_id: String(id),
    sku: `${product.key.toUpperCase()}-${size}${unit}`,
    price: reduced.toFixed(2),
    field_pd_variant_original_price: price.toFixed(2),
    product_variation_discount: discount || '0%',
    field_pd_variant_item_variant: String(size),
    field_pd_variant_item_unit: { name: unit },
    field_pd_variant_quantity: soldOut ? '0' : '20',
    product_variation_out_of_stock: String(soldOut),
    field_pd_variant_items_sold: String(product.votes * 3),
  };
};

/**
 * Each brand must be listed by a store. For a brand that is not, this gives undefined and
 * productRecord fails when it reads the store's id.
 */
export const storeOf = ({ brand }: Product) => stores.find((store) => store.brands.includes(brand))!;

/**
 * Follows by members are added to the followers that the store starts with: 120 and one mark give
 * "121".
 */
export const storeMarks = (call: Call, { id, followers }: (typeof stores)[number]) => ({
  follow_store: String(followers + countMarks(call, 'follow_store', id)),
  is_follow: isMarked(call, 'follow_store', id),
});

/**
 * The second media picture turns the icon names round and asks for no pack layout, so drawPicture
 * puts what was last in the name on the plate and the rest around it.
 */
export const productRecord = (call: Call, product: Product): ProductRecord => {
  // Products call their stars rate, hence the new object in the shape that starsOf expects.
  const { average, count } = starsOf(call, 'product', { id: product.id, stars: product.rate, votes: product.votes });
  const store = storeOf(product);
  return {
    commerce_entity_id: String(product.id),
    title: product.title,
    entity_alias: `/product/detail/${product.key}`,
    body: `<p>${product.title} by ${product.brand}: a staple of the Filipino kitchen.</p>`,
    field_product_delivery_info: '<p>Delivered in 2 to 4 days in Metro Manila, in 5 to 8 days elsewhere.</p>',
    field_thumbnail: picture(product.picture, '?pack&w=480&h=480'),
    field_product_media: [
      { field_media_image_1: picture(product.picture, '?pack&w=800&h=800') },
      { field_media_image_1: picture(product.picture.split('+').reverse().join('+'), '?w=800&h=800') },
    ],
    field_product_brand: product.brand,
    field_product_category: product.category,
    field_product_sku: product.key.toUpperCase(),
    field_five_start_rating: { rate: { vote_average: average, vote_count: count, vote_sum: count } },
    product_favorite: String(isMarked(call, 'favorite_product', product.id)),
    store_field_data: [
      {
        id: String(store.id),
        name: store.name,
        field_store_avatar: picture(store.icon, '?plain&w=160&h=160').absolute_url,
        field_store_description: `Home of ${store.brands.join(' and ')}`,
        ...storeMarks(call, store),
      },
    ],
    variations: product.sizes.map((size) => variant(product, size)),
  };
};
