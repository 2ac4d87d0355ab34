/**
 * A subscription on offer: its price, any discount and its length in days.
 */
export interface SubscriptionPlan {
  id: number;
  slug?: string;
  title?: string;
  description?: string;
  /** In toman. */
  price?: number;
  price_before_discount?: number;
  discount_percent?: number;
  duration_days?: number;
}
