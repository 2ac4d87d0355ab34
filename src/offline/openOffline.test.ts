/*
 * Tests a person's downloads from the queue to the records and files, with only the network, the
 * messages, the settings and the transfers replaced. A transfer stays open in a map until a test
 * ends it by its address, so that each test decides what finishes, breaks or waits, and in which
 * order. Signing in ends the stay of the person before. The network's state, the records and the
 * files are shared by all tests, so each has to put back what it changes, and a check after each
 * one makes sure that no file is left.
 */
import { File } from 'expo-file-system';
import { showErrorMessage } from '#/core/messages';
import { lessonsOf } from '#/core/product/lessonsOf';
import type { Course } from '#/core/records/Course';
import { documentsFolder, getSize } from '#/platform/files';
import { NoRoomError } from '#/platform/NoRoomError';
import type { Transfer } from '#/platform/transfer';
import { type Offline, openOffline } from './openOffline';
import { withLocalLinks } from './records/lessonLinks';
import type { OfflineProduct } from './records/OfflineProduct';
import { getOfflineStore } from './records/offlineStore';

jest.mock('#/core/messages', () => ({ showErrorMessage: jest.fn() }));
jest.spyOn(console, 'warn').mockImplementation(() => {});

/**
 * One object that tests change in place. A changed field is seen the next time somebody asks; only
 * a call of tell() announces it.
 */
const mockNetwork = { connected: true, isMobileData: false, tell: () => {} };
jest.mock('#/platform/network', () => ({
  getNetworkState: () => mockNetwork,
  subscribeToNetwork(tell: () => void) {
    mockNetwork.tell = tell;
    return () => {};
  },
}));

jest.mock('#/platform/settings', () => ({ settings: { HEALTH_URL: 'https://a.ir/health' } }));
// The platform answers unless a test says otherwise, so a broken transfer isn't put down to a lost
// connection.
jest.spyOn(globalThis, 'fetch').mockResolvedValue({} as Response);

/** What is on its way, by the names of the files at the server. */
const transfers = new Map<string, (failure?: Error) => void>();
const mockTransfer = ({ url, folder, name, signal }: Transfer) =>
  new Promise<void>((resolve, reject) => {
    // A failure writes nothing. A success writes four bytes, which is why the sizes below are
    // multiples of four.
    const end = (failure?: Error) => {
      transfers.delete(url);
      if (failure) return reject(failure);
      new File(`${folder}/${name}`).write('1234');
      resolve();
    };
    transfers.set(url, end);
    // Ending a stay or cancelling a lesson comes in here, and takes the transfer off the map like
    // any other failure.
    signal?.addEventListener('abort', () => end(new Error('Cancelled')));
  });
// The arrow function looks up mockTransfer only when called; Jest moves this mock above the
// imports, where the constant has no value yet.
jest.mock('#/platform/transfer', () => ({ transfer: (one: Transfer) => mockTransfer(one) }));

/** Enough turns for whatever follows, however slow the machine. */
const settle = async () => {
  // Needs real timers: under fake ones these timeouts would never fire, so tests switch back
  // before they settle.
  for (let turn = 0; turn < 20; turn++) await new Promise((resolve) => setTimeout(resolve));
};
const running = () => [...transfers.keys()];
const finish = async (url: string, failure?: Error) => {
  transfers.get(url)?.(failure);
  await settle();
};

/**
 * Lesson 1 has the addresses 1.mp4 and 1-480.mp4, so the name of a running transfer also tells
 * which quality was chosen.
 */
const aCourse = (id: number, lessonIds: number[]): Course => ({
  product: { id },
  user: {},
  original_lessons: [
    {
      steps: lessonIds.map((lessonId) => ({
        id: lessonId,
        type: 'lesson',
        info: { online_link: `${lessonId}.mp4`, online_link_480: `${lessonId}-480.mp4` },
      })),
    },
  ],
});

let stop = () => {};
/**
 * Stops the previous person's work before the next one's begins, as two stays at once would share
 * the files and the network's single listener.
 */
function signIn(userId: number | null): Offline {
  stop();
  const offline = openOffline(userId);
  stop = offline.start();
  return offline;
}

