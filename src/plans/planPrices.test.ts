/*
 * Checks the rounding of monthly prices, the plans that have none, and the Persian print format.
 */
import { formatPersianPrice, getLowestMonthlyPrice, getMonthlyPrice } from './planPrices';

// The year: 1,944,000 over 365 / 30 months is about 159,781, which rounds to 160,000. In the
// halfway case 500 becomes 0.5 thousands, and Math.round takes that up to 1.
test.each([
  ['a year', 1_944_000, 365, 160_000],
  ['half a year', 1_200_000, 180, 200_000],
  ['halfway between two thousands', 500, 30, 1_000],
  ['no length', 1_200_000, 0, undefined],
  ['an unknown length', 1_200_000, undefined, undefined],
  ['an unknown price', undefined, 30, undefined],
])('what a month costs in a plan of %s', (_, price, duration_days, expected) => {
  expect(getMonthlyPrice({ id: 1, price, duration_days })).toBe(expected);
});

test('plans without a length have no say in the lowest price', () => {
  const yearly = { id: 10, price: 1_944_000, duration_days: 365 };
  // If the plan without a length counted, its 100 would win.
  expect(getLowestMonthlyPrice([{ id: 9, price: 100 }, yearly])).toBe(160_000);
  expect(getLowestMonthlyPrice([{ id: 9, price: 100 }])).toBeUndefined();
});

test('prices in print have Persian digits and separators', () => {
  expect(formatPersianPrice(1_944_000)).toBe('۱٬۹۴۴٬۰۰۰');
});
