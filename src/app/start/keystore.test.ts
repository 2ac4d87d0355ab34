jest.unmock('#/platform/keyValueStore');
jest.unmock('#/platform/secrets');

/** Where stores lay that were encrypted as a whole. */
const FORMER = 'mmkv';

const mockPhone = {
  isKeystoreWell: true,
  isFull: false,
  /** By folder and name. */
  stores: new Map<string, Map<string, string | number>>(),
};

jest.mock('react-native-mmkv', () => ({
  createMMKV({ id, path = FORMER }: { id: string; path?: string }) {
    const place = `${path}/${id}`;
    const values = mockPhone.stores.get(place) ?? new Map();
    mockPhone.stores.set(place, values);
    const readAs = (type: string, value: unknown) => (typeof value === type ? value : undefined);
    return {
      getString: (key: string) => readAs('string', values.get(key)),
      getNumber: (key: string) => readAs('number', values.get(key)),
      contains: (key: string) => values.has(key),
      getAllKeys: () => [...values.keys()],
      remove: (key: string) => values.delete(key),
      set(key: string, value: string | number) {
        if (mockPhone.isFull && values.size > 1 && !values.has(key)) throw new Error('No room');
        values.set(key, value);
      },
    };
  },
}));

jest.mock('expo-file-system', () => ({
  Paths: { document: { uri: 'file:///files/' }, cache: { uri: 'file:///cache/' } },
  File: class {
    uri: string;
    constructor(...parts: string[]) {
      this.uri = parts.slice(-2).join('/');
    }
    get exists() {
      return mockPhone.stores.has(this.uri);
    }
    delete() {
      mockPhone.stores.delete(this.uri);
    }
  },
}));

const mockMirror = (text: string) => {
  if (!mockPhone.isKeystoreWell) throw new Error('The keystore is busy');
  return [...text].reverse().join('');
};
jest.mock('#/platform/keystore', () => ({
  keystore: { seal: mockMirror, unseal: mockMirror, getFormerKey: () => 'yek' },
}));

const mockRemoveStrayFiles = jest.fn();
jest.mock('#/offline/files/folders', () => ({ removeStrayFiles: mockRemoveStrayFiles }));

// Only to spare each start their loading.
jest.mock('#/core/messages', () => ({}));
jest.mock('#/texts/t', () => ({}));

const loadApp = () => ({
  ...jest.requireActual<typeof import('#/core/storage')>('#/core/storage'),
  ...jest.requireActual<typeof import('#/core/unsent/unsentTexts')>('#/core/unsent/unsentTexts'),
  ...jest.requireActual<typeof import('#/cart/unconfirmedPurchases')>(
    '#/cart/unconfirmedPurchases',
  ),
  ...jest.requireActual<typeof import('#/offline/openOffline')>('#/offline/openOffline'),
  ...jest.requireActual<typeof import('#/platform/secrets')>('#/platform/secrets'),
});

/** A run of the app on the same phone as the one before. */
function start({ isKeystoreWell = true, isFull = false } = {}) {
  Object.assign(mockPhone, { isKeystoreWell, isFull });
  mockRemoveStrayFiles.mockClear();
  let app!: ReturnType<typeof loadApp>;
  jest.isolateModules(() => {
    app = loadApp();
  });
  const [token, userId = null] = app.storage.getToken() ?? [];
  const offline = app.openOffline(userId);
  offline.start();
  return { ...app, token, userId, offline };
}

const LESSON = { src: { uri: 'file:///731.mp4', quality: '720' } } as const;
const COURSE = { product: { product: { id: 25 }, user: {} }, lessons: { 731: LESSON } };
const PURCHASE = { orderId: 1234, token: 'proof', courseIds: [25] };

const ALL = {
  token: 'secret',
  userId: 7,
  minutes: 1,
  lastCourse: '26',
  courses: [COURSE],
  draft: { message: 'سلام' },
  proofs: ['proof'],
};

function readAll() {
  const { token, userId, storage, offline, ...app } = start();
  return {
    token,
    userId,
    minutes: storage.getUsageTime(),
    lastCourse: storage.getLastViewedProductId(),
    courses: offline.db.getProducts(),
    draft: app.unsentTexts.read('7 note'),
    proofs: app.getUnconfirmedPurchases(7).map((purchase) => app.unseal(purchase.token)),
  };
}

const readClearText = () =>
  JSON.stringify([...mockPhone.stores.values()].map((values) => [...values]));

beforeEach(() => {
  mockPhone.stores.clear();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});

test('a keystore that fails at the start and works at the next one takes nothing away', () => {
  const app = start();
  app.storage.setToken({ token: 'secret', user: { id: 7 } });
  app.storage.setUsageTime();
  app.storage.setLastViewedProductId('26');
  app.openOffline(7).db.setProduct('25', COURSE);
  app.unsentTexts.write('7 note', ALL.draft);
  app.keepPurchase(7, { ...PURCHASE, token: app.seal('proof') });
  expect(readClearText()).not.toMatch(/secret|proof/);

  const closed = start({ isKeystoreWell: false });
  expect(closed.userId).toBeNull();
  expect(closed.wasPaidInStore(7, PURCHASE.orderId)).toBe(true);
  const sealed = closed.seal('new proof');
  expect(closed.unseal(sealed)).toBe('new proof');
  expect(mockRemoveStrayFiles).not.toHaveBeenCalled();

  const closedAgain = start({ isKeystoreWell: false });
  closedAgain.seal('something else');
  expect(closedAgain.unseal(sealed)).toBeUndefined();
  expect(readAll()).toEqual(ALL);
});

test.each([
  ['nothing else happens', {}, 1],
  ['the keystore fails', { isKeystoreWell: false }, 0],
  ['the phone has no room', { isFull: true }, 0],
])('an update at which %s brings over what was encrypted as a whole', (_, weather, cleanings) => {
  const stores = {
    'sorv-default-storage': {
      lastViewedProductId: '25',
      token: 'secret',
      userid: 7,
      usageTime: 1,
      unconfirmedPurchases_7: JSON.stringify([PURCHASE]),
    },
    'sorv-unsent-texts': { '7 note': JSON.stringify({ text: ALL.draft }) },
    'sorv-offline-storage': {
      'LESSON_IDS:7': JSON.stringify({ 25: ['731'] }),
      'PRODUCT:7:25': JSON.stringify(COURSE),
    },
  };
  for (const [name, values] of Object.entries(stores)) {
    mockPhone.stores.set(`${FORMER}/${name}`, new Map(Object.entries(values)));
  }

  const { storage } = start(weather);
  expect(mockRemoveStrayFiles).toHaveBeenCalledTimes(cleanings);
  // What is newer stays.
  storage.setLastViewedProductId('26');
  expect(readAll()).toEqual(ALL);
  expect(readClearText()).not.toMatch(/secret|proof/);
});

test('a phone that is full keeps until the app ends what it can’t store, and no lesson', () => {
  const app = start();
  const { db } = app.openOffline(7);
  app.storage.setToken({ token: 'secret', user: { id: 7 } });
  app.unsentTexts.write('7 question', ALL.draft);
  app.unsentTexts.write('7 ticket', ALL.draft);
  db.setProduct('25', COURSE);

  mockPhone.isFull = true;
  app.storage.setUsageTime();
  app.unsentTexts.write('7 note', ALL.draft);
  app.keepPurchase(7, PURCHASE);
  expect(app.unsentTexts.read('7 note')).toEqual(ALL.draft);
  expect(app.getUnconfirmedPurchases(7)).toEqual([PURCHASE]);
  expect(() => db.setProduct('26', COURSE)).toThrow('no room');
});