async function download(offline: Offline, course: Course) {
  for (const lesson of lessonsOf(course)) offline.addToDownloadQueue(course, lesson);
  await settle();
}

/**
 * Gives the links as a page would get them, with device addresses in place of those that were
 * downloaded; without a record there is nothing to give.
 */
const linksOf = (offline: Offline, productId: string) => {
  const record = offline.db.getProduct(productId);
  return record && lessonsOf(withLocalLinks(record)).map(({ info }) => info);
};

// Signing in as nobody aborts whatever the test left running, and removeAll then clears the
// records and files of everyone.
afterEach(async () => {
  signIn(null).removeAll();
  await settle();
  expect(await getSize(`${documentsFolder}/products`)).toBe(0);
});

test('three lessons come at a time, each once, and play from the device when they are whole', async () => {
  const offline = signIn(12);
  const course = aCourse(25, [1, 2, 3, 4]);
  await download(offline, course);
  // Asking again for lessons that are running or waiting adds nothing.
  await download(offline, course);
  expect(running()).toEqual(['1.mp4', '2.mp4', '3.mp4']);
  // A record is written only when a lesson is whole, so three running transfers leave none.
  expect(offline.db.getProduct('25')).toBeNull();

  await finish('2.mp4');
  expect(running()).toEqual(['1.mp4', '3.mp4', '4.mp4']);
  const uri = `${documentsFolder}/products/25/2.mp4`;
  // Only the link of the downloaded quality points at the device; the 480 one still leads to the
  // server.
  expect(linksOf(offline, '25')).toMatchObject([
    { online_link: '1.mp4' },
    { online_link: uri, online_link_480: '2-480.mp4' },
    { online_link: '3.mp4' },
    { online_link: '4.mp4' },
  ]);
  expect(await getSize(uri)).toBe(4);

  // Lesson 2 is skipped because of its record, the other three because they are already on their
  // way.
  await download(offline, course);
  expect(offline.files.get().queue).toEqual([]);
});

test('a broken transfer leaves nothing behind, is told, and may be tried again', async () => {
  const offline = signIn(12);
  const course = aCourse(25, [1]);
  await download(offline, course);
  await finish('1.mp4', new Error('Connection reset'));
  expect(showErrorMessage).toHaveBeenCalledTimes(1);
  expect(offline.files.get()).toMatchObject({ active: [], failed: [{ lessonId: 1 }] });
  expect(await getSize(`${documentsFolder}/products/25`)).toBe(0);

  // Asking again takes the lesson off the failed ones.
  await download(offline, course);
  expect(offline.files.get()).toMatchObject({ active: [{ lessonId: 1 }], failed: [] });
});

test('a full phone ends what waits, too, and gets back the room of a lesson without a record', async () => {
  const offline = signIn(12);
  // A store that refuses to write makes the record fail after the file has arrived. The file is
  // then removed, and lesson 4, still waiting, fails along with lesson 1, while 2 and 3 run on.
  const refuse = jest.spyOn(getOfflineStore(), 'set').mockReturnValue(false);
  await download(offline, aCourse(25, [1, 2, 3, 4]));
  await finish('1.mp4');
  refuse.mockRestore();
  expect(showErrorMessage).toHaveBeenLastCalledWith(expect.stringContaining('حافظه گوشی پر است'));
  expect(running()).toEqual(['2.mp4', '3.mp4']);
  expect(offline.files.get()).toMatchObject({
    queue: [],
    failed: [{ lessonId: 1 }, { lessonId: 4 }],
  });
  expect(await getSize(`${documentsFolder}/products`)).toBe(0);

  // The full phone has been told of already, so lesson 2 fails quietly. Once a lesson is asked for
  // anew, the next such failure is told again.
  jest.mocked(showErrorMessage).mockClear();
  await finish('2.mp4', new NoRoomError());
  expect(showErrorMessage).not.toHaveBeenCalled();
  await download(offline, aCourse(25, [1]));
  await finish('1.mp4', new NoRoomError());
  expect(showErrorMessage).toHaveBeenCalled();
});

