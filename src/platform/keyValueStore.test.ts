import { openStore } from './keyValueStore.web';

test('a full browser tells that it has no room, and what was about to be kept goes on', () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const setItem = () => {
    throw new DOMException('The quota has been exceeded.', 'QuotaExceededError');
  };
  Object.assign(globalThis, { localStorage: { setItem } });
  expect(openStore('notes').set('draft', 'words')).toBe(false);
});
