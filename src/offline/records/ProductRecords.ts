import { getJson, setJson } from '#/core/storedJson';
import type { OfflineProduct, StoredLesson } from './OfflineProduct';
import { getOfflineStore } from './offlineStore';

/** Lesson ids by product id. */
export type LessonIds = Record<string, string[]>;

type Lessons = OfflineProduct['lessons'];

const PRODUCT = 'PRODUCT:';

/** The next start removes the files of lessons without a record: such a download has failed. */
function keep(key: string, record: object) {
  if (!setJson(getOfflineStore(), key, record)) throw new Error('The phone has no room');
}

/**
 * One person's downloaded courses in the store. Each lesson has a record beside that of its course, which may be
 * a thousand times as long: neither is written for the other.
 */
export class ProductRecords {
  private readonly own: string;
  /** Of all lessons' ids: there while courses may hold some of them. */
  private readonly formerList: string;

  constructor(userId: number) {
    this.own = `${PRODUCT}${userId}:`;
    this.formerList = `LESSON_IDS:${userId}`;
  }

  private keyOf = (...ids: string[]) => this.own + ids.join(':');

  /** The ids in each key: the course's, and a lesson's in that of a lesson. */
  private list = () =>
    getOfflineStore()
      .getKeys()
      .filter((key) => key.startsWith(this.own))
      .map((key) => key.slice(this.own.length).split(':'));

  listLessonIds(): LessonIds {
    const lessonIds = this.partFormerRecords();
    for (const [productId = '', lessonId] of this.list()) {
      if (lessonId) lessonIds[productId] = [...(lessonIds[productId] ?? []), lessonId];
    }
    return lessonIds;
  }

  read(productId: string, lessonIds: string[]): OfflineProduct | null {
    const store = getOfflineStore();
    const course = getJson<Omit<OfflineProduct, 'lessons'>>(store, this.keyOf(productId));
    const lessons = this.readHeldLessons(productId);
    for (const id of lessonIds) {
      const lesson = getJson<StoredLesson>(store, this.keyOf(productId, id));
      if (lesson) lessons[id] = lesson;
    }
    return course && { ...course, lessons };
  }

  /** Stores what is new since the former record. Lessons are never without their course: it comes first, and goes last. */
  write(productId: string, { lessons, ...course }: OfflineProduct, former: OfflineProduct | null) {
    const gone = Object.keys(former?.lessons ?? {}).filter((id) => !lessons[id]);
    const held = this.readHeldLessons(productId);
    for (const id of gone) delete held[id];
    const record = { ...course, lessons: held };
    if (former?.product !== course.product || former.cover !== course.cover) {
      keep(this.keyOf(productId), record);
    } else if (gone.length > 0 && this.hasFormerRecords()) {
      setJson(getOfflineStore(), this.keyOf(productId), record);
    }
    for (const [id, lesson] of Object.entries(lessons)) {
      if (former?.lessons[id] !== lesson) keep(this.keyOf(productId, id), lesson);
    }
    for (const id of gone) getOfflineStore().remove(this.keyOf(productId, id));
  }

  remove(productId: string, lessonIds: string[]) {
    for (const id of lessonIds) getOfflineStore().remove(this.keyOf(productId, id));
    getOfflineStore().remove(this.keyOf(productId));
  }

  /** The device holds the courses of one person at a time. */
  clearOthers() {
    for (const key of getOfflineStore().getKeys()) {
      if (key.startsWith(PRODUCT) && !key.startsWith(this.own)) getOfflineStore().remove(key);
    }
  }

  private hasFormerRecords = () => getOfflineStore().getString(this.formerList) !== undefined;

  /** Those in the record of their course, which have none of their own. */
  private readHeldLessons(productId: string): Lessons {
    if (!this.hasFormerRecords()) return {};
    const store = getOfflineStore();
    const { lessons = {} } = getJson<Partial<OfflineProduct>>(store, this.keyOf(productId)) ?? {};
    const held = Object.entries(lessons).filter(
      ([id]) => store.getString(this.keyOf(productId, id)) === undefined,
    );
    return Object.fromEntries(held);
  }

  /**
   * Courses used to hold their lessons, beside a list of all ids. That goes once each lesson has its own record;
   * whatever breaks this off, the next start goes on. Gives those that the phone has no room for yet.
   */
  private partFormerRecords(): LessonIds {
    const heldIds: LessonIds = {};
    if (!this.hasFormerRecords()) return heldIds;
    const store = getOfflineStore();
    for (const [productId = ''] of this.list().filter((ids) => ids.length === 1)) {
      const held = Object.entries(this.readHeldLessons(productId)).filter(
        ([id, lesson]) => !setJson(store, this.keyOf(productId, id), lesson),
      );
      if (held.length > 0) heldIds[productId] = held.map(([id]) => id);
    }
    if (Object.keys(heldIds).length === 0) store.remove(this.formerList);
    return heldIds;
  }
}
