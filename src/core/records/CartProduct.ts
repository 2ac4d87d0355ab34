import type { ProductPictures } from './ProductPictures';
import type { SaleCampaign } from './SaleCampaign';

/** One line of the cart. */
export interface CartProduct extends ProductPictures {
  /** The product's id. */
  id: number;
  title?: string;
  /** In toman; 0 is free. */
  price?: number;
  price_after_discount?: number;
  sorv_festival?: SaleCampaign;
}
