import NetInfo, { type NetInfoChangeHandler } from '@react-native-community/netinfo';
import { render, screen } from '@testing-library/react-native';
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

test('on a phone the app starts and shows its tabs', async () => {
  globalThis.fetch = () => Promise.reject(new TypeError('Network request failed'));
  const online = { type: 'wifi', isConnected: true } as Parameters<NetInfoChangeHandler>[0];
  jest.mocked(NetInfo.addEventListener).mockImplementation((listener) => {
    listener(online);
    return () => {};
  });
  render(<App />);
  expect(await screen.findByText(t('common.myCourses'), {}, { timeout: 20_000 })).toBeOnTheScreen();
}, 30_000);
