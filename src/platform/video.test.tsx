/*
 * Drives the video hook with a pretended player, whose events the tests send by hand. `open`
 * renders the hook with a film that should play, unless told otherwise; `emit` calls the handler
 * that the hook has registered for an event, after the test has set the player's `playing` and
 * `status` as the hook will read them. What comes out is seen in the callbacks of `events`, in the
 * calls to the player and in `mockAwake`. The app's state and the headphones reach the hook by
 * ways of their own.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { useVideo, type VideoOptions } from './video';

/**
 * Holds one handler for each event name; a later one takes the place of the one before.
 */
const mockListeners = new Map<string, (event: object) => void>();
const mockPlayer = {
  playing: false,
  status: 'readyToPlay',
  currentTime: 0,
  play: jest.fn(),
  pause: jest.fn(),
  replace: jest.fn(),
  release: jest.fn(),
  addListener(name: string, listener: (event: object) => void) {
    mockListeners.set(name, listener);
    return { remove: () => mockListeners.delete(name) };
  },
};
const mockBuild = jest.fn(() => mockPlayer);
// `mockBuild` is called through an arrow because this factory runs during the imports, before the
// constant is set.
jest.mock('expo-video', () => ({ createVideoPlayer: () => mockBuild(), VideoView: () => null }));

const mockAwake = new Set<string>();
jest.mock('expo-keep-awake', () => ({
  activateKeepAwakeAsync: async (tag: string) => mockAwake.add(tag),
  deactivateKeepAwake: async (tag: string) => mockAwake.delete(tag),
}));

let mockUnplug = () => {};
jest.mock('./headphones', () => ({
  onHeadphonesOut(listener: () => void) {
    mockUnplug = listener;
    return () => {};
  },
}));

const events = {
  onLoad: jest.fn(),
  onProgress: jest.fn(),
  onBuffer: jest.fn(),
  onPlayingChange: jest.fn(),
  onEnd: jest.fn(),
  onError: jest.fn(),
};
const source = { uri: 'https://a.ir/1.mp4', startPosition: 12_345 };

const open = (options: Partial<VideoOptions> = {}) =>
  renderHook(useVideo, {
    initialProps: { source, isPlaying: true, isMuted: false, rate: 1, ...events, ...options },
  });
const emit = (name: string, event = {}) => act(() => mockListeners.get(name)?.(event));

// This empties the recorded calls only. The player is shared, and keeps `playing`, `status` and
// `currentTime` from the test before, so a test that depends on them sets them itself.
beforeEach(() => jest.clearAllMocks());

test('there is one player from the first film on, and none without it', () => {
  const { rerender, unmount } = open({ source: null, isPlaying: false });
  expect(mockBuild).not.toHaveBeenCalled();
  // Once a film has been asked for, the player stays through `null` and through a new record of
  // the same film; only unmounting releases it.
  for (const next of [source, null, { ...source }]) {
    rerender({ source: next, isPlaying: true, isMuted: false, rate: 1, ...events });
  }
  expect(mockBuild).toHaveBeenCalledTimes(1);
  unmount();
  expect(mockPlayer.release).toHaveBeenCalledTimes(1);
});

test('a file starts at its position', () => {
  open();
  expect(mockPlayer.replace).toHaveBeenLastCalledWith({ uri: source.uri }, true);
  // The source counts in milliseconds, the player in seconds: 12,345 / 1000 = 12.345.
  expect(mockPlayer.currentTime).toBe(12.345);
  expect(mockPlayer.play).toHaveBeenCalled();
});

