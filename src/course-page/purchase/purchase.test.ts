/*
 * Checks the decisions behind the purchase bar: which action a course leads to, which texts its
 * price section shows and how the time left of a campaign reads. The table rows override a few
 * fields of the course that aCourse builds, so a row names only what sets its case apart.
 */
import { aCourse } from '#/catalogue/course/aCourse';
import type { CourseUser } from '#/core/records/Course';
import type { Product } from '#/core/records/Product';
import { buildPublishedPriceSection } from './buildPublishedPriceSection';
import { formatTimeLeft } from './formatTimeLeft';
import { getPurchaseAction } from './purchaseAction';

const free = { price: 0 };
const awaited = { status: 'unpublished' };
/**
 * Both fields are needed, as getStock reads the inventory only when has_auxiliary_product is
 * truthy and otherwise gives null, which doesn't count as sold out.
 */
const stock = (inventory: number) => ({
  has_auxiliary_product: true,
  auxiliary_product: { inventory },
});

// Rows with two traits pin the order of the rules: owning beats the cart, a stock of 0 beats the
// cart, and the cart beats a free price.
test.each<[string, Partial<Product>, CourseUser, boolean, string]>([
  ['paid', {}, {}, false, 'addToCart'],
  ['in the cart', {}, {}, true, 'openCart'],
  ['free', free, {}, false, 'startFree'],
  ['free and in the cart', free, {}, true, 'openCart'],
  ['owned', {}, { is_buy: true }, true, 'study'],
  ['sold with an item in stock', stock(1), {}, false, 'addToCart'],
  ['sold with an item that has run out', stock(0), {}, false, 'soldOut'],
  ['in the cart with an item that has run out', stock(0), {}, true, 'soldOut'],
  ['published without a price', { price: undefined }, {}, false, 'preRegistered'],
  ['not published', awaited, {}, false, 'preRegister'],
  ['not published and free', { ...awaited, ...free }, {}, false, 'preRegister'],
  ['awaited', awaited, { is_notify_on_publish: true }, false, 'preRegistered'],
])('a course that is %s', (_, product, user, isInCart, expected) => {
  expect(getPurchaseAction(aCourse(product, user), { isInCart })).toBe(expected);
});

test.each([
  ['a price', {}, { title: '1500000' }],
  ['no price', free, { title: 'رایگان' }],
  [
    'a campaign by percent',
    { sorv_festival: { total_price: 1_050_000, is_percent: true, discount_value: 30 } },
    { title: '1050000', subtitle: '1,500,000', badge: { label: '30 %', size: 'sm' } },
  ],
  [
    'a campaign by amount',
    { sorv_festival: { total_price: 1_200_000, is_percent: false, discount_value: 300_000 } },
    { title: '1200000', subtitle: '1,500,000', badge: { label: 'شگفتی', size: 'sm' } },
  ],
])('%s as the purchase bar shows it', (_, product, expected) => {
  // The icon and the text style are set aside, so that toEqual compares exactly the texts and the
  // badge.
  const { titleIcon, subtitleTextStyle, ...texts } = buildPublishedPriceSection(
    aCourse(product).product,
  );
  expect(texts).toEqual(expected);
});

const DAY = 86_400;
/**
 * 10,800 + 240 + 5 = 11,045 seconds; three different numbers show when hours, minutes and seconds
 * trade places.
 */
const CLOCK = 3 * 3600 + 4 * 60 + 5;

// 99 days is the last count written in words; from 100 on it stays in digits.
test.each([
  [CLOCK, '5 : 4 : 3'],
  [59, '59 : 0 : 0'],
  [2 * DAY + CLOCK, 'دو روز + 5 : 4 : 3'],
  [99 * DAY, 'نود و نه روز + 0 : 0 : 0'],
  [100 * DAY, '100 روز + 0 : 0 : 0'],
])('%d seconds left of a campaign', (seconds, expected) => {
  expect(formatTimeLeft(seconds)).toBe(expected);
});
