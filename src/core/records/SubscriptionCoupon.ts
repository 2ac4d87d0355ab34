export interface SubscriptionCoupon {
  /** The coupon applies to the plan. */
  valid?: boolean;
  /** In toman. */
  discount_amount?: number;
  final_price?: number;
  /** As the server accepted it. */
  coupon_code?: string;
}