// The columns are `playing`, `status`, the expected calls with their arguments, and `isPlaying`
// where it isn't true. A stop is told only if the video should play and the player is ready.
test.each([
  ['it plays', true, 'readyToPlay', [[true]]],
  ['a call or a headset stopped it', false, 'readyToPlay', [[false]]],
  ['it waits for data', false, 'loading', []],
  ['it has ended', false, 'idle', []],
  ['it has failed', false, 'error', []],
  ['it stops as it was told', false, 'readyToPlay', [], false],
])('the player tells when %s', (_, playing, status, told, isPlaying = true) => {
  open({ isPlaying });
  Object.assign(mockPlayer, { playing, status });
  emit('playingChange');
  expect(events.onPlayingChange.mock.calls).toEqual(told);
});

test('a player ends only what it has loaded, and then stops', () => {
  open();
  mockPlayer.pause.mockClear();
  // Nothing has loaded yet, so this end is ignored; the same event counts after `sourceLoad`.
  emit('playToEnd');
  expect(events.onEnd).not.toHaveBeenCalled();

  emit('sourceLoad', { duration: 60, availableVideoTracks: [] });
  emit('playToEnd');
  expect(events.onEnd).toHaveBeenCalledTimes(1);
  expect(mockPlayer.pause).toHaveBeenCalledTimes(1);
});

test('only the video that was asked for last tells where it is', () => {
  open();
  Object.assign(mockPlayer, { playing: true });
  // Before `sourceLoad` a time may still belong to the film before, even while the player runs.
  emit('timeUpdate', { currentTime: 17 });
  expect(events.onProgress).not.toHaveBeenCalled();
  emit('sourceLoad', { duration: 60, availableVideoTracks: [] });
  emit('timeUpdate', { currentTime: 12.4 });
  expect(events.onProgress).toHaveBeenCalledWith(12.4);
});

test('a video that still loads does not start behind another app', () => {
  open();
  // Picks the handler out of the latest subscription to the app's state, which is the hook's.
  const [[, tell] = []] = jest.mocked(AppState.addEventListener).mock.calls.slice(-1);
  tell?.('background');
  expect(events.onPlayingChange).toHaveBeenLastCalledWith(false);
});

test('what a headset starts behind another app waits for the way back', () => {
  open({ isPlaying: false });
  const [[, tell] = []] = jest.mocked(AppState.addEventListener).mock.calls.slice(-1);
  Object.assign(mockPlayer, { playing: true, status: 'readyToPlay' });
  // The handler of `playingChange` reads the current state itself, so sending a change event would
  // not be enough.
  AppState.currentState = 'background';
  emit('playingChange');
  // Put back before the checks, since one that fails would leave the state to the tests that
  // follow.
  AppState.currentState = 'active';
  // The first pause comes from opening with `isPlaying: false`, the second from the start in the
  // background.
  expect(mockPlayer.pause).toHaveBeenCalledTimes(2);
  expect(events.onPlayingChange).not.toHaveBeenCalled();
  tell?.('active');
  expect(events.onPlayingChange.mock.calls).toEqual([[true]]);
});

test('a headset that stops a video while it waits for data is heard of', () => {
  open();
  // While it loads, a player at rest may just be waiting. Only when it is ready and still doesn't
  // play, though `isPlaying` is true, does the next time report count as a stop.
  Object.assign(mockPlayer, { playing: false, status: 'loading' });
  emit('timeUpdate', { currentTime: 3 });
  expect(events.onPlayingChange).not.toHaveBeenCalled();
  mockPlayer.status = 'readyToPlay';
  emit('timeUpdate', { currentTime: 3 });
  expect(events.onPlayingChange.mock.calls).toEqual([[false]]);
});

test('a video pauses when the headphones come out', () => {
  open();
  mockUnplug();
  expect(events.onPlayingChange).toHaveBeenLastCalledWith(false);
});

test('the screen stays on while a video plays', () => {
  const { unmount } = open();
  Object.assign(mockPlayer, { playing: true, status: 'readyToPlay' });
  emit('playingChange');
  expect(mockAwake.size).toBe(1);
  // The player reports no stop here: the hook's own cleanup lets go of the screen.
  unmount();
  expect(mockAwake.size).toBe(0);
});
