/*
 * The limit on counted minutes is tested once, when the hook mounts.
 */
import { renderHook } from '@testing-library/react-native';
import { storage } from '#/core/storage';
import { openStore } from '#/platform/keyValueStore';
import { useApp } from './useApp';

test.each([
  [19, 22],
  [20, 20],
])('a run that begins after %d minutes of use leaves %d three minutes later', (before, after) => {
  jest.useFakeTimers();
  openStore('sorv-default-storage').set('usageTime', before);
  renderHook(useApp);
  // Three ticks: 19 runs on to 22, past the limit of 20, while 20 starts no timer.
  jest.advanceTimersByTime(180_000);
  expect(storage.getUsageTime()).toBe(after);
});
