/*
 * Checks when the question sheets pause a lesson and let it go on. A fake player records the
 * calls, and the tests drive the hook through opening, switching and closing sheets. Fake timers
 * let a test look at the time between two sheets.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PlayerHandle } from '#/player/PlayerContext';
import { useQuestionSheets } from './useQuestionSheets';

const selected = { id: 1, kind: 'question' } as const;

function setUp(isRunning: boolean) {
  // Pausing also changes what `isRunning` reports, as with a real player; whether to go on must
  // therefore be remembered from before the pause.
  const pause = jest.fn(() => {
    isRunning = false;
  });
  const player = { isRunning: () => isRunning, goOn: jest.fn(), pause };
  const { result } = renderHook(() =>
    useQuestionSheets({ current: player as Partial<PlayerHandle> as PlayerHandle }),
  );
  return { player, result };
}

beforeEach(() => jest.useFakeTimers());

test('a lesson waits from the first sheet to the end of the last', () => {
  const { player, result } = setUp(true);
  act(() => result.current.open({ kind: 'options', selected }));
  expect(player.pause).toHaveBeenCalled();
  act(() => result.current.goOnWith({ kind: 'edit', selected }));
  // Gives any delayed step between the two sheets time to run, so that a lesson resumed in the gap
  // would be noticed.
  act(() => jest.advanceTimersByTime(1000));
  expect(player.goOn).not.toHaveBeenCalled();
  act(() => result.current.close('edit'));
  expect(player.goOn).toHaveBeenCalledTimes(1);
});

test('a lesson goes on, too, after a double press on what opened the sheet', () => {
  const { player, result } = setUp(true);
  act(() => result.current.open({ kind: 'create' }));
  // The second press must neither need a second close nor make the lesson forget that it was
  // playing.
  act(() => result.current.open({ kind: 'create' }));
  act(() => result.current.close('create'));
  expect(player.goOn).toHaveBeenCalledTimes(1);
});

test('a lesson that was not playing is left alone', () => {
  const { player, result } = setUp(false);
  act(() => result.current.open({ kind: 'create' }));
  act(() => result.current.close('create'));
  expect(player.pause).not.toHaveBeenCalled();
  expect(player.goOn).not.toHaveBeenCalled();
});
