import { useAuth } from '#/core/auth/useAuth';
import { createRunMemory } from '#/core/createRunMemory';
import { getJson, setJson } from '#/core/storedJson';
import { openStore } from '#/platform/keyValueStore';
import { seal, unseal } from '#/platform/secrets';

/** What an app store was paid for, as long as the platform hasn't said what became of it. */
export interface UnconfirmedPurchase {
  orderId: number;
  /** Proves it; sealed. */
  token: string;
  courseIds: readonly number[];
}

type Purchases = readonly UnconfirmedPurchase[];

const PREFIX = 'unconfirmedPurchases_';
const NONE: Purchases = [];
const keyOf = (userId: number | null) => `${PREFIX}${userId}`;

/** Each person's: whoever was charged must not lose the proof with the app, nor by signing out. */
const store = openStore('sorv-default-storage');
const purchases = createRunMemory<Purchases>();
for (const key of store.getKeys().filter((name) => name.startsWith(PREFIX))) {
  purchases.set(key, getJson<Purchases>(store, key) ?? NONE);
}

export const getUnconfirmedPurchases = (userId: number | null) =>
  purchases.get(keyOf(userId)) ?? NONE;

function change(userId: number | null, changed: Purchases) {
  setJson(store, keyOf(userId), changed.length ? changed : null);
  purchases.set(keyOf(userId), changed);
}

const othersThan = (userId: number | null, id: number) =>
  getUnconfirmedPurchases(userId).filter(({ orderId }) => orderId !== id);

export const keepPurchase = (userId: number | null, purchase: UnconfirmedPurchase) =>
  change(userId, [...othersThan(userId, purchase.orderId), purchase]);

const settledKeyOf = (userId: number | null) => `settledPurchases_${userId}`;
const getSettledOrders = (userId: number | null) =>
  getJson<readonly number[]>(store, settledKeyOf(userId)) ?? [];

/** The platform has had its last word. A store may list the purchase ever after: nobody is to ask again. */
export function settlePurchase(userId: number | null, orderId: number) {
  change(userId, othersThan(userId, orderId));
  setJson(store, settledKeyOf(userId), [...new Set([...getSettledOrders(userId), orderId])]);
}

/** A store lists it. Its proof may never have come here, or the phone no longer opens it. */
export function keepListedPurchase(userId: number | null, orderId: number, token: string) {
  const known = getUnconfirmedPurchases(userId).find((purchase) => purchase.orderId === orderId);
  if (known ? unseal(known.token) : getSettledOrders(userId).includes(orderId)) return;
  keepPurchase(userId, { orderId, token: seal(token), courseIds: known?.courseIds ?? [] });
}

/** Whether a store was paid for an order, whatever the platform says of it. */
export const wasPaidInStore = (userId: number | null, id: number) =>
  getSettledOrders(userId).includes(id) ||
  getUnconfirmedPurchases(userId).some(({ orderId }) => orderId === id);

interface Sale {
  courseIds: readonly number[];
  /** Missing while nothing is ordered yet. */
  orderId?: number;
}

/** The order that an app store was paid for, and with it what is about to be paid. */
export const findUnconfirmedOrder = (userId: number | null, sale: Sale): number | undefined =>
  getUnconfirmedPurchases(userId).find(
    ({ courseIds, orderId }) =>
      orderId === sale.orderId ||
      // What only the store has told of may have paid for any course.
      courseIds.length === 0 ||
      sale.courseIds.some((id) => courseIds.includes(id)),
  )?.orderId;

const useUnconfirmedPurchases = () => purchases.useValue(keyOf(useAuth().userId)) ?? NONE;

/** Whether an order was paid in a store without the platform's word on it. */
export const useIsUnconfirmed = (id: number | undefined) =>
  useUnconfirmedPurchases().some(({ orderId }) => orderId === id);

/** The order that has paid a course and isn't confirmed yet: until then nobody is sold the course again. */
export const useUnconfirmedOrder = (courseId: number): number | undefined =>
  useUnconfirmedPurchases().find(({ courseIds }) => courseIds.includes(courseId))?.orderId;
