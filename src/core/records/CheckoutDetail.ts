import type { CartProduct } from './CartProduct';

/** The amounts of the order to be paid, in toman. */
export interface CheckoutFinancial {
  original_amount?: number;
  /** All discounts of the order, campaign and coupon together. */
  order_discount?: number;
  /** The coupon's part of `order_discount`. */
  coupon_amount?: number;
  coupon_code?: string;
  coupon_description?: string;
  amount?: number;
  /** The wallet credit that may pay this order. */
  balance?: number;
  total_balance?: number;
}

export interface Buyer {
  first_name?: string;
  last_name?: string;
  billing_phone?: string;
  is_mobile_confirmed?: boolean;
  /** No billing mobile is needed for this order. */
  is_mobile_optional?: boolean;
  address?: string;
  zip_code?: string;
}

export interface CheckoutDetail {
  user?: Buyer;
  financial?: CheckoutFinancial;
  products?: CartProduct[];
  /** The order holds an item that must be posted. */
  exist_auxiliary_product?: boolean;
}
