import NetInfo, { type NetInfoChangeHandler } from '@react-native-community/netinfo';
import { act, render, waitFor } from '@testing-library/react-native';
import { use } from 'react';
import { DeviceEventEmitter, Keyboard } from 'react-native';
import { commonApi } from '#/core/api/commonApi';
import { type AuthContextValue, useAuth } from '#/core/auth/useAuth';
import { navigationRef } from '#/core/navigation/navigationRef';
import type { Course } from '#/core/records/Course';
import type { LessonStep } from '#/core/records/CourseStep';
import { useRequest } from '#/core/requests/useRequest';
import { OfflineContext } from '#/offline/OfflineContext';
import type { Offline } from '#/offline/openOffline';
import type { Transfer } from '#/platform/transfer';
import { App } from './App';

const mockPhone = { link: null as string | null };
jest.mock('expo-linking', () => ({
  addEventListener: () => ({ remove() {} }),
  getLinkingURL: () => mockPhone.link,
  clearInitialURL() {
    mockPhone.link = null;
  },
}));
jest.mock('expo-notifications', () => ({
  addNotificationReceivedListener: () => ({ remove() {} }),
  requestPermissionsAsync: async () => {},
}));
jest.mock('expo-splash-screen', () => ({
  preventAutoHideAsync: async () => {},
  hideAsync: async () => {},
}));
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

/** Never ends by itself. */
const mockTransfer = ({ signal }: Transfer) =>
  new Promise((_, reject) => {
    signal?.addEventListener('abort', () => reject(new Error('Cancelled')));
  });
jest.mock('#/platform/transfer', () => ({ transfer: (one: Transfer) => mockTransfer(one) }));

/** What all pages share. */
const shared = {} as { auth: AuthContextValue; offline: Offline; layout?: object };
function mockToastHost() {
  const { data: layout } = useRequest(commonApi.layout());
  Object.assign(shared, { auth: useAuth(), offline: use(OfflineContext), layout });
  return null;
}
jest.mock('#/widgets/toasts/ToastHost', () => ({ ToastHost: () => mockToastHost() }));

const SARA = { token: 'saras', user: { id: 7 } };
const aLesson = (id: number) => ({ id, type: 'lesson', info: { online_link: `${id}.mp4` } });
const COURSE = {
  product: { id: 25 },
  user: {},
  original_lessons: [{ steps: [aLesson(1), aLesson(2)] }],
} as Course;

test('who is there, their lessons, the open page and its replies outlive the page that Android makes anew', async () => {
  const online = { type: 'wifi', isConnected: true } as Parameters<NetInfoChangeHandler>[0];
  jest.mocked(NetInfo.addEventListener).mockImplementation((listener) => {
    listener(online);
    return () => {};
  });
  globalThis.fetch = async () => new Response('{"data":{}}');

  let page = render(<App />);
  const arriveAt = (name: string) =>
    waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(name), { timeout: 20_000 });
  const makeAnew = async (name: string) => {
    const former = page;
    page = render(<App />);
    await arriveAt(name);
    // Android tells the former one last.
    former.unmount();
    await arriveAt(name);
  };

  await arriveAt('Home');
  await act(() => shared.auth.login(SARA));
  const { db, files, addToDownloadQueue } = shared.offline;
  db.setProduct('25', {
    product: COURSE,
    lessons: { 1: { src: { uri: 'file:///1.mp4', quality: '720' } } },
  });
  act(() => {
    addToDownloadQueue(COURSE, aLesson(2) as LessonStep);
    navigationRef.navigate('DownloadManagement');
    DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { height: 300 } });
  });
  await arriveAt('DownloadManagement');
  await waitFor(() => expect(shared.layout).toBeDefined());

  globalThis.fetch = () => Promise.reject(new TypeError('Network request failed'));
  await makeAnew('DownloadManagement');
  expect(shared.layout).toBeDefined();
  expect(Keyboard.metrics()?.height).toBeFalsy();
  expect(shared.auth.userId).toBe(7);
  expect(shared.offline.db.getLessonIds()).toEqual({ 25: ['1'] });
  expect(shared.offline.files.get()).toMatchObject({ active: [{ lessonId: 2 }], failed: [] });

  mockPhone.link = 'sorvenda://my-account/buy/credit?status=true';
  await makeAnew('WalletChargeStatus');
  await makeAnew('WalletChargeStatus');
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual([
    'MainStack',
    'DownloadManagement',
    'WalletChargeStatus',
  ]);
  await act(() => shared.auth.logout());
  expect(shared.layout).toBeUndefined();
  expect(files.get().active).toEqual([]);
  await act(() => shared.auth.login(SARA));
  expect(shared.offline.db.getLessonIds()).toEqual({ 25: ['1'] });
}, 90_000);
