import { http } from '#/core/http/http';
import { path } from '#/core/http/path';
import type { ProductCard } from '#/core/records/ProductCard';

export interface PromotionMedia {
  id: number;
  url_png?: string;
  link?: string;
}

export interface PromotionSection {
  /** "product" for a strip of courses; all others show their pictures. */
  type: string;
  title?: string;
  products?: ProductCard[];
  has_more?: boolean;
  more_link?: string;
  /** Part of a sale campaign, and in its colour. */
  has_festival?: boolean;
  festival_color?: string;
  medias?: PromotionMedia[];
}

/** A page that the platform composes. */
interface Promotion {
  images?: { image_small?: string };
  sections?: PromotionSection[];
}

export const promotionApi = {
  getBySlug: (slug: string) =>
    http.get<{ promotion: Promotion }>({ url: path`v1/promotions/${slug}` }),
};
