import type { ProductPictures } from '#/core/records/ProductPictures';
import { encodeImageUrl } from './imageUrl';

const DUPLICATE_UPLOAD = /(\s|%20)\(\d+\)\.(png|jpe?g|webp)$/i;

/** The address of a product's cover, which may be an SVG document. */
export function getProductPngImage(product: ProductPictures | null | undefined) {
  if (!product) return undefined;
  const { svg_featured_image, png_featured_image, png_image, svg_image, image } = product;
  // "cover (2).png" is an upload made twice by mistake: the vector picture is the right one.
  const unlessDuplicate = (address?: string | null) =>
    svg_image?.trim() && DUPLICATE_UPLOAD.test(address?.trim() ?? '') ? null : address;
  const cover = [
    svg_featured_image,
    unlessDuplicate(png_featured_image),
    unlessDuplicate(png_image),
    svg_image,
    image,
  ].find((address) => address?.trim());
  return cover ? encodeImageUrl(cover) : undefined;
}
