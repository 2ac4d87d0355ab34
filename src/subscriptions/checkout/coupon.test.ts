/*
 * Checks getPayableAmount for a plan of 900 with no coupon, a refused one and three accepted ones.
 */
import { getPayableAmount } from './coupon';

// 690 differs from 900 - 200 = 700, so that row proves that final_price wins over subtracting.
test.each([
  ['none', undefined, 900],
  ['one that is refused', { valid: false, discount_amount: 200, final_price: 700 }, 900],
  ['one that names the price', { valid: true, discount_amount: 200, final_price: 690 }, 690],
  ['one that makes it free', { valid: true, discount_amount: 900, final_price: 0 }, 0],
  ['one that names only what it takes off', { valid: true, discount_amount: 200 }, 700],
])('what a plan of 900 costs with a coupon: %s', (_, coupon, amount) => {
  expect(getPayableAmount({ id: 1, price: 900 }, coupon)).toBe(amount);
});
