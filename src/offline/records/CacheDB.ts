import { getJson, setJson } from '#/core/storedJson';
import { createObservable } from '#/platform/createObservable';
import type { OfflineProduct } from './OfflineProduct';
import { DEFAULT_SETTINGS, type OfflineSettings } from './OfflineSettings';
import { getOfflineStore } from './offlineStore';

/** Lesson ids by product id. */
export type LessonIds = Record<string, string[]>;

/** By product id. */
type Lessons = Record<string, OfflineProduct['lessons']>;

const PRODUCT = 'PRODUCT:';

/**
 * One person's offline records. Courses are long texts: each is read when it is first needed, and written
 * only when it has changed itself, since one list holds the lessons of all. A record is replaced, never
 * changed, so another one means a change.
 */
export class CacheDB {
  private settings?: OfflineSettings;
  private lessons?: Lessons;
  private readonly products = new Map<string, OfflineProduct | null>();
  private productList?: OfflineProduct[];
  private readonly version = createObservable(0);
  private readonly settingsKey: string;
  private readonly own: string;
  private readonly lessonsKey: string;

  /** Without anybody signed in it is 0. */
  constructor(userId: number) {
    this.settingsKey = `SETTINGS:${userId}`;
    this.own = `${PRODUCT}${userId}:`;
    this.lessonsKey = `${this.own}LESSONS`;
  }

  subscribe = (listener: () => void) => this.version.subscribe(listener);
  private tellChange = () => this.version.set(this.version.get() + 1);

  getSettings(): OfflineSettings {
    this.settings ??= getJson(getOfflineStore(), this.settingsKey) ?? DEFAULT_SETTINGS;
    return this.settings;
  }

  setSettings(settings: OfflineSettings) {
    setJson(getOfflineStore(), this.settingsKey, settings);
    this.settings = settings;
    this.tellChange();
  }

  /** What is downloaded, without reading the courses. */
  getLessonIds(): LessonIds {
    const courses = Object.entries(this.getLessons());
    return Object.fromEntries(courses.map(([id, lessons]) => [id, Object.keys(lessons)]));
  }

  getProduct(productId: string): OfflineProduct | null {
    if (!Object.hasOwn(this.getLessons(), productId)) return null;
    let record = this.products.get(productId);
    if (record === undefined) {
      const course = getJson<OfflineProduct>(getOfflineStore(), this.own + productId);
      record = course && { ...course, lessons: this.getLessons()[productId] ?? {} };
      this.products.set(productId, record);
    }
    return record;
  }

  /** In ascending order of the products' ids, as an object lists its numbers. */
  getProducts(): OfflineProduct[] {
    this.productList ??= Object.keys(this.getLessons()).flatMap(
      (productId) => this.getProduct(productId) ?? [],
    );
    return this.productList;
  }

  setProduct(productId: string, record: OfflineProduct) {
    const former = this.getProduct(productId);
    const lessons = { ...this.getLessons(), [productId]: record.lessons };
    const isListed = setJson(getOfflineStore(), this.lessonsKey, lessons);
    const storeCourse = () => setJson(getOfflineStore(), this.own + productId, record);
    const isSameCourse = former?.product === record.product && former.cover === record.cover;
    const isStored = isListed && (isSameCourse || storeCourse());
    // The next start removes the files of lessons without a record: such a download has failed.
    const isAnyNew = Object.keys(record.lessons).some((id) => !former?.lessons[id]);
    if (isAnyNew && !isStored) throw new Error('The phone has no room');
    // Without a list, the next start asks the courses.
    if (!isListed) storeCourse();
    this.changeProduct(productId, record, lessons);
  }

  removeProduct(productId: string) {
    getOfflineStore().remove(this.own + productId);
    const { [productId]: _, ...others } = this.getLessons();
    this.changeProduct(productId, null, others);
  }

  private changeProduct(productId: string, record: OfflineProduct | null, lessons: Lessons) {
    this.products.set(productId, record);
    this.productList = undefined;
    this.lessons = lessons;
    this.tellChange();
  }

  /** The device holds the courses of one person at a time. */
  clearOtherUsersProducts() {
    for (const key of getOfflineStore().getKeys()) {
      if (key.startsWith(PRODUCT) && !key.startsWith(this.own)) getOfflineStore().remove(key);
    }
  }

  private getLessons(): Lessons {
    this.lessons ??= this.readLessons();
    return this.lessons;
  }

  private readLessons(): Lessons {
    const store = getOfflineStore();
    const listed = getJson<Lessons>(store, this.lessonsKey) ?? {};
    const lessons: Lessons = {};
    for (const key of store.getKeys()) {
      if (!key.startsWith(this.own) || key === this.lessonsKey) continue;
      const productId = key.slice(this.own.length);
      // Courses used to hold their lessons themselves.
      const found = listed[productId] ?? getJson<OfflineProduct>(store, key)?.lessons;
      if (found) lessons[productId] = found;
    }
    const isComplete = Object.keys(lessons).every((productId) => listed[productId]);
    if (!isComplete) setJson(store, this.lessonsKey, lessons);
    return lessons;
  }
}
