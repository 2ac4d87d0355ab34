/*
 * Checks that a person's offline courses come through additions, deletions, refused writes and
 * writes that break off. The helpers act as user 7, each through a new CacheDB, so only what the
 * store holds passes from one step to the next. That store outlives a single test, which is why
 * the course records are cleared after each one.
 */
import { CacheDB } from './CacheDB';
import type { OfflineProduct } from './OfflineProduct';
import { DEFAULT_SETTINGS } from './OfflineSettings';
import { getOfflineStore } from './offlineStore';

const aLesson = (id: number) => ({ src: { uri: `file:///${id}.mp4`, quality: '720' } }) as const;
const aRecord = (id: number, ...lessonIds: number[]): OfflineProduct => ({
  product: { product: { id, title: 'عنوان '.repeat(1000) }, user: {} },
  lessons: Object.fromEntries(lessonIds.map((lessonId) => [lessonId, aLesson(lessonId)])),
});

/** What the next start of the app finds. */
const readAll = () => new CacheDB(7).getProducts();
/**
 * To user 0 the courses of user 7 are another's, so they go; settings stay.
 */
const removeAll = () => new CacheDB(0).clearOtherUsersProducts();

/**
 * The spread keeps the product object that was read, so for a known course setProduct writes the
 * lesson alone.
 */
function addLesson(lessonId: number, productId = 25) {
  const db = new CacheDB(7);
  const record = db.getProduct(`${productId}`) ?? aRecord(productId);
  const lessons = { ...record.lessons, [lessonId]: aLesson(lessonId) };
  db.setProduct(`${productId}`, { ...record, lessons });
}

function deleteFirstLesson() {
  const db = new CacheDB(7);
  const [record = aRecord(25)] = db.getProducts();
  const { 1: _, ...lessons } = record.lessons;
  db.setProduct('25', { ...record, lessons });
}

function addThreeLessons() {
  addLesson(1);
  addLesson(2);
  addLesson(3, 26);
}

/** The app ends before it could write once more than so often. */
function endAfter(writes: number) {
  // Both methods share this count: with 2, two writes go through and each later one throws.
  let left = writes;
  for (const name of ['setItem', 'removeItem'] as const) {
    // Bound before the spy replaces it, or the mock would call itself.
    const write = localStorage[name].bind(localStorage) as (...parts: string[]) => void;
    jest.spyOn(localStorage, name).mockImplementation((...parts: string[]) => {
      left -= 1;
      if (left < 0) throw new Error('The app has ended');
      write(...parts);
    });
  }
}

afterEach(removeAll);

test('a further lesson of a long course writes no more than one of a short course', () => {
  addLesson(1);
  const write = jest.spyOn(localStorage, 'setItem');
  addLesson(2);
  // The title alone has 6000 characters, so the course cannot be among these writes.
  expect(write.mock.calls.join().length).toBeLessThan(200);
  write.mockRestore();
  expect(readAll()).toEqual([aRecord(25, 1, 2)]);
});

test('a full phone, which has room for short texts alone, keeps all lessons while their course changes', () => {
  addThreeLessons();
  const store = getOfflineStore();
  const { set } = store;
  const refuse = jest
    .spyOn(store, 'set')
    .mockImplementation((key, value) => String(value).length < 200 && set(key, value));
  const db = new CacheDB(7);
  const [first = aRecord(25)] = db.getProducts();
  const changed = { ...first, product: { ...first.product, user: { is_buy: true } } };
  db.setProduct('25', changed);
  // This CacheDB gives the change from memory although its long text was refused; the new ones
  // below read the former course.
  expect(db.getProducts()).toEqual([changed, aRecord(26, 3)]);
  deleteFirstLesson();
  addLesson(4);
  refuse.mockRestore();
  expect(readAll()).toEqual([aRecord(25, 2, 4), aRecord(26, 3)]);
});

test.each([
  ['a course', 'PRODUCT:7:26', '{}', [aRecord(25, 1)]],
  ['a course by a text', 'PRODUCT:7:26', '"film"', [aRecord(25, 1)]],
  ['a lesson', 'PRODUCT:7:25:2', '{}', [aRecord(25, 1)]],
])('of %s that was replaced by something else nothing is left', (_, key, text, expected) => {
  addLesson(1);
  getOfflineStore().set(key, text);
  getOfflineStore().set('SETTINGS:7', '{}');
  expect(readAll()).toEqual(expected);
  expect(new CacheDB(7).getSettings()).toEqual(DEFAULT_SETTINGS);
});

test.each([
  ['a first lesson', removeAll, () => addLesson(1)],
  ['a further lesson', () => addLesson(1), () => addLesson(2)],
  ['the deletion of a lesson', addThreeLessons, deleteFirstLesson],
  ['the deletion of a course', () => addLesson(1), () => new CacheDB(7).removeProduct('25')],
])('%s that breaks off leaves all as it was, or as it shall be', (_, prepare, act) => {
  const readAfter = (...steps: (() => void)[]) => {
    removeAll();
    for (const step of steps) step();
    return readAll();
  };
  const outcomes = [readAfter(prepare), readAfter(prepare, act)];

  // Allows one more write each round until the act gets through. If a course and its lesson take
  // one write each, a first lesson breaks off at 0 and 1 and succeeds at 2.
  for (let writes = 0, hasEnded = true; hasEnded; writes += 1) {
    removeAll();
    prepare();
    endAfter(writes);
    hasEnded = false;
    try {
      act();
    } catch {
      hasEnded = true;
    }
    // The next round must clear and prepare with working writes, and bind the real methods again.
    jest.restoreAllMocks();
    expect(outcomes).toContainEqual(readAll());
  }
});
