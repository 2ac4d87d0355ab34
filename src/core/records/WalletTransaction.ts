/** A movement of the wallet's credit; the amount is in toman. */
export interface WalletTransaction {
  /** The server's word for its kind. */
  type?: string;
  amount?: number;
  created_at?: string;
  /** Stands in for a missing `created_at`. */
  datetime?: string;
  payment_method?: string;
  tracking_code?: string;
  order_id?: number;
  source?: string;
}
