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

/** What became of the number that an order is to have. */
export interface BillingMobileReply {
  /** A code is on its way, and must be entered. */
  status?: boolean;
  /** Seconds until another one may be asked for. */
  remain_time?: number;
  /** Where it went. */
  mobile?: string;
  message?: string;
}

/** What a store's own billing sells in place of an order. */
interface StoreProduct {
  sku?: string;
  /** The platform's word on the price; a secret. */
  token?: string;
}

interface StartedPayment {
  /** The gateway to open; without one the order is settled, or paid in the store. */
  url?: string;
  order_id?: number;
  info?: StoreProduct;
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
  /** Sends a code to the order's mobile number. */
  credentials: (data: { mobile?: string }) =>
    http.post<{ data: { mobile?: BillingMobileReply } }>({ url: 'v1/checkout/credentials', data }),
  verifyMobile: (data: { mobile: string; code: string }) =>
    http.post({ url: 'v1/checkout/otp/validate', data }),
  addDiscount: (coupon_code: string, is_hash?: boolean) =>
    http.get({
      url: 'v1/cart/coupon/validate',
      params: { coupon_code, is_hash },
      isChange: true,
    }),
  removeDiscount: (coupon_code: string) =>
    http.get({ url: 'v1/cart/coupon/delete', params: { coupon_code }, isChange: true }),
  /** Another cart has other recommendations. */
  getRecommended: (count: number, cartIds: readonly number[] = []) =>
    http.get<{ products: ProductCard[] }>({
      url: 'v1/checkout/recommend',
      params: { count },
      requestCache: { customKey: (request) => [request, ...cartIds] },
    }),
  directPayment: () =>
    http.get<{ data: { contractRemainingAmount?: number } }>({ url: 'v1/ap/direct/status' }),
  directContract: () => http.post({ url: 'v1/ap/direct/contract' }),
  apWallet: () => http.get({ url: 'v1/wallet/get/getBalance' }),
};