test('a lost connection breaks off no download: it waits, like the others', async () => {
  const offline = signIn(12);
  await download(offline, aCourse(25, [1]));
  // Nothing is announced here: the queue finds the connection gone when the transfer breaks.
  mockNetwork.connected = false;
  await finish('1.mp4', new Error('Connection reset'));
  await download(offline, aCourse(26, [2]));
  expect(running()).toEqual([]);

  mockNetwork.connected = true;
  mockNetwork.tell();
  await settle();
  expect(running()).toEqual(['1.mp4', '2.mp4']);
});

test('a transfer that breaks on the way from one network to the next begins again', async () => {
  const offline = signIn(12);
  await download(offline, aCourse(25, [1]));
  // The state is the same, but the announcement during the transfer is enough to have it begin
  // again. The second break has no such change before it and counts as a failure.
  mockNetwork.tell();
  await finish('1.mp4', new Error('Connection reset'));
  expect(running()).toEqual(['1.mp4']);

  await finish('1.mp4', new Error('Connection reset'));
  expect(offline.files.get()).toMatchObject({ active: [], failed: [{ lessonId: 1 }] });
});

test('a lesson that breaks off in a tunnel waits for its end; one that only its server lacks has failed', async () => {
  const offline = signIn(12);
  await download(offline, aCourse(25, [1]));
  // Only the first question to the platform fails. The lesson stays active without a transfer
  // until a later question is answered, here within four seconds.
  jest.mocked(fetch).mockRejectedValueOnce(new Error('Network Error'));
  jest.useFakeTimers();
  transfers.get('1.mp4')?.(new Error('Unable to resolve host'));
  await jest.advanceTimersByTimeAsync(2_000);
  expect(offline.files.get()).toMatchObject({ active: [{ lessonId: 1 }], failed: [] });
  expect(running()).toEqual([]);
  await jest.advanceTimersByTimeAsync(2_000);
  jest.useRealTimers();
  await settle();
  expect(running()).toEqual(['1.mp4']);

  // This time the platform answers at once, so the fault lies with the file and the lesson fails.
  await finish('1.mp4', new Error('HTTP 404'));
  expect(offline.files.get()).toMatchObject({ active: [], failed: [{ lessonId: 1 }] });
});

test('a lesson that is cancelled while the platform is silent doesn’t come back, and nothing asks on', async () => {
  const offline = signIn(12);
  await download(offline, aCourse(25, [1]));
  jest.mocked(fetch).mockRejectedValue(new Error('Network Error'));
  jest.useFakeTimers();
  transfers.get('1.mp4')?.(new Error('Unable to resolve host'));
  await jest.advanceTimersByTimeAsync(10_000);
  offline.cancelDownloadQueue(1);
  await jest.advanceTimersByTimeAsync(10_000);
  // Clears the counted calls but keeps the rejection, so the platform stays silent for the minute
  // that follows.
  jest.mocked(fetch).mockClear();
  await jest.advanceTimersByTimeAsync(60_000);
  // Takes the number now, before fetch answers again. The checks wait until the real timers are
  // back, so that a failed one doesn't leave fake timers to the next test.
  const { length: askedSince } = jest.mocked(fetch).mock.calls;
  jest.mocked(fetch).mockResolvedValue({} as Response);
  await jest.advanceTimersByTimeAsync(10_000);
  jest.useRealTimers();
  await settle();
  expect(askedSince).toBe(0);
  expect(running()).toEqual([]);
  expect(offline.files.get()).toEqual({ queue: [], active: [], failed: [] });
});

test('half a film waits for Wi-Fi, too, when that is lost', async () => {
  const offline = signIn(12);
  offline.changeSettings({ wifiOnly: true });
  await download(offline, aCourse(25, [1]));
  // Two bytes more than at the start make saveFile pause for 2,000 ms and then ask whether it may
  // go on. Mobile data comes after 1,000 ms, so the answer is no, and the lesson returns to the
  // queue instead of failing.
  new File(`${documentsFolder}/products/25/1.mp4.720.part`).write('12');
  jest.useFakeTimers();
  transfers.get('1.mp4')?.(new Error('Connection reset'));
  await jest.advanceTimersByTimeAsync(1_000);
  mockNetwork.isMobileData = true;
  await jest.advanceTimersByTimeAsync(1_000);
  jest.useRealTimers();
  await settle();
  expect(running()).toEqual([]);
  expect(offline.files.get()).toMatchObject({ queue: [{ lessonId: 1 }], failed: [] });

  mockNetwork.isMobileData = false;
  mockNetwork.tell();
  await settle();
  expect(running()).toEqual(['1.mp4']);
});

