import type { ProductPictures } from '#/core/records/ProductPictures';
import { encodeImageUrl, isSvgImageUrl } from './imageUrl';

/** A raster picture of a landing or category, whose vector files have raster twins. */
export function getLandingImageUrl(
  record: Pick<ProductPictures, 'png_image' | 'svg_image'> | null | undefined,
) {
  const address = [record?.png_image, record?.svg_image]
    .map((candidate) => candidate?.trim().replace(/(\.svg)+$/i, '.png'))
    .find((candidate) => candidate && !isSvgImageUrl(candidate));
  return address ? encodeImageUrl(address) : undefined;
}
