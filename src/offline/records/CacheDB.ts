import { getJson, setJson } from '#/core/storedJson';
import { createObservable } from '#/platform/createObservable';
import { type KeyValueStore, openStore } from '#/platform/keyValueStore';
import type { OfflineProduct } from './OfflineProduct';
import { DEFAULT_SETTINGS, type OfflineSettings } from './OfflineSettings';

/** Lesson ids by product id. */
export type LessonIds = Record<string, string[]>;

let store: KeyValueStore | undefined;
/** Opened when it is first needed: it holds whole courses. */
const getStore = () => {
  store ??= openStore('sorv-offline-storage');
  return store;
};

const PRODUCT = 'PRODUCT:';
const getSettingsKey = (userId: number) => `SETTINGS:${userId}`;
const getLessonIdsKey = (userId: number) => `LESSON_IDS:${userId}`;
const getProductKey = (productId: string, userId: number) => `${PRODUCT}${userId}:${productId}`;

/** The next start removes the files of lessons without a record: such a download has failed. */
function keepRecord(key: string, record: object) {
  if (!setJson(getStore(), key, record)) throw new Error('The phone has no room');
}

/**
 * One person's offline records, each read when it is first needed: a course is a long text, and the
 * app starts without. A record is replaced, never changed, so another one means a change.
 */
export class CacheDB {
  private settings?: OfflineSettings;
  private lessonIds?: LessonIds;
  private readonly products = new Map<string, OfflineProduct | null>();
  private productList?: OfflineProduct[];
  private readonly version = createObservable(0);

  /** Without anybody signed in it is 0. */
  constructor(private readonly userId: number) {}

  subscribe = (listener: () => void) => this.version.subscribe(listener);
  private tellChange = () => this.version.set(this.version.get() + 1);

  getSettings(): OfflineSettings {
    this.settings ??= getJson(getStore(), getSettingsKey(this.userId)) ?? DEFAULT_SETTINGS;
    return this.settings;
  }

  setSettings(settings: OfflineSettings) {
    setJson(getStore(), getSettingsKey(this.userId), settings);
    this.settings = settings;
    this.tellChange();
  }

  /** What is downloaded, without reading the courses. */
  getLessonIds(): LessonIds {
    if (!this.lessonIds) {
      const stored = getJson<LessonIds>(getStore(), getLessonIdsKey(this.userId)) ?? {};
      // The list outlives a sign-out, the courses don't.
      const keys = new Set(getStore().getKeys());
      const isThere = ([productId]: [string, unknown]) =>
        keys.has(getProductKey(productId, this.userId));
      this.lessonIds = Object.fromEntries(Object.entries(stored).filter(isThere));
    }
    return this.lessonIds;
  }

  getProduct(productId: string): OfflineProduct | null {
    if (!Object.hasOwn(this.getLessonIds(), productId)) return null;
    let record = this.products.get(productId);
    if (record === undefined) {
      record = getJson<OfflineProduct>(getStore(), getProductKey(productId, this.userId));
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
    keepRecord(getProductKey(productId, this.userId), record);
    this.changeProduct(productId, record, Object.keys(record.lessons));
  }

  removeProduct(productId: string) {
    getStore().remove(getProductKey(productId, this.userId));
    this.changeProduct(productId, null);
  }

  private changeProduct(productId: string, record: OfflineProduct | null, ids?: string[]) {
    const { [productId]: _, ...others } = this.getLessonIds();
    this.products.set(productId, record);
    this.productList = undefined;
    this.lessonIds = ids ? { ...others, [productId]: ids } : others;
    keepRecord(getLessonIdsKey(this.userId), this.lessonIds);
    this.tellChange();
  }

  /** The device holds the courses of one person at a time. */
  clearOtherUsersProducts() {
    for (const key of getStore().getKeys()) {
      if (key.startsWith(PRODUCT) && !key.startsWith(getProductKey('', this.userId))) {
        getStore().remove(key);
      }
    }
  }
}
