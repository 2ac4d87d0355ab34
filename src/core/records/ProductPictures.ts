/** The addresses of a product's cover; `getProductPngImage` chooses one. */
export interface ProductPictures {
  svg_featured_image?: string;
  png_featured_image?: string;
  png_image?: string;
  svg_image?: string;
  image?: string;
}
