/** The addresses of a product's cover; `getProductPngImage` chooses one. */
export interface ProductPictures {
  svg_featured_image?: string | null;
  png_featured_image?: string | null;
  png_image?: string | null;
  svg_image?: string | null;
  image?: string | null;
}
