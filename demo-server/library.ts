import type { SubscriptionStatus } from '../src/core/records/SubscriptionStatus';
import type { Account } from './accounts';
import type { Product } from './data/records';
import { dateText } from './dateText';
import { rememberEach } from './state';

/** What an account has on the platform, as product ids with the latest first. */
interface Library {
  owned: number[];
  favorites: number[];
  viewed: number[];
  /** Courses to be told of when they are published. */
  awaited: number[];
  /** The account's own ratings by product id. */
  ratings: Record<number, number>;
  /** Percent watched by lesson id. */
  watched: Record<number, number>;
  subscription: SubscriptionStatus | null;
}

const emptyLibrary = (): Library => ({
  owned: [],
  favorites: [],
  viewed: [],
  awaited: [],
  ratings: {},
  watched: {},
  subscription: null,
});

const createSamples = (): Record<number, Partial<Library>> => ({
  1: {
    owned: [1014, 1001, 1021, 1046, 1037, 1011, 1057],
    favorites: [1050, 1006, 1023, 1053, 1020],
    viewed: [1050, 1014, 1023, 1001, 1031, 1040],
    awaited: [1020],
    ratings: { 1001: 5 },
    watched: {
      ...watchedLessons(1001, 21, 100),
      ...watchedLessons(1014, 6, 100),
      1014007: 40,
      ...watchedLessons(1021, 2, 100),
      1021003: 65,
      ...watchedLessons(1046, 9, 100),
    },
  },
  3: {
    owned: [1045],
    viewed: [1041, 1045],
    subscription: {
      is_active: true,
      title: 'یک‌ساله',
      plan_slug: 'yearly',
      started_at: dateText(-24 * 165),
      expire_at: dateText(24 * 200),
      remaining_days: 200,
    },
  },
  4: { owned: [1042] },
  // Three pages of courses.
  5: {
    owned: [...numbersFrom(1001, 13), ...numbersFrom(1101, 32)],
    viewed: [1110, 1004],
    watched: { ...watchedLessons(1004, 5, 100), ...watchedLessons(1110, 1, 60) },
  },
});

/** The first lessons of a course. */
function watchedLessons(productId: number, count: number, percent: number) {
  return Object.fromEntries(numbersFrom(productId * 1000 + 1, count).map((id) => [id, percent]));
}

const numbersFrom = (first: number, count: number) =>
  Array.from({ length: count }, (_, index) => first + index);

const libraries = rememberEach(({ id }: Account) => ({
  ...emptyLibrary(),
  ...createSamples()[id],
}));

/** Guests have nothing, and nothing is kept for them. */
export const libraryOf = (account: Account | null): Library =>
  account ? libraries(account) : emptyLibrary();

/** Whether somebody learns from a course without paying for it again. */
export function hasAccess(account: Account | null, { id, price }: Product): boolean {
  const { owned, subscription } = libraryOf(account);
  return owned.includes(id) || (price > 0 && Boolean(subscription?.is_active));
}
