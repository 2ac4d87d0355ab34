/*
 * Cuts full products down to the smaller records that lists and the cart need. A card combines
 * three sources: the product, the sketch it came from and the library of the account; a cart entry
 * needs the product alone.
 */
import type { CartProduct } from '../../src/core/records/CartProduct';
import type { ProductCard } from '../../src/core/records/ProductCard';
import type { Account } from '../accounts';
import { libraryOf } from '../library';
import { isPublished, typeOf, watchedPercent } from './products';
import type { Product } from './records';
import { findSketch } from './sketches';

/**
 * Counts from the moment of the call and turns negative once the time has passed.
 */
const secondsUntil = (time: string | undefined) =>
  time ? Math.round((new Date(time).getTime() - Date.now()) / 1000) : undefined;

/** The record of lists, as one account sees it. */
export function toProductCard(product: Product, account: Account | null): ProductCard {
  const { id, sku, slug, title, attribute_type, price, hasCertificate, instructors } = product;
  const { shortTitle, priceAfterDiscount, campaign } = findSketch(id) ?? {};
  const { owned, favorites, awaited } = libraryOf(account);
  const sale = product.sorv_festival;
  // Only a campaign fills `festival_new` and `deadline`. An ordinary discount is also in
  // `sorv_festival`, but shows on a card just as `price_after_discount`.
  return {
    id,
    sku,
    slug,
    type: typeOf(product),
    attribute_type,
    title,
    title_short: shortTitle,
    status: isPublished(product) ? 'published' : (product.progress_status ?? 'planning'),
    price,
    price_after_discount: priceAfterDiscount,
    festival_new:
      campaign && sale
        ? {
            is_percent: sale.is_percent,
            discount_value: sale.discount_value,
            price_on_festival: sale.total_price,
          }
        : undefined,
    deadline: campaign ? secondsUntil(sale?.expire_time) : undefined,
    is_buy: owned.includes(id),
    is_favorite: favorites.includes(id),
    is_notify_on_publish: awaited.includes(id),
    watchTime_Percent: watchedPercent(product, account),
    hasCertificate,
    instructors,
    duration: product.duration,
    ...picturesOf(product),
  };
}

const picturesOf = ({ svg_featured_image, png_featured_image }: Product) => ({
  svg_featured_image,
  png_featured_image,
});

/**
 * Here `price_after_discount` is the sale's total for both kinds, so a campaign price counts in
 * the cart.
 */
export function toCartProduct(product: Product): CartProduct {
  const { id, title, price, sorv_festival } = product;
  return {
    id,
    title,
    price,
    price_after_discount: sorv_festival?.total_price,
    sorv_festival,
    ...picturesOf(product),
  };
}
