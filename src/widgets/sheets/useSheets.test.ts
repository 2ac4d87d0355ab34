/*
 * Plays through the hand-over rules of `useSheets`: which calls may close the open sheet, and when
 * a following one appears. Fake timers step through the 400 ms pause between two sheets.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useSheets } from './useSheets';

type Sheet = { kind: 'sorts' } | { kind: 'options' | 'edit'; id: number };

beforeEach(() => jest.useFakeTimers());

/**
 * Hands out the `result` holder, not its `current`, which is replaced on each render and would go
 * stale.
 */
const setUp = () => renderHook(() => useSheets<Sheet>()).result;

test('a sheet that has gone closes no other one', () => {
  const sheets = setUp();
  act(() => sheets.current.open({ kind: 'sorts' }));
  act(() => sheets.current.close('sorts'));
  act(() => sheets.current.open({ kind: 'options', id: 1 }));
  act(() => sheets.current.close('sorts'));
  expect(sheets.current.sheet).toEqual({ kind: 'options', id: 1 });
});

test('a late reply leaves a sheet alone that was opened since, for the same purpose, too', () => {
  const sheets = setUp();
  act(() => sheets.current.open({ kind: 'edit', id: 1 }));
  // Kept by reference. The sheet opened below has equal fields but is another object, so neither
  // comparison in `leave` matches and the late close changes nothing.
  const { sheet: sent } = sheets.current;
  act(() => sheets.current.close('edit'));
  act(() => sheets.current.open({ kind: 'edit', id: 1 }));
  act(() => sheets.current.close(sent));
  expect(sheets.current.sheet).toEqual({ kind: 'edit', id: 1 });
});

test.each([
  ['comes once the first has gone, which tells so', () => {}, { kind: 'edit', id: 1 }],
  [
    'stays away when another one was opened',
    (sheets: ReturnType<typeof setUp>) => sheets.current.open({ kind: 'sorts' }),
    { kind: 'sorts' },
  ],
  [
    'stays away when all were closed',
    (sheets: ReturnType<typeof setUp>) => sheets.current.close(),
    undefined,
  ],
])('a sheet that follows another %s', (_, meanwhile, expected) => {
  const sheets = setUp();
  act(() => sheets.current.open({ kind: 'options', id: 1 }));
  act(() => sheets.current.goOnWith({ kind: 'edit', id: 1 }));
  expect(sheets.current).toMatchObject({ sheet: undefined, isInUse: true });
  // Stops 100 ms short of the hand-over, so the next sheet is still pending when the calls below
  // arrive.
  act(() => jest.advanceTimersByTime(300));
  // The late word of the first sheet: nothing is open to match `'options'`, so the state stays the
  // same object and the pending timer runs on. Only a new `open` or a `close` without an argument
  // drops the follower.
  act(() => sheets.current.close('options'));
  act(() => meanwhile(sheets));
  act(() => jest.advanceTimersByTime(1000));
  expect(sheets.current.sheet).toEqual(expected);
});