test('on mobile data, lessons wait for Wi-Fi while the person wants it so', async () => {
  const offline = signIn(12);
  offline.changeSettings({ wifiOnly: true });
  await download(offline, aCourse(25, [1, 2, 3, 4]));
  // Lesson 3 isn't interrupted by the change; only new starts are held back, so neither 1 nor 4
  // follows when 2 is done.
  mockNetwork.isMobileData = true;
  await finish('1.mp4', new Error('Connection reset'));
  await finish('2.mp4');
  expect(running()).toEqual(['3.mp4']);

  mockNetwork.isMobileData = false;
  mockNetwork.tell();
  await settle();
  // Lesson 1, which had been running before, goes ahead of 4, which had only waited.
  expect(running()).toEqual(['3.mp4', '1.mp4', '4.mp4']);

  mockNetwork.isMobileData = true;
  await finish('4.mp4', new Error('Connection reset'));
  expect(running()).toEqual(['3.mp4', '1.mp4']);
  // The change of settings starts the queue by itself, without news from the network.
  offline.changeSettings({ wifiOnly: false });
  await settle();
  expect(running()).toEqual(['3.mp4', '1.mp4', '4.mp4']);
  mockNetwork.isMobileData = false;
});

test('a lesson that is on its way when its course is deleted still arrives', async () => {
  const offline = signIn(12);
  await download(offline, aCourse(25, [1, 2]));
  await finish('1.mp4');
  const half = new File(`${documentsFolder}/products/25/2.mp4.720.part`);
  half.write('half');
  await offline.removeCourse('25');
  // Lesson 2 is still active, so clearing the course spares its part. Its record is later built
  // from the product that the queued task carries.
  expect(half.exists).toBe(true);
  await finish('2.mp4');
  expect(Object.keys(offline.db.getProduct('25')?.lessons ?? {})).toEqual(['2']);
  expect(await getSize(`${documentsFolder}/products`)).toBe(4);
});

test('the last lesson that is removed takes the course along', async () => {
  const offline = signIn(12);
  const course = aCourse(25, [1, 2]);
  offline.changeSettings({ quality: '480' });
  await download(offline, course);
  await finish('1-480.mp4');
  await finish('2-480.mp4');

  await offline.removeLesson('25', 1);
  // Lesson 1 has its server address back, and the four bytes below are those of lesson 2.
  expect(linksOf(offline, '25')).toMatchObject([{ online_link_480: '1-480.mp4' }, {}]);
  expect(await getSize(`${documentsFolder}/products`)).toBe(4);
  await offline.removeLesson('25', 2);
  expect(offline.db.getProducts()).toEqual([]);
});

test('the next person gets nothing of the one before, who finds the settings again', async () => {
  const first = signIn(12);
  first.changeSettings({ quality: '480' });
  await download(first, aCourse(25, [1, 2, 3, 4]));
  await finish('1-480.mp4');

  // The ids 12 and 123 begin alike, so records told apart by a mere prefix would get mixed up
  // here.
  const second = signIn(123);
  await settle();
  expect(running()).toEqual([]);
  expect(second.db.getProducts()).toEqual([]);
  expect(await getSize(`${documentsFolder}/products`)).toBe(0);

  const again = signIn(12);
  // Signing in as somebody else clears the products of others, not their settings.
  expect(again.db.getSettings().quality).toBe('480');
  await download(again, aCourse(25, [2]));
  await finish('2-480.mp4');
  expect(again.db.getLessonIds()).toEqual({ 25: ['2'] });
});

test('lessons wait, out of sight, for whoever was signed out, and go when they sign out themselves', async () => {
  await download(signIn(7), aCourse(25, [1]));
  await finish('1.mp4');
  // With nobody signed in, a start leaves the records and files of others alone; it merely doesn't
  // show them.
  expect(signIn(null).db.getProducts()).toEqual([]);
  await settle();
  const again = signIn(7);
  await settle();
  expect(again.db.getLessonIds()).toEqual({ 25: ['1'] });
  expect(await getSize(`${documentsFolder}/products`)).toBe(4);

  again.removeAll();
  await settle();
  expect(signIn(7).db.getLessonIds()).toEqual({});
  expect(await getSize(`${documentsFolder}/products`)).toBe(0);
});

