import { inspect } from 'node:util';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { HttpService } from '#/core/http/HttpService';
import { showErrorMessage, withdrawMessage } from '#/core/messages';
import { navigationRef } from '#/core/navigation/navigationRef';
import { storage } from '#/core/storage';
import { reportFailure } from '#/platform/crashReport';
import { t } from '#/texts/t';
import { useAction } from './useAction';

jest.mock('#/platform/crashReport', () => ({ reportFailure: jest.fn() }));
jest.mock('#/core/messages', () => ({
  ...jest.requireActual('#/core/messages'),
  showErrorMessage: jest.fn(),
  withdrawMessage: jest.fn(),
}));

const http = new HttpService('https://platform.test/');
/** Null breaks the connection. */
let answer: (reply: object | null, status?: number) => void;
globalThis.fetch = jest.fn(
  () =>
    new Promise<Response>((resolve, reject) => {
      answer = (reply, status) =>
        reply ? resolve(new Response(JSON.stringify(reply), { status })) : reject();
    }),
);

const Stack = createStackNavigator();
const Empty = () => null;
const goOn = jest.fn();
const showInPlace = jest.fn();
let action: ReturnType<typeof useAction<['get' | 'post'], void>>;

interface SheetProps {
  onError?: ((error: unknown) => void) | null;
}

/** Stands beside the pages, as sheets do. */
function Sheet({ onError }: SheetProps) {
  action = useAction(
    async (method) => {
      const reply = await http[method]({ url: 'x' }).fetch();
      if (!reply.status) throw new Error(reply.message);
      goOn();
    },
    { onError, report: { screen: 'Sheet' } },
  );
  return null;
}

const open = (sheet: SheetProps = {}) =>
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="Home" component={Empty} />
        <Stack.Screen name="ProductInfo" component={Empty} />
      </Stack.Navigator>
      <Sheet {...sheet} />
    </NavigationContainer>,
  );

async function run(method: 'get' | 'post', meanwhile: () => void, reply: object | null) {
  act(() => void action.run(method));
  expect(action.isRunning).toBe(true);
  act(meanwhile);
  await act(async () => answer(reply));
  expect(action.isRunning).toBe(false);
}

const SARA = { token: 'saras', user: { id: 1 } };

const stay = () => {};
const coverPage = () => navigationRef.navigate('ProductInfo' as never);
const replacePage = () => navigationRef.resetRoot({ routes: [{ name: 'Home' }] });
const changePerson = () => storage.setToken({ token: 'rezas', user: { id: 3 } });
const signOut = () => storage.setToken();

beforeEach(() => {
  jest.clearAllMocks();
  storage.setToken(SARA);
});

test.each([
  ['goes on when nothing changed', stay, 1],
  ['stops when its page was covered', coverPage, 0],
  ['stops when its page was replaced', replacePage, 0],
  ['stops when somebody else signed in', changePerson, 0],
  ['stops when the user signed out', signOut, 0],
])('what follows a call %s', async (_, meanwhile, times) => {
  open();
  await run('post', meanwhile, { status: true });
  expect(goOn).toHaveBeenCalledTimes(times);
  expect(showErrorMessage).not.toHaveBeenCalled();
});

const REFUSAL = { status: false, message: 'نشد.' };
const LOST = t('errors.errPageDesc');

test.each([
  ['a refused change', 'post', stay, REFUSAL, 'نشد.'],
  ['a refused change whose page was covered', 'post', coverPage, REFUSAL, 'نشد.'],
  ['a change that was lost after its page was left', 'post', replacePage, null, LOST],
  ['a refused change of somebody else', 'post', changePerson, REFUSAL, undefined],
  ['a lost change of somebody who signed out', 'post', signOut, null, undefined],
  ['what could not be read', 'get', stay, null, LOST],
  ['what could not be read for a page that was left', 'get', coverPage, null, undefined],
  ['what was refused to a page that was left', 'get', replacePage, REFUSAL, undefined],
] as const)('%s is told while it matters', async (_, method, meanwhile, reply, told) => {
  open();
  await run(method, meanwhile, reply);
  expect(jest.mocked(showErrorMessage).mock.calls).toEqual(told ? [[told]] : []);
  expect(goOn).not.toHaveBeenCalled();
});

test('a failure that belongs on its page becomes a message once that was left', async () => {
  open({ onError: showInPlace });
  await run('post', stay, REFUSAL);
  expect([showInPlace, showErrorMessage].map(timesCalled)).toEqual([1, 0]);
  await run('post', coverPage, REFUSAL);
  expect([showInPlace, showErrorMessage].map(timesCalled)).toEqual([1, 1]);
});

test('a failure that nobody needs to hear of stays silent everywhere', async () => {
  open({ onError: null });
  await run('post', stay, REFUSAL);
  await run('post', coverPage, REFUSAL);
  expect(showErrorMessage).not.toHaveBeenCalled();
});

const timesCalled = (mock: jest.Mock | typeof showErrorMessage) =>
  jest.mocked(mock).mock.calls.length;

test('a second press starts nothing while the first one is under way', async () => {
  open();
  await act(async () => {
    action.run('post');
    action.run('post');
  });
  expect(fetch).toHaveBeenCalledTimes(1);
  await act(async () => answer({ status: true }));
  await run('post', stay, { status: true });
  expect(goOn).toHaveBeenCalledTimes(2);
});

test('a crash report tells how a call failed, and nothing else that came back', async () => {
  open();
  act(() => void action.run('post'));
  await act(async () => answer({ message: 'نشد.', data: { token: 'secret' } }, 422));
  const [failure, report] = jest.mocked(reportFailure).mock.lastCall ?? [];
  expect(report).toEqual({ screen: 'Sheet' });
  expect(inspect(failure, { depth: null })).toContain('422 نشد.');
  expect(inspect(failure, { depth: null })).not.toContain('secret');
});

test('a new try takes the failure of the last one off the screen', async () => {
  jest.mocked(showErrorMessage).mockReturnValueOnce({ id: 7 });
  open();
  act(() => void action.run('post'));
  await act(async () => answer({ status: false, message: 'نشد.' }));
  act(() => void action.run('post'));
  expect(withdrawMessage).toHaveBeenLastCalledWith({ id: 7 });
  await act(async () => answer({ status: true }));
});
