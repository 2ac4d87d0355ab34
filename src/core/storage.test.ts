/*
 * Checks the settings store through its shared instance: numbers survive storage, unreadable
 * player settings fall back to the defaults, and a dismissal lapses after a day.
 */
import { openStore } from '#/platform/keyValueStore';
import { StorageService, storage } from './storage';

const store = openStore('sorv-default-storage');

test('numbers come back as numbers', () => {
  storage.setUsageTime();
  storage.setUsageTime();
  expect(storage.getUsageTime()).toBe(2);
  storage.setToken({ token: 'a', user: { id: 7 } });
  // A new instance has no token in memory, so this pair has to come out of the store.
  expect(new StorageService().getToken()).toEqual(['a', 7]);
});

test.each(['{"selectedQ', '{}', '7'])('the stored text %s counts as absent', (text) => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  // '7' parses, but spreading a number adds no fields, so the defaults stay.
  store.set('playerConfig', text);
  expect(storage.getPlayerConfig()).toEqual({ selectedQuality: 1, selectedSpeed: 100 });
});

test('a closed bar stays closed for a day, for the user who closed it', () => {
  jest.useFakeTimers();
  storage.setSubscriptionStickyDismissed(7);
  expect(storage.isSubscriptionStickySnoozed(7)).toBe(true);
  expect(storage.isSubscriptionStickySnoozed(8)).toBe(false);
  expect(storage.isSubscriptionStickySnoozed()).toBe(false);
  jest.advanceTimersByTime(86_400_000);
  expect(storage.isSubscriptionStickySnoozed(7)).toBe(false);
});
