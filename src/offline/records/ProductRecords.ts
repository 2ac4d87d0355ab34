import { getJson, setJson } from '#/core/storedJson';
import { noteUnread } from '#/platform/unread';
import type { OfflineProduct, StoredLesson } from './OfflineProduct';
import { getOfflineStore } from './offlineStore';

/** Lesson ids by product id. */
export type LessonIds = Record<string, string[]>;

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

  constructor(private readonly userId: number) {
    this.own = `${PRODUCT}${userId}:`;
  }

  private keyOf = (...ids: string[]) => this.own + ids.join(':');

  /** The ids in each key: the course's, and a lesson's in that of a lesson. */
  private list = () =>
    getOfflineStore()
      .getKeys()
      .filter((key) => key.startsWith(this.own))
      .map((key) => key.slice(this.own.length).split(':'));

  listLessonIds(): LessonIds {
    this.partFormerRecords();
    const lessonIds: LessonIds = {};
    for (const [productId = '', lessonId] of this.list()) {
      if (lessonId) lessonIds[productId] = [...(lessonIds[productId] ?? []), lessonId];
    }
    return lessonIds;
  }

  read(productId: string, lessonIds: string[]): OfflineProduct | null {
    const store = getOfflineStore();
    const course = getJson<Omit<OfflineProduct, 'lessons'>>(store, this.keyOf(productId));
    const lessons: OfflineProduct['lessons'] = {};
    for (const id of lessonIds) {
      const lesson = getJson<StoredLesson>(store, this.keyOf(productId, id));
      if (lesson) lessons[id] = lesson;
    }
    return course && { ...course, lessons };
  }

  /** Stores what is new since the former record. Lessons are never without their course: it comes first, and goes last. */
  write(productId: string, { lessons, ...course }: OfflineProduct, former: OfflineProduct | null) {
    if (former?.product !== course.product || former.cover !== course.cover) {
      keep(this.keyOf(productId), course);
    }
    for (const [id, lesson] of Object.entries(lessons)) {
      if (former?.lessons[id] !== lesson) keep(this.keyOf(productId, id), lesson);
    }
    const gone = Object.keys(former?.lessons ?? {}).filter((id) => !lessons[id]);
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

  /**
   * Courses used to hold their lessons, beside a list of all ids. That goes once each lesson has its own record;
   * whatever breaks this off, the next start begins anew.
   */
  private partFormerRecords() {
    const store = getOfflineStore();
    const formerList = `LESSON_IDS:${this.userId}`;
    if (!store.getString(formerList)) return;

    const isParted = ([productId = '']: string[]) => {
      const former = getJson<Partial<OfflineProduct>>(store, this.keyOf(productId));
      return Object.entries(former?.lessons ?? {}).every(([id, lesson]) =>
        setJson(store, this.keyOf(productId, id), lesson),
      );
    };
    const courses = this.list().filter((ids) => ids.length === 1);
    if (courses.every(isParted)) store.remove(formerList);
    else noteUnread(new Error('The phone has no room'));
  }
}
