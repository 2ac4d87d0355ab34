import NetInfo, { type NetInfoChangeHandler } from '@react-native-community/netinfo';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { navigationRef } from '#/core/navigation/navigationRef';
import { t } from '#/texts/t';
import { App } from './App';

// What no browser loads: the phone's own side of the app, down to the native modules.
jest.unmock('#/platform/analytics');
jest.unmock('#/platform/crashReport');
jest.unmock('#/platform/keyValueStore');
jest.unmock('#/platform/Recaptcha');
jest.unmock('#/platform/review');
jest.mock('@microsoft/react-native-clarity', () => ({}));
jest.mock('expo-crypto', () => ({ randomUUID: () => '5f0c' }));
jest.mock('expo-notifications', () => ({
  addNotificationReceivedListener: () => ({ remove: () => {} }),
  requestPermissionsAsync: async () => {},
}));
jest.mock('expo-secure-store', () => ({ getItem: () => null, setItem: () => {} }));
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

beforeEach(() => {
  globalThis.fetch = () => Promise.reject(new TypeError('Network request failed'));
  const online = { type: 'wifi', isConnected: true } as Parameters<NetInfoChangeHandler>[0];
  jest.mocked(NetInfo.addEventListener).mockImplementation((listener) => {
    listener(online);
    return () => {};
  });
});

test('on a phone the app starts and shows its tabs', async () => {
  render(<App />);
  expect(await screen.findByText(t('common.myCourses'), {}, { timeout: 20_000 })).toBeOnTheScreen();
}, 30_000);

test('a link that the system hands over while the brand shows leads to its tab', async () => {
  render(<App />);
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Splash'));
  const [, follow] = jest.mocked(Linking.addEventListener).mock.lastCall ?? [];
  act(() => follow?.({ url: 'sorvenda://my-account' }));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('MyCourses'));
}, 30_000);
