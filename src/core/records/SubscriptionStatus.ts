export interface SubscriptionStatus {
  is_active: boolean;
  title?: string | null;
  plan_slug?: string | null;
  started_at?: string | null;
  expire_at?: string | null;
  remaining_days?: number;
}
