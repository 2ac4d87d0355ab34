import { http, paymentService } from '#/core/http/http';
import { path } from '#/core/http/path';
import type { CartProduct } from '#/core/records/CartProduct';
import type { CheckoutDetail } from '#/core/records/CheckoutDetail';
import type { PaymentEligibility } from '#/core/records/PaymentEligibility';
import type { ProductCard } from '#/core/records/ProductCard';

interface Payment {
  use_credit: boolean;
  use_ApWallet: boolean;
  use_ApDirectDebit: boolean;
  /** "0" when none. */
  Ap_wallet_credit: string;
  directDebit_Amount: number;
  /** The store editions leave it out. */
  use_SnapPay?: boolean;
  first_name?: string;
  last_name?: string;
  mobile: string;
}

interface StartedPayment {
  /** The gateway to open. */
  url?: string;
  order_id: number;
  /** What a store's own billing needs. */
  info?: { sku: string; token: string };
}

/** The cart and its checkout. */
export const cartApi = {
  add: (id: number) =>
    http.post<{ data: { products?: CartProduct[] } }>({ url: path`v1/cart/add/${id}` }),
  remove: (id: number) => http.post({ url: path`v1/cart/remove/${id}` }),
  getBasket: () => http.get({ url: 'v1/cart' }),
  checkoutDetail: () => http.get<{ data: CheckoutDetail }>({ url: 'v1/checkout' }),
  pay: (data: Payment) => http.post<StartedPayment>({ url: 'v1/checkout/pay', data }),
  checkPaymentMethodAvailability: (data: { gateway: 'snappay'; amount: number }) =>
    paymentService.post<{ data: PaymentEligibility }>({ url: 'payment/check-eligibility', data }),
  credentials: (data: { mobile: string }) =>
    http.post<{ data: { mobile?: { remain_time?: number } } }>({
      url: 'v1/checkout/credentials',
      data,
    }),
  verifyMobile: (data: { mobile: string; code: string }) =>
    http.post({ url: 'v1/checkout/otp/validate', data }),
  addDiscount: (coupon_code: string, is_hash?: boolean) =>
    http.get({ url: 'v1/cart/coupon/validate', params: { coupon_code, is_hash } }),
  removeDiscount: (coupon_code: string) =>
    http.get({ url: 'v1/cart/coupon/delete', params: { coupon_code } }),
  getRecommended: (count: number) =>
    http.get<{ products: ProductCard[] }>({ url: 'v1/checkout/recommend', params: { count } }),
  directPayment: () =>
    http.get<{ data: { contractRemainingAmount?: number } }>({ url: 'v1/ap/direct/status' }),
  directContract: () => http.post({ url: 'v1/ap/direct/contract' }),
  apWallet: () => http.get({ url: 'v1/wallet/get/getBalance' }),
};
