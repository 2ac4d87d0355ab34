/*
 * Checks what a card offers for courses of many kinds: first to a user without a subscription,
 * then to a subscriber, and last on the upright card. The rows hold changes to aCard, a published
 * course at 100,000, so a row names just what sets it apart. The first two tables run the action,
 * the price and the badge on the same course, which keeps the three in step.
 */
import type { ProductCard } from '#/core/records/ProductCard';
import { aCard } from './aCard';
import { getCardAction, getCardPrice, getReductionBadge } from './cardOffer';
import { getVerticalAction } from './verticalAction';

const free = { price: 0 };
const discounted = { price_after_discount: 80_000 };
/**
 * The percentage gives the badge and price_on_festival gives the price: a row below leaves out the
 * price and still expects 30%.
 */
const campaign = { is_percent: true, discount_value: 30, price_on_festival: 70_000 };
const owned = (watchTime_Percent?: number) => ({ is_buy: true, watchTime_Percent });

/**
 * A row may leave out the badge; the first test then fills in null and so expects none.
 */
type Offer = [action: string | null, price: object | null, badge?: string | null];

// The 20% comes from 80,000 against 100,000. Watched shares are rounded and capped: 0.4 still
// means start, 33.5 becomes 34 and 150 becomes 100.
test.each<[string, Partial<ProductCard>, Offer]>([
  ['paid', {}, ['addToCart', { kind: 'price', price: 100_000 }]],
  [
    'discounted',
    discounted,
    ['addToCart', { kind: 'price', price: 80_000, fullPrice: 100_000 }, '20%'],
  ],
  [
    '"discounted" to its own price',
    { price_after_discount: 100_000 },
    ['addToCart', { kind: 'price', price: 100_000 }],
  ],
  [
    'in a campaign, which beats the discount',
    { ...discounted, festival_new: campaign },
    ['addToCart', { kind: 'price', price: 70_000, fullPrice: 100_000 }, '30%'],
  ],
  [
    'in a campaign by amount',
    { festival_new: { ...campaign, is_percent: false } },
    ['addToCart', { kind: 'price', price: 70_000, fullPrice: 100_000 }, 'شگفتی'],
  ],
  [
    'in a campaign that names no price',
    { ...discounted, festival_new: { is_percent: true, discount_value: 30 } },
    ['addToCart', null, '30%'],
  ],
  [
    'discounted to nothing',
    { price_after_discount: 0 },
    ['addToCart', { kind: 'price', price: 0 }, '100%'],
  ],
  ['free', free, ['startFree', { kind: 'free' }]],
  [
    'not published, though free',
    { ...free, status: 'recording' },
    [null, { kind: 'awaited', labelKey: 'course.status.publishing' }],
  ],
  [
    'nearly published',
    { ...discounted, status: 'editing' },
    [null, { kind: 'awaited', labelKey: 'course.comingSoon' }],
  ],
  ['without a price', { price: undefined }, [null, null]],
  ['owned', { ...owned(), ...discounted }, ['start', null]],
  ['owned and hardly begun', owned(0.4), ['start', null]],
  ['owned and begun', owned(33.5), ['continue', { kind: 'progress', percent: 34 }]],
  ['owned and watched twice', owned(150), ['continue', { kind: 'progress', percent: 100 }]],
])('the card of a course that is %s', (_, details, [action, price, badge = null]) => {
  const course = aCard(details);
  expect(getCardAction(course, false)).toBe(action);
  expect(getCardPrice(course, false)).toEqual(price);
  expect(getReductionBadge(course, false)).toBe(badge);
});

// The full price shown to a subscriber is 100,000, not the discounted 80,000. A begun but unbought
// course still says start, because isStarted needs is_buy, yet it has no price text, since its
// progress is above 0.
test.each<[string, Partial<ProductCard>, Offer]>([
  ['paid', discounted, ['start', { kind: 'free', fullPrice: 100_000 }]],
  ['paid and begun', { watchTime_Percent: 20 }, ['start', null]],
  ['free', free, ['startFree', { kind: 'free' }]],
])('a subscriber and a course that is %s', (_, details, [action, price]) => {
  const course = aCard(details);
  expect(getCardAction(course, true)).toBe(action);
  expect(getCardPrice(course, true)).toEqual(price);
  expect(getReductionBadge(course, true)).toBeNull();
});

const cart = { isInCart: true, isPreRegistered: false };
const asked = { isInCart: false, isPreRegistered: true };
const nothing = { isInCart: false, isPreRegistered: false };

// Being in the cart wins over ownership, and an earlier pre-registration turns preRegister into
// preRegistered. For an owned course 0 gives start and 35 gives continue.
test.each([
  ['in the cart, though owned', owned(40), cart, 'cart'],
  ['owned', owned(0), nothing, 'start'],
  ['owned and begun', owned(35), nothing, 'continue'],
  ['paid', {}, nothing, 'cart'],
  ['free', free, nothing, 'registerFree'],
  ['published without a price', { price: undefined }, nothing, 'preRegistered'],
  ['not published', { status: 'editing' }, nothing, 'preRegister'],
  ['awaited', { status: 'editing' }, asked, 'preRegistered'],
])('the upright card of a course that is %s', (_, details, state, expected) => {
  expect(getVerticalAction(aCard(details), state)).toBe(expected);
});