test('a start keeps what is stored or was lately begun, and clears what a closed app left long ago', async () => {
  const course = aCourse(25, [1, 2]);
  await download(signIn(5), course);
  await finish('1.mp4');
  const leave = (name: string) => new File(`${documentsFolder}/products/25/${name}`).write('half');
  leave('9.mp4');
  leave('3.mp4.720.part');

  // By this clock the half file counts as lately begun and stays, four bytes beside the four of
  // lesson 1, while 9.mp4 has no record and goes. By the real clock, restored below, the half file
  // is old and goes as well.
  const now = jest.spyOn(Date, 'now').mockReturnValue(60_000);
  const offline = signIn(5);
  await settle();
  expect(Object.keys(offline.db.getProduct('25')?.lessons ?? {})).toEqual(['1']);
  expect(await getSize(`${documentsFolder}/products`)).toBe(8);

  now.mockRestore();
  signIn(5);
  await settle();
  expect(await getSize(`${documentsFolder}/products`)).toBe(4);
});

test('a lesson whose file somebody has removed is forgotten, one on a storage that is away is not', async () => {
  const offline = signIn(5);
  await download(offline, aCourse(25, [1, 2]));
  await finish('1.mp4');
  await finish('2.mp4');
  const record = offline.db.getProduct('25') as OfflineProduct;
  // Its storage can't be reached, which doesn't prove the file lost, so lesson 3 keeps its record.
  const away = { src: { uri: 'file:///storage/card/3.mp4', quality: '720' } } as const;
  offline.db.setProduct('25', { ...record, lessons: { ...record.lessons, 3: away } });
  new File(`${documentsFolder}/products/25/1.mp4`).delete();
  await offline.forgetLostLessons('25');
  expect(offline.db.getLessonIds()).toEqual({ 25: ['2', '3'] });
});

test('a course that is deleted takes along what broke off of it', async () => {
  const offline = signIn(5);
  await download(offline, aCourse(25, [1]));
  await finish('1.mp4');
  // Unlike a part whose lesson is still queued or active, this one belongs to no download and is
  // cleared with the course.
  new File(`${documentsFolder}/products/25/2.mp4.720.part`).write('half');
  await offline.removeCourse('25');
  expect(await getSize(`${documentsFolder}/products`)).toBe(0);
});

test('a lesson that the platform removes goes from the device, one that a crooked reply leaves out stays', async () => {
  const offline = signIn(5);
  await download(offline, aCourse(25, [1, 2]));
  await finish('1.mp4');
  await finish('2.mp4');
  // A course without any lesson is ignored as a whole, so both downloads stay.
  await offline.updateProduct(aCourse(25, []));
  expect(linksOf(offline, '25')).toHaveLength(2);

  // Lesson 1 is missing from the new copy and is removed. Lesson 3 is new there, but isn't
  // downloaded by that.
  await offline.updateProduct(aCourse(25, [2, 3]));
  expect(Object.keys(offline.db.getProduct('25')?.lessons ?? {})).toEqual(['2']);
  expect(await getSize(`${documentsFolder}/products`)).toBe(4);
  await offline.updateProduct(aCourse(25, [3]));
  expect(offline.db.getProducts()).toEqual([]);
});

test.each(['', '..', '2/5'])('the course id "%s" leads to no folder', async (productId) => {
  const offline = signIn(5);
  await download(offline, aCourse(25, [1]));
  await finish('1.mp4');
  // Used as folder names, these ids would lead to the folder of all products, the one above it, or
  // one inside another course's. Nothing is started for them, and deleting them leaves the four
  // bytes of course 25.
  await download(offline, { ...aCourse(25, [2]), product: { id: productId as never } });
  expect(running()).toEqual([]);
  await offline.removeCourse(productId);
  expect(await getSize(`${documentsFolder}/products`)).toBe(4);
});
