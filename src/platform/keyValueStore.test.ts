/*
 * Checks two promises of the stores: in a browser, `set` answers false instead of throwing when
 * the storage is full, and on a phone, `remove` gives nothing back.
 */
import { renderHook } from '@testing-library/react-native';
import { useEffect } from 'react';
import { createMMKV } from 'react-native-mmkv';
import { openStore as openOnPhone } from './keyValueStore';
import { openStore } from './keyValueStore.web';

jest.unmock('#/platform/keyValueStore');
jest.mock('react-native-mmkv', () => ({ createMMKV: jest.fn() }));

test('a full browser tells that it has no room, and what was about to be kept goes on', () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const setItem = () => {
    throw new DOMException('The quota has been exceeded.', 'QuotaExceededError');
  };
  // `set` touches nothing of the storage but `setItem`, so this much of it is enough.
  Object.assign(globalThis, { localStorage: { setItem } });
  expect(openStore('notes').set('draft', 'words')).toBe(false);
});

test('an effect that only removes something has no end of its own', () => {
  // React would take this `true` for the effect's cleanup if `remove` passed it on.
  jest.mocked(createMMKV).mockReturnValue({ remove: () => true } as never);
  const store = openOnPhone('notes');
  const { unmount } = renderHook(() => useEffect(() => store.remove('draft'), []));
  expect(unmount).not.toThrow();
});
