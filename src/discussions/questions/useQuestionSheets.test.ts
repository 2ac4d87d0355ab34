import { act, renderHook } from '@testing-library/react-native';
import type { PlayerHandle } from '#/player/PlayerContext';
import { useQuestionSheets } from './useQuestionSheets';

const selected = { id: 1, kind: 'question' } as const;

function setUp(isPlaying: boolean) {
  const pause = jest.fn(() => {
    isPlaying = false;
  });
  const player = { isPlaying: () => isPlaying, play: jest.fn(), pause };
  const { result } = renderHook(() =>
    useQuestionSheets({ current: player as Partial<PlayerHandle> as PlayerHandle }),
  );
  return { player, result };
}

beforeEach(() => jest.useFakeTimers());

test('a chosen option opens once the options have gone, and the lesson waits until the end', () => {
  const { player, result } = setUp(true);
  act(() => result.current.open({ kind: 'options', selected }));
  expect(player.pause).toHaveBeenCalled();
  act(() => result.current.chooseOption('edit'));
  act(() => jest.advanceTimersByTime(1000));
  expect(result.current.sheet?.kind).toBe('options');

  act(() => result.current.close('options'));
  act(() => jest.advanceTimersByTime(50));
  expect(result.current.sheet).toEqual({ kind: 'edit', selected });
  // The options tell a second time that they have gone.
  act(() => result.current.close('options'));
  expect(result.current.sheet?.kind).toBe('edit');
  expect(player.play).not.toHaveBeenCalled();

  act(() => result.current.close('edit'));
  expect(player.play).toHaveBeenCalledTimes(1);
});

test('a lesson goes on, too, after a double press on what opened the sheet', () => {
  const { player, result } = setUp(true);
  act(() => result.current.open({ kind: 'create' }));
  act(() => result.current.open({ kind: 'create' }));
  act(() => result.current.close('create'));
  expect(player.play).toHaveBeenCalledTimes(1);
});

test('a lesson that was not playing is left alone', () => {
  const { player, result } = setUp(false);
  act(() => result.current.open({ kind: 'create' }));
  act(() => result.current.close('create'));
  expect(player.pause).not.toHaveBeenCalled();
  expect(player.play).not.toHaveBeenCalled();
});

test('a late reply leaves the sheet alone that was opened since', () => {
  const { result } = setUp(false);
  act(() => result.current.open({ kind: 'create' }));
  const { sheet: sent } = result.current;
  act(() => result.current.close('create'));
  act(() => result.current.open({ kind: 'create' }));
  act(() => result.current.close('create', sent));
  expect(result.current.sheet).toEqual({ kind: 'create' });
});
