import type { SubCategory } from './Category';
import type { Instructor } from './Instructor';
import type { AttributeType, ProductDuration, ProductionStage } from './Product';
import type { ProductPictures } from './ProductPictures';

/** The light record of a course that every list carries. */
export interface ProductCard extends ProductPictures {
  id: number;
  sku?: string;
  slug?: string;
  /** "video" is a free single-video course, "package" a bundle. */
  type?: string;
  attribute_type?: AttributeType;
  title?: string;
  title_short?: string;
  ext_title_short?: string;
  status?: 'published' | ProductionStage | (string & {});

  /** In toman; 0 is free. */
  price?: number;
  price_after_discount?: number;
  festival_new?: {
    is_percent?: boolean;
    /** A percentage when `is_percent`, else an amount. */
    discount_value?: number;
    price_on_festival?: number;
  };
  /** Seconds left of a time-limited offer. */
  deadline?: number | string;

  is_buy?: boolean;
  in_cart?: boolean;
  is_favorite?: boolean;
  is_notify_on_publish?: boolean;
  watchTime_Percent?: number;
  /** What the lists of a user's own courses send in place of `watchTime_Percent`. */
  watch_percent?: number;

  hasCertificate?: boolean;
  has_certificate?: boolean;
  instructors?: Pick<Instructor, 'first_name' | 'last_name'>[];
  duration?: ProductDuration;
  /** Only in the lists of a user's own courses. */
  categories?: SubCategory[];
}
