import { getProductPngImage } from '#/core/product/getProductPngImage';
import type { Product } from '#/core/records/Product';

const FILM = /\.(mp4|m3u8|webm|mov)([?#]|$)/i;

/** The picture over the waiting video. The cover of some courses is a film itself, which can't be shown so. */
export function getCoverImage(product: Product) {
  const cover = product.cover_video?.['720'];
  return cover && !FILM.test(cover) ? cover : getProductPngImage(product);
}
