import { getJson, setJson } from '#/core/storedJson';
import { type KeyValueStore, openStore } from '#/platform/keyValueStore';
import type { OfflineProduct } from './OfflineProduct';
import { DEFAULT_SETTINGS, type OfflineSettings } from './OfflineSettings';

/** Lesson ids by product id. */
export type LessonIds = Record<string, string[]>;

export const offlineStore = openStore('sorv-offline-storage');

const PRODUCT = 'PRODUCT:';
const getSettingsKey = (userId: number) => `SETTINGS:${userId}`;
const getLessonIdsKey = (userId: number) => `LESSON_IDS:${userId}`;
const getProductKey = (productId: string, userId: number) => `${PRODUCT}${userId}:${productId}`;

/**
 * One person's offline records, each read when it is first needed: a course is a long text, and the
 * app starts without. A record is replaced, never changed, so another one means a change.
 */
export class CacheDB {
  private settings?: OfflineSettings;
  private lessonIds?: LessonIds;
  private readonly products = new Map<string, OfflineProduct | null>();
  private productList?: OfflineProduct[];

  /** Nobody who is signed in is 0. */
  constructor(
    readonly userId: number,
    private readonly store: KeyValueStore = offlineStore,
  ) {}

  subscribe = (listener: () => void) => this.store.subscribe(listener);

  getSettings(): OfflineSettings {
    this.settings ??= getJson(this.store, getSettingsKey(this.userId)) ?? DEFAULT_SETTINGS;
    return this.settings;
  }

  setSettings(settings: OfflineSettings) {
    this.settings = settings;
    setJson(this.store, getSettingsKey(this.userId), settings);
  }

  /** What is downloaded, without reading the courses. */
  getLessonIds(): LessonIds {
    if (!this.lessonIds) {
      const stored = getJson<LessonIds>(this.store, getLessonIdsKey(this.userId)) ?? {};
      // The list outlives a sign-out, the courses don't.
      const keys = new Set(this.store.getKeys());
      const isThere = ([productId]: [string, unknown]) =>
        keys.has(getProductKey(productId, this.userId));
      this.lessonIds = Object.fromEntries(Object.entries(stored).filter(isThere));
    }
    return this.lessonIds;
  }

  getProduct(productId: string): OfflineProduct | null {
    if (!(productId in this.getLessonIds())) return null;
    let record = this.products.get(productId);
    if (record === undefined) {
      record = getJson<OfflineProduct>(this.store, getProductKey(productId, this.userId));
      this.products.set(productId, record);
    }
    return record;
  }

  /** In ascending order of the products' ids. */
  getProducts(): OfflineProduct[] {
    this.productList ??= Object.keys(this.getLessonIds())
      .sort((one, other) => Number(one) - Number(other))
      .flatMap((productId) => this.getProduct(productId) ?? []);
    return this.productList;
  }

  setProduct(productId: string, record: OfflineProduct) {
    setJson(this.store, getProductKey(productId, this.userId), record);
    this.changeProduct(productId, record, Object.keys(record.lessons));
  }

  removeProduct(productId: string) {
    this.changeProduct(productId, null);
    this.store.remove(getProductKey(productId, this.userId));
  }

  private changeProduct(productId: string, record: OfflineProduct | null, ids?: string[]) {
    const { [productId]: _, ...others } = this.getLessonIds();
    this.products.set(productId, record);
    this.productList = undefined;
    this.lessonIds = ids ? { ...others, [productId]: ids } : others;
    setJson(this.store, getLessonIdsKey(this.userId), this.lessonIds);
  }

  /** The device holds the courses of one person at a time. */
  clearOtherUsersProducts() {
    for (const key of this.store.getKeys()) {
      if (key.startsWith(PRODUCT) && !key.startsWith(getProductKey('', this.userId))) {
        this.store.remove(key);
      }
    }
  }
}
