const COUPON = 'OFF10';
const PERCENT = 10;

export const isCoupon = (code: unknown) => String(code).trim().toUpperCase() === COUPON;

/** What a coupon takes off an amount; nothing without one. */
export const couponDiscount = (code: unknown, amount: number) =>
  isCoupon(code) ? Math.round((amount * PERCENT) / 100) : 0;
