import { useAuth } from '#/core/auth/useAuth';
import { createRunMemory } from '#/core/createRunMemory';
import { isRecord } from '#/core/http/isRecord';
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

/** The platform has had its last word. A store may list it ever after: nobody is to ask again. */
interface SettledPurchase {
  orderId: number;
  isSettled: true;
  /** The platform knows no such order of this person's: somebody else may have bought it. */
  isUnknown?: boolean;
}

type Purchase = UnconfirmedPurchase | SettledPurchase;
type Purchases = readonly Purchase[];

const PREFIX = 'unconfirmedPurchases_';
const NONE: Purchases = [];
const keyOf = (userId: number | null) => `${PREFIX}${userId}`;

const isUnconfirmed = (purchase: Purchase): purchase is UnconfirmedPurchase =>
  !('isSettled' in purchase);
const isWhole = (kept: Purchase) =>
  isRecord(kept) && (!isUnconfirmed(kept) || Array.isArray(kept.courseIds));

/** Each person's: whoever was charged must not lose the proof with the app, nor by signing out. */
const store = openStore('sorv-default-storage');
const purchases = createRunMemory<Purchases>();
for (const key of store.getKeys().filter((name) => name.startsWith(PREFIX))) {
  purchases.set(key, [getJson<Purchases>(store, key) ?? NONE].flat().filter(isWhole));
}

const getPurchases = (userId: number | null) => purchases.get(keyOf(userId)) ?? NONE;

/** What only a store has told of, nobody knows the buyer of. */
const tellsBuyer = (purchase: Purchase) =>
  isUnconfirmed(purchase) ? purchase.courseIds.length > 0 : !purchase.isUnknown;

/** Two people may share a phone, and with it an account of the store. */
const isOfSomebodyElse = (userId: number | null, id: number) =>
  purchases
    .entries()
    .some(
      ([key, kept]) =>
        key !== keyOf(userId) &&
        kept.some((purchase) => purchase.orderId === id && tellsBuyer(purchase)),
    );

export const getUnconfirmedPurchases = (userId: number | null) =>
  getPurchases(userId)
    .filter(isUnconfirmed)
    .filter((purchase) => tellsBuyer(purchase) || !isOfSomebodyElse(userId, purchase.orderId));

export function keepPurchase(userId: number | null, purchase: Purchase) {
  const others = getPurchases(userId).filter(({ orderId }) => orderId !== purchase.orderId);
  const kept = [...others, purchase];
  setJson(store, keyOf(userId), kept);
  purchases.set(keyOf(userId), kept);
}

export const settlePurchase = (userId: number | null, orderId: number, isUnknown = false) =>
  keepPurchase(userId, { orderId, isSettled: true, isUnknown });

/** A store lists it. Its proof may never have come here, or the phone no longer opens it. */
export function keepListedPurchase(userId: number | null, orderId: number, token: string) {
  const known = getPurchases(userId).find((purchase) => purchase.orderId === orderId);
  if (known && (!isUnconfirmed(known) || unseal(known.token))) return;
  keepPurchase(userId, { orderId, token: seal(token), courseIds: known?.courseIds ?? [] });
}

/** Whether a store was paid for an order, whatever the platform says of it. */
export const wasPaidInStore = (userId: number | null, id: number) =>
  getPurchases(userId).some(({ orderId }) => orderId === id);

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

const useUnconfirmedPurchases = () =>
  (purchases.useValue(keyOf(useAuth().userId)) ?? NONE).filter(isUnconfirmed);

/** Whether an order was paid in a store without the platform's word on it. */
export const useIsUnconfirmed = (id: number | undefined) =>
  useUnconfirmedPurchases().some(({ orderId }) => orderId === id);

/** The order that has paid a course and isn't confirmed yet: until then nobody is sold the course again. */
export const useUnconfirmedOrder = (courseId: number): number | undefined =>
  useUnconfirmedPurchases().find(({ courseIds }) => courseIds.includes(courseId))?.orderId;
