/** A sale campaign as product details and cart lines carry it; cards have `festival_new`. */
export interface SaleCampaign {
  /** The moment when the campaign price ends. */
  expire_time?: string;
  /** The price during the campaign, in toman. */
  total_price?: number;
  is_percent?: boolean;
  /** The percentage when `is_percent`. */
  discount_value?: number;
}
