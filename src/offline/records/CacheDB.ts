import { getJson, setJson } from '#/core/storedJson';
import { createObservable } from '#/platform/createObservable';
import type { OfflineProduct } from './OfflineProduct';
import { DEFAULT_SETTINGS, type OfflineSettings } from './OfflineSettings';
import { getOfflineStore } from './offlineStore';
import { type LessonIds, ProductRecords } from './ProductRecords';

const getSettingsKey = (userId: number) => `SETTINGS:${userId}`;

/**
 * One person's offline records, each read when it is first needed: a course is a long text, and the
 * app starts without. A record is replaced, never changed, so another one means a change.
 */
export class CacheDB {
  private settings?: OfflineSettings;
  private lessonIds?: LessonIds;
  private readonly records: ProductRecords;
  private readonly products = new Map<string, OfflineProduct | null>();
  private productList?: OfflineProduct[];
  private readonly version = createObservable(0);

  /** Without anybody signed in it is 0. */
  constructor(private readonly userId: number) {
    this.records = new ProductRecords(userId);
  }

  subscribe = (listener: () => void) => this.version.subscribe(listener);
  private tellChange = () => this.version.set(this.version.get() + 1);

  getSettings(): OfflineSettings {
    this.settings ??= getJson(getOfflineStore(), getSettingsKey(this.userId)) ?? DEFAULT_SETTINGS;
    return this.settings;
  }

  setSettings(settings: OfflineSettings) {
    setJson(getOfflineStore(), getSettingsKey(this.userId), settings);
    this.settings = settings;
    this.tellChange();
  }

  /** What is downloaded, without reading the courses. */
  getLessonIds(): LessonIds {
    this.lessonIds ??= this.records.listLessonIds();
    return this.lessonIds;
  }

  getProduct(productId: string): OfflineProduct | null {
    const lessonIds = this.getLessonIds();
    if (!Object.hasOwn(lessonIds, productId)) return null;
    let record = this.products.get(productId);
    if (record === undefined) {
      record = this.records.read(productId, lessonIds[productId] ?? []);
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
    this.records.write(productId, record, this.getProduct(productId));
    this.changeProduct(productId, record);
  }

  removeProduct(productId: string) {
    this.records.remove(productId, this.getLessonIds()[productId] ?? []);
    this.changeProduct(productId, null);
  }

  private changeProduct(productId: string, record: OfflineProduct | null) {
    const { [productId]: _, ...others } = this.getLessonIds();
    this.products.set(productId, record);
    this.productList = undefined;
    this.lessonIds = record ? { ...others, [productId]: Object.keys(record.lessons) } : others;
    this.tellChange();
  }

  clearOtherUsersProducts() {
    this.records.clearOthers();
  }
}
