import { getJson, setJson } from '#/core/storedJson';
import { createObservable } from '#/platform/createObservable';
import { NoRoomError } from '#/platform/NoRoomError';
import type { OfflineProduct, StoredLesson } from './OfflineProduct';
import { DEFAULT_SETTINGS, type OfflineSettings } from './OfflineSettings';
import { getOfflineStore } from './offlineStore';

/** Lesson ids by product id. */
export type LessonIds = Record<string, string[]>;

/**
 * One person's offline records, each read when it is first needed: a course is a long text, and the app starts
 * without. Each lesson has a small one of its own. A record is replaced, never changed, so another one means a
 * change.
 */
export class CacheDB {
  private settings?: OfflineSettings;
  private lessonIds?: LessonIds;
  private readonly products = new Map<string, OfflineProduct | null>();
  private productList?: OfflineProduct[];
  private readonly version = createObservable(0);

  /** Without anybody signed in it is 0. */
  constructor(private readonly userId: number) {}

  private settingsKey = () => `SETTINGS:${this.userId}`;
  /** A course's, or that of one of its lessons; without any id, what all of them begin with. */
  private keyOf = (...ids: string[]) => `PRODUCT:${this.userId}:${ids.join(':')}`;

  subscribe = (listener: () => void) => this.version.subscribe(listener);
  private tellChange = () => this.version.set(this.version.get() + 1);

  getSettings(): OfflineSettings {
    this.settings ??= {
      ...DEFAULT_SETTINGS,
      ...getJson<OfflineSettings>(getOfflineStore(), this.settingsKey()),
    };
    return this.settings;
  }

  setSettings(settings: OfflineSettings) {
    setJson(getOfflineStore(), this.settingsKey(), settings);
    this.settings = settings;
    this.tellChange();
  }

  /** What is downloaded, without reading the courses. */
  getLessonIds(): LessonIds {
    this.lessonIds ??= this.readLessonIds();
    return this.lessonIds;
  }

  getProduct(productId: string): OfflineProduct | null {
    if (!Object.hasOwn(this.getLessonIds(), productId)) return null;
    let record = this.products.get(productId);
    if (record === undefined) {
      record = this.readProduct(productId);
      this.products.set(productId, record);
    }
    return record;
  }

  /** In ascending order of the products' ids, as an object lists its numbers. */
  getProducts(): OfflineProduct[] {
    this.productList ??= Object.keys(this.getLessonIds()).flatMap(
      (productId) => this.getProduct(productId) ?? [],
    );
    return this.productList;
  }

  /**
   * Stores what is new since the former record. Lessons are never without their course: it comes first, and goes
   * last. Fails when the phone has no room for a lesson that is new.
   */
  setProduct(productId: string, record: OfflineProduct) {
    const store = getOfflineStore();
    const former = this.getProduct(productId);
    const { lessons, ...course } = record;
    const keep = (key: string, value: object) => {
      if (!setJson(store, key, value)) throw new NoRoomError();
    };
    if (!former) keep(this.keyOf(productId), course);
    else if (former.product !== course.product || former.cover !== course.cover) {
      // A course for which there is no room is new until the app ends, and then as it was.
      setJson(store, this.keyOf(productId), course);
    }
    for (const [id, lesson] of Object.entries(lessons)) {
      if (former?.lessons[id] !== lesson) keep(this.keyOf(productId, id), lesson);
    }
    for (const id of Object.keys(former?.lessons ?? {})) {
      if (!lessons[id]) store.remove(this.keyOf(productId, id));
    }
    this.changeProduct(productId, record);
  }

  removeProduct(productId: string) {
    for (const id of this.getLessonIds()[productId] ?? []) {
      getOfflineStore().remove(this.keyOf(productId, id));
    }
    getOfflineStore().remove(this.keyOf(productId));
    this.changeProduct(productId, null);
  }

  private changeProduct(productId: string, record: OfflineProduct | null) {
    const { [productId]: _, ...others } = this.getLessonIds();
    this.products.set(productId, record);
    this.productList = undefined;
    this.lessonIds = record ? { ...others, [productId]: Object.keys(record.lessons) } : others;
    this.tellChange();
  }

  /** The device holds the courses of one person at a time. */
  clearOtherUsersProducts() {
    for (const key of this.getOtherUsersKeys()) getOfflineStore().remove(key);
  }

  hasOtherUsersProducts = () => this.getOtherUsersKeys().length > 0;

  private getOtherUsersKeys() {
    return getOfflineStore()
      .getKeys()
      .filter((key) => {
        const [kind, userId] = key.split(':');
        return kind === 'PRODUCT' && userId !== String(this.userId);
      });
  }

  private readLessonIds(): LessonIds {
    const found = new Map<string, string[]>();
    // Sorted, a course comes before its lessons.
    for (const key of getOfflineStore().getKeys().sort()) {
      if (!key.startsWith(this.keyOf())) continue;
      const [productId = '', lessonId] = key.slice(this.keyOf().length).split(':');
      if (lessonId) found.get(productId)?.push(lessonId);
      else found.set(productId, []);
    }
    return Object.fromEntries([...found].filter(([, ids]) => ids.length > 0));
  }

  private readProduct(productId: string): OfflineProduct | null {
    const store = getOfflineStore();
    const course = getJson<Omit<OfflineProduct, 'lessons'>>(store, this.keyOf(productId));
    // Whatever else was written in its place would end each page that shows it.
    if (!course?.product?.product?.id) return null;
    const lessons: OfflineProduct['lessons'] = {};
    for (const id of this.getLessonIds()[productId] ?? []) {
      const lesson = getJson<StoredLesson>(store, this.keyOf(productId, id));
      if (lesson?.src?.uri) lessons[id] = lesson;
    }
    return { ...course, lessons };
  }
}
