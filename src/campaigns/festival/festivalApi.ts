import { http } from '#/core/http/http';
import { path } from '#/core/http/path';
import type { ProductCard } from '#/core/records/ProductCard';

/** A sale campaign. */
export interface Festival {
  title?: string;
  /** "wonder" offers any of some courses for one price, all others a discount. */
  type?: string;
  /** The price in thousands of toman, or the discount's percentage. */
  discount_text?: string | number;
  /** How many courses a "wonder" offers. */
  special_text?: string | number;
  /** HTML. */
  footer_description?: string;
  /** Covers the whole catalogue. */
  is_all_products_included?: boolean;
  time_period?: { expire_at?: string };
}

export interface FestivalCategory {
  /** Absent for all categories together, as `slug`. */
  id?: number;
  slug?: string;
  name?: string;
  svg_image?: string;
}

export type FestivalSort = 'popularity' | 'new';

interface FestivalProductsQuery {
  limit: number;
  page: number;
  sort: FestivalSort;
  slug: string;
  category_id?: number;
}

interface FestivalProducts {
  products?: ProductCard[];
  pagination?: { total?: number };
}

export const festivalApi = {
  festival: ({ slug }: { slug: string }) =>
    http.get<{ data: { festival?: Festival; categories?: FestivalCategory[] } }>({
      url: path`v1/festivals/${slug}`,
    }),
  festivalProducts: (params: FestivalProductsQuery) =>
    http.get<{ data: FestivalProducts }>({
      url: path`v1/festivals/${params.slug}/products`,
      params,
    }),
};
