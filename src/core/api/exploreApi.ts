import { http } from '../http/http';
import type { Category } from '../records/Category';
import type { ExploreFilters, ExploreSort } from '../records/ExploreParams';
import type { ProductCard } from '../records/ProductCard';
import type { ProductPictures } from '../records/ProductPictures';

/** What is left out sets no condition; lists are joined with commas. */
export interface ExploreSearchQuery {
  page: number;
  count: number;
  /** Whether the user's own courses are among the results, or the only ones. */
  bought?: 'exclude' | 'include';
  cost?: Exclude<ExploreFilters['costType'], 'all'>;
  /** A list of "less_than_one_hour", "one_hour_to_three_hours" and so on. */
  duration?: string;
  publish_status?: Exclude<ExploreFilters['publishStatus'], 'all'>;
  type?: string;
  term?: string;
  sort?: ExploreSort;
  category_id?: string;
  instructor_id?: string;
  certificate?: 'with';
}

export interface FoundInstructor {
  id: number;
  full_name?: string;
  degree?: string;
  profile_picture?: string;
  product_count?: number;
}

/** A learning path as lists carry it. Which of the paired figures is filled depends on the path. */
export interface FoundLanding extends Pick<ProductPictures, 'png_image' | 'svg_image'> {
  id: number;
  slug?: string;
  title?: string;
  is_favorite?: boolean;
  product_count?: number;
  subLandingProductCount?: number;
  total_sales?: number;
  total_time_hour?: number;
  landingProductHour?: number;
}

/** The searches answer with the list itself, in pages that `total_pages` and `total_items` count. */
export const exploreApi = {
  productSearchV2: (params: ExploreSearchQuery) =>
    http.get<{ products?: ProductCard[] }>({ url: 'v2/explore/product/search', params }),
  landingSearchV2: (params: ExploreSearchQuery) =>
    http.get<{ landings?: FoundLanding[] }>({ url: 'v2/explore/landing/search', params }),
  instructorSearchV2: (params: ExploreSearchQuery) =>
    http.get<{ instructors?: FoundInstructor[] }>({ url: 'v2/explore/instructor/search', params }),
  categories: () => http.get<{ data: Category[] }>({ url: 'v1/product/category' }),
};
