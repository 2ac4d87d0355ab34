/*
 * Plays the system's reports to `watchNetwork`, and checks that an unknown network doesn't end its
 * wait, while the first known one does and becomes the state.
 */
import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { getNetworkState, watchNetwork } from './network';

test('a start waits until the system has looked at its networks', async () => {
  // The wait would also end after a second; with the clock standing still, a report has to end it.
  jest.useFakeTimers();
  let tell = (_state: Partial<NetInfoState>) => {};
  jest.mocked(NetInfo.addEventListener).mockImplementation((listener) => {
    tell = listener as typeof tell;
    return () => {};
  });
  const onReady = jest.fn();
  const start = watchNetwork().then(onReady);

  tell({ type: 'unknown', isConnected: false } as NetInfoState);
  await Promise.resolve();
  expect(onReady).not.toHaveBeenCalled();

  tell({ type: 'wifi', isConnected: true, isWifiEnabled: true } as NetInfoState);
  await start;
  expect(getNetworkState()).toEqual({
    connected: true,
    connectionWifi: true,
    isMobileData: false,
  });
});
