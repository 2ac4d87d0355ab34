import type { ProductPictures } from './ProductPictures';

/** A course in the order history. */
export interface OrderProduct {
  id: number;
  name?: string;
  image?: {
    png?: string;
    svg?: string;
    png_featured?: string;
    svg_featured?: string;
  };
  png_featured_image?: string;
  svg_featured_image?: string;
}

/** A course in an order's details. */
export interface OrderItem extends ProductPictures {
  id: number;
  /** Without it, `id` is the product's. */
  product_id?: number;
  title?: string;
  product_name?: string;
  price?: number;
  amount?: number;
}

/** One attempt to pay an order. */
export interface PaymentRecord {
  id?: number;
  status?: string;
  status_title?: string;
  is_success?: boolean;
  gateway?: string;
  gateway_title?: string;
  created_at?: string;
  date?: string;
  payment_date?: string;
  payment_time?: string;
  online_amount?: number;
  credit_amount?: number;
  wallet_amount?: number;
  discount?: number;
  amount?: number;
}

/** A purchase, paid or not; amounts in toman. */
export interface Order {
  id: number;
  status?: 'pay' | 'pending' | 'cancel' | (string & {});
  status_title?: string;
  /** It may still be paid, whatever its status. */
  can_pay?: boolean;
  /** Through the bank. */
  amount?: number;
  /** From the wallet. */
  credit_amount?: number;
  discount?: number;
  created_at?: string;
  date_time?: {
    date?: {
      jalali?: { year?: number | string; month?: number | string; day?: number | string };
    };
  };
  /** In the order history. */
  products?: OrderProduct[];
  /** In an order's details. */
  items?: OrderItem[];
  payments?: PaymentRecord[];
  /** 0 until the invoice's mobile number is confirmed. */
  mobile?: 0 | 1;
  /** 0 until the invoice's national code is given. */
  national_code?: 0 | 1;
  /** The wallet's balance after a top-up. */
  total_balance?: number;
  buy_credit_amount?: number;
}
