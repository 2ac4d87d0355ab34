import { Directory, Paths } from 'expo-file-system';
import { getItem, setItem } from 'expo-secure-store';
import { createMMKV } from 'react-native-mmkv';

jest.mock('expo-crypto', () => jest.requireActual('node:crypto'));
jest.mock('expo-secure-store', () => ({ getItem: jest.fn(), setItem: jest.fn() }));
jest.mock('react-native-mmkv', () => ({ createMMKV: jest.fn() }));

const mockDelete = jest.fn();
jest.mock('expo-file-system', () => ({
  Paths: { document: 'file:///documents' },
  Directory: jest.fn(() => ({ exists: true, delete: mockDelete })),
}));

const damaged = () => {
  throw new Error('Could not decrypt the value');
};

/** The keys of two stores that one run of the app opens. */
function openStores() {
  jest.isolateModules(() => {
    const { openStore } = jest.requireActual('./keyValueStore');
    openStore('settings');
    openStore('lessons');
  });
  return jest.mocked(createMMKV).mock.calls.map(([options]) => options?.encryptionKey);
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockImplementation();
});

test('stores open with the key of the keystore, also when that was busy at first', () => {
  jest.mocked(getItem).mockImplementationOnce(damaged).mockReturnValue('kept');
  expect(openStores()).toEqual(['kept', 'kept']);
  expect(mockDelete).not.toHaveBeenCalled();
});

test('a damaged keystore starts the stores anew, with one new key for all', () => {
  jest.mocked(getItem).mockImplementation(damaged);
  jest.mocked(setItem).mockImplementation(damaged);
  const [key, other] = openStores();
  expect(key).toMatch(/^\w{32}$/);
  expect(other).toBe(key);
  expect(Directory).toHaveBeenCalledWith(Paths.document, 'mmkv');
  expect(mockDelete).toHaveBeenCalledTimes(1);
});
