/*
 * Checks the discount badge and the cart total against plain line objects, without a server or a
 * screen.
 */
import { getCartTotal, getDiscountLabel } from './cartLine';

/**
 * A line of 1000 without a discount; the given fields override that.
 */
const line = (fields: object) => ({ id: 1, title: '', price: 1000, ...fields });

// The percentage is rounded: 995 of 1000 saves 0.5 percent and shows 1, while 999 saves 0.1,
// rounds to 0 and gets no badge.
test.each([
  ['without a discount', {}, ''],
  ['for free after the discount', { price_after_discount: 0 }, '%100'],
  ['at half a percent less', { price_after_discount: 995 }, '%1'],
  ['at hardly less', { price_after_discount: 999 }, ''],
  ['at a higher price than before', { price_after_discount: 1200 }, ''],
  ['free of charge', { price: 0, price_after_discount: 0 }, ''],
  [
    'in a campaign by percent, whose own number counts',
    { price_after_discount: 500, sorv_festival: { is_percent: true, discount_value: 30 } },
    '%30',
  ],
  [
    'in a campaign by amount',
    { price_after_discount: 500, sorv_festival: { is_percent: false, discount_value: 500 } },
    'شگفتی',
  ],
])('the badge of a line %s', (_, fields, expected) => {
  expect(getDiscountLabel(line(fields))).toBe(expected);
});

test('the total counts a discount to nothing, and the price where there is no discount', () => {
  // Adds up to 1000 + 700 + 0: a discounted price of 0 must not fall back to the full price.
  const cart = [line({}), line({ price_after_discount: 700 }), line({ price_after_discount: 0 })];
  expect(getCartTotal(cart)).toBe(1700);
  expect(getCartTotal([])).toBe(0);
});
