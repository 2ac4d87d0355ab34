/*
 * Builds the requests that take an order from registration through payment to its invoice. The
 * invoice's mobile number takes two calls: submitMobile, then verifyMobile with the number and the
 * code.
 */
import { http } from '#/core/http/http';
import { path } from '#/core/http/path';
import type { Order } from '#/core/records/Order';

/** What came back from the gateway or the store, handed on as it is. */
interface PaymentResult {
  id: number | string;
  status: boolean | string;
  [field: string]: unknown;
}

/** Orders, their payment and their invoices. */
export const orderApi = {
  registerFree: (id: number) => http.post({ url: path`v1/order/register/${id}` }),
  preRegister: (id: number) => http.post({ url: path`v1/order/pre-register/${id}` }),
  repay: (id: number) => http.post<{ url: string }>({ url: path`v1/order/repayment/${id}` }),
  getFactor: (order_id: number) =>
    http.post<{ data: { url?: string } }>({ url: 'v1/order/factor', data: { order_id } }),
  submitMobile: (mobile: string) =>
    http.post<{ remain_time?: number | string }>({
      url: 'v1/order/factor/submit/mobile',
      data: { mobile },
    }),
  verifyMobile: (data: { mobile: string; code: string }) =>
    http.post({ url: 'v1/order/factor/verify/mobile', data }),
  submitNationalCode: (national_code: string) =>
    http.post({ url: 'v1/order/factor/nationalCode', data: { national_code } }),
  // The id is used twice, since params is passed whole: { id: 7, status: "OK" } asks for
  // v1/order/validate/7 and sends id and status as parameters too. Extra fields of the result
  // travel along.
  validateOrder: (params: PaymentResult) =>
    http.get<{ data: Order }>({ url: path`v1/order/validate/${params.id}`, params }),
  cancelOrder: (id: number) => http.post({ url: path`v1/order/cancel/${id}` }),
  order: (id: number | string, params?: object) =>
    http.get<{ data: Order }>({ url: path`v1/order/show/${id}`, params }),
};
