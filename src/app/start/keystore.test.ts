jest.unmock('#/platform/keyValueStore');
jest.unmock('#/platform/secrets');

const mockPhone = {
  isKeystoreWell: true,
  isFull: false,
  stores: new Map<string, Map<string, string | number>>(),
};

jest.mock('react-native-mmkv', () => ({
  createMMKV({ id }: { id: string }) {
    const values = mockPhone.stores.get(id) ?? new Map();
    mockPhone.stores.set(id, values);
    const readAs = (type: string, value: unknown) => (typeof value === type ? value : undefined);
    return {
      getString: (key: string) => readAs('string', values.get(key)),
      getNumber: (key: string) => readAs('number', values.get(key)),
      getAllKeys: () => [...values.keys()],
      remove: (key: string) => values.delete(key),
      set(key: string, value: string | number) {
        if (mockPhone.isFull && values.size > 1 && !values.has(key)) throw new Error('No room');
        values.set(key, value);
      },
    };
  },
}));

const mockMirror = (text: string) => {
  if (!mockPhone.isKeystoreWell) throw new Error('The keystore is busy');
  return [...text].reverse().join('');
};
jest.mock('#/platform/keystore', () => ({
  keystore: { seal: mockMirror, unseal: mockMirror },
}));

const mockRemoveStrayFiles = jest.fn();
jest.mock('#/offline/files/folders', () => ({ removeStrayFiles: mockRemoveStrayFiles }));

// Only to spare each start their loading.
jest.mock('#/core/messages', () => ({}));
jest.mock('#/texts/t', () => ({ t: (key: string) => key }));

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

test('settings that were lost, as by a phone that went off, take no lesson along', () => {
  start().openOffline(7).db.setProduct('25', COURSE);
  const { openOffline } = start();
  expect(mockRemoveStrayFiles).not.toHaveBeenCalled();
  expect(openOffline(7).db.getProducts()).toEqual([COURSE]);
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
  expect(() => db.setProduct('26', COURSE)).toThrow('errors.noRoom');
});
