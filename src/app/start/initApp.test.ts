/*
 * Checks that `initApp` starts watching the network even though crash reporting fails, and that
 * the failure still reaches the caller.
 */
import { initSentry } from '#/platform/crashReport';
import { watchNetwork } from '#/platform/network';
import { initApp } from './initApp';

jest.mock('#/platform/crashReport', () => ({ initSentry: jest.fn() }));
jest.mock('#/platform/network', () => ({ watchNetwork: jest.fn() }));

test('the app knows its network even when failures cannot be reported', async () => {
  jest.mocked(initSentry).mockRejectedValue(new Error('no service'));
  // Awaited first: once the promise has rejected, the `finally` block has run.
  await expect(initApp()).rejects.toThrow('no service');
  expect(watchNetwork).toHaveBeenCalled();
});
