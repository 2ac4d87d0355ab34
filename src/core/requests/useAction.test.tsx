import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { HttpService } from '#/core/http/HttpService';
import { showErrorMessage, withdrawMessage } from '#/core/messages';
import { navigationRef } from '#/core/navigation/navigationRef';
import { storage } from '#/core/storage';
import { useAction } from './useAction';

jest.mock('#/core/messages', () => ({
  ...jest.requireActual('#/core/messages'),
  showErrorMessage: jest.fn(),
  withdrawMessage: jest.fn(),
}));

const http = new HttpService('https://platform.test/');
let answer: (reply: object) => void;
globalThis.fetch = jest.fn(
  () =>
    new Promise<Response>((resolve) => {
      answer = (reply) => resolve(new Response(JSON.stringify(reply)));
    }),
);

const Stack = createStackNavigator();
const Empty = () => null;
const goOn = jest.fn();
let action: ReturnType<typeof useAction<[], void>>;

/** Stands beside the pages, as sheets do. */
function Sheet() {
  action = useAction(async () => {
    const reply = await http.post({ url: 'x' }).fetch();
    if (!reply.status) throw new Error(reply.message);
    goOn();
  });
  return null;
}

const open = () =>
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="Home" component={Empty} />
        <Stack.Screen name="ProductInfo" component={Empty} />
      </Stack.Navigator>
      <Sheet />
    </NavigationContainer>,
  );

const SARA = { token: 'saras', user: { id: 1 } };

beforeEach(() => {
  jest.clearAllMocks();
  storage.setToken(SARA);
});

test.each([
  ['goes on when nothing changed', () => {}, 1],
  ['stops when its page was covered', () => navigationRef.navigate('ProductInfo' as never), 0],
  [
    'stops when its page was replaced',
    () => navigationRef.resetRoot({ routes: [{ name: 'Home' }] }),
    0,
  ],
  [
    'stops when somebody else signed in',
    () => storage.setToken({ token: 'rezas', user: { id: 3 } }),
    0,
  ],
  ['stops when the user signed out', () => storage.setToken(), 0],
])('what follows a call %s', async (_, change, times) => {
  open();
  for (const reply of [{ status: true }, { status: false, message: 'نشد.' }]) {
    act(() => void action.run());
    expect(action.isRunning).toBe(true);
    act(change);
    await act(async () => answer(reply));
    expect(action.isRunning).toBe(false);
    // The next run starts where things stand now.
    if (times === 0) break;
  }
  expect(goOn).toHaveBeenCalledTimes(times);
  expect(showErrorMessage).toHaveBeenCalledTimes(times);
});

test('a new try takes the failure of the last one off the screen', async () => {
  jest.mocked(showErrorMessage).mockReturnValueOnce({ id: 7 });
  open();
  act(() => void action.run());
  await act(async () => answer({ status: false, message: 'نشد.' }));
  act(() => void action.run());
  expect(withdrawMessage).toHaveBeenLastCalledWith({ id: 7 });
  await act(async () => answer({ status: true }));
});
