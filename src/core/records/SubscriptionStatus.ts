/**
 * Whether a subscription is active, its plan, and the days it has left.
 */
export interface SubscriptionStatus {
  is_active?: boolean;
  title?: string;
  plan_slug?: string;
  started_at?: string;
  expire_at?: string;
  remaining_days?: number;
}
