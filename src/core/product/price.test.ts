import { formatPrice, getPrice, getProductSalePrice } from './price';

test.each([
  [0, '0'],
  [999, '999'],
  [1234567, '1,234,567'],
  [-1500, '-1,500'],
  ['1234567', '1234567'],
])('formatPrice of %p', (value, expected) => {
  expect(formatPrice(value)).toBe(expected);
});

test('a price of nothing is free', () => {
  expect(getPrice(0)).toBe('رایگان');
  expect(getPrice(1500000)).toBe('1,500,000 تومان');
  expect(getPrice(1500000, false)).toBe('1,500,000');
});

const festival_new = { price_on_festival: 700 };

test.each([
  ['as listed', { price: 1000 }, 1000],
  ['discounted', { price: 1000, price_after_discount: 800 }, 800],
  ['discounted to nothing', { price: 1000, price_after_discount: 0 }, 0],
  ['in a campaign', { price: 1000, price_after_discount: 800, festival_new }, 700],
  ['in a campaign that names no price', { price: 1000, festival_new: {} }, null],
  ['free in a campaign', { price: 0, festival_new }, null],
])('the sale price of a product that is %s', (_, product, expected) => {
  expect(getProductSalePrice(product)).toBe(expected);
});
