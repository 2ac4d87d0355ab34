import NetInfo, { type NetInfoChangeHandler } from '@react-native-community/netinfo';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { hideAsync } from 'expo-splash-screen';
import type { PropsWithChildren } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { navigationRef } from '#/core/navigation/navigationRef';
import { t } from '#/texts/t';
import { App } from './App';
import { notePlace } from './navigation/lastPlace';

// What no browser loads: the phone's own side of the app, down to the native modules.
jest.unmock('#/platform/analytics');
jest.unmock('#/platform/crashReport');
jest.unmock('#/platform/keyValueStore');
jest.unmock('#/platform/Recaptcha');
jest.unmock('#/platform/review');
jest.unmock('#/platform/secrets');
jest.mock('@microsoft/react-native-clarity', () => ({}));
/**
 * Jest lifts `jest.mock` calls above the other code and lets their factories use outside variables
 * only when the names begin with "mock". These are read when a function is called, not when the
 * factory runs.
 */
const mockPhone = { link: null as string | null, tell: () => {} };
jest.mock('expo-linking', () => ({
  getLinkingURL: () => mockPhone.link,
  clearInitialURL() {
    mockPhone.link = null;
  },
  // Keeps the app's listener, so that a test can announce a link later.
  addEventListener(_type: 'url', tell: typeof mockPhone.tell) {
    mockPhone.tell = tell;
    return { remove() {} };
  },
}));
jest.mock('expo-notifications', () => ({
  addNotificationReceivedListener: () => ({ remove: () => {} }),
  requestPermissionsAsync: async () => {},
}));
jest.mock('expo-splash-screen', () => ({
  preventAutoHideAsync: async () => {},
  hideAsync: jest.fn(async () => {}),
}));
// A store that is always empty: reads give undefined and writes are dropped.
jest.mock('react-native-mmkv', () => ({
  createMMKV: () => ({
    getString: () => {},
    getNumber: () => {},
    set: () => {},
    getAllKeys: () => [],
  }),
}));
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

/**
 * Read at each drawing of the provider, so a test can mend it between two tries.
 */
const mockFrame = { canBeDrawn: true };
jest.mock('#/offline/OfflineProvider', () => ({
  OfflineProvider({ children }: PropsWithChildren) {
    if (!mockFrame.canBeDrawn) throw new Error('no store of downloads');
    return children;
  },
}));

beforeEach(() => {
  // Each begins as a new run does.
  notePlace(undefined);
  globalThis.fetch = () => Promise.reject(new TypeError('Network request failed'));
  const online = { type: 'wifi', isConnected: true } as Parameters<NetInfoChangeHandler>[0];
  jest.mocked(NetInfo.addEventListener).mockImplementation((listener) => {
    // Tells the listener at once that there is a connection, as nothing else here would.
    listener(online);
    return () => {};
  });
});

test('on a phone the app starts and shows its tabs, which make room for a keyboard', async () => {
  render(<App />);
  // The first start may take long, hence 20 seconds here, within the 30 that the test has.
  const tab = await screen.findByText(t('common.myCourses'), {}, { timeout: 20_000 });
  act(() => DeviceEventEmitter.emit('keyboardDidShow', {}));
  fireEvent.press(tab);
  expect(navigationRef.getCurrentRoute()?.name).toBe('Home');
}, 30_000);

test('where the frame of the app can’t be drawn, that shows, and another try draws it', async () => {
  mockFrame.canBeDrawn = false;
  // Calls from an earlier test would otherwise satisfy the expectation below.
  jest.mocked(hideAsync).mockClear();
  render(<App />);
  const retry = await screen.findByText(t('common.retry'));
  // The launch screen has to go here, too, or it would cover the message and its button.
  expect(hideAsync).toHaveBeenCalled();
  mockFrame.canBeDrawn = true;
  fireEvent.press(retry);
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Splash'));
}, 30_000);

test('a link that the system hands over while the brand shows leads to its tab', async () => {
  render(<App />);
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Splash'));
  // The link is laid ready before the app is told: `tell` passes no address, so the app can get it
  // only by asking `getLinkingURL`.
  mockPhone.link = 'sorvenda://my-account';
  act(() => mockPhone.tell());
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('MyCourses'));
}, 30_000);
