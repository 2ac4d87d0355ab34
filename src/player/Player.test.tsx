/*
 * Tests `Player` as a whole, with the video, the network, the screen reader state and the modal
 * replaced by small fakes. `open` renders it and reports a loaded film; after that a test acts as
 * the viewer by presses, as the host screen through `handle`, or as the video itself through
 * `report`. Results are read from the options that the player last gave to `useVideo`, from the
 * text on the screen, and from the mocks. Time is faked, so nothing happens later unless `pass`
 * moves the clock.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ThemeProvider } from 'design-system';
import { createRef } from 'react';
import { AccessibilityInfo } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { type CartActions, CartActionsContext } from '#/cart/CartContext';
import { CoveredContext } from '#/core/navigation/CoveredContext';
import { storage } from '#/core/storage';
import type { VideoOptions } from '#/platform/video';
import { Player } from './Player';
import { PlayerContext, type PlayerContextValue, type PlayerHandle } from './PlayerContext';

/**
 * One object serves every render: `useVideo` writes the newest options into it, so a test must
 * read `mockVideo.options` again after each change.
 */
const mockVideo = {
  options: {} as VideoOptions,
  picture: null,
  seek: jest.fn(),
  getTime: jest.fn(),
};
jest.mock('#/platform/video', () => ({
  useVideo: (options: VideoOptions) => Object.assign(mockVideo, { options }),
}));

/**
 * A plain flag: changing it shows only at the next render.
 */
const mockListener = { isListening: false };
jest.mock('#/platform/useIsListening', () => ({
  useIsListening: () => mockListener.isListening,
}));

/**
 * Holds the present state and the listener that subscribed last.
 */
const mockNetwork = { state: { connected: true }, tell: () => {} };
jest.mock('#/platform/network', () => ({
  getNetworkState: () => mockNetwork.state,
  subscribeToNetwork(listener: () => void) {
    mockNetwork.tell = listener;
    return () => {};
  },
}));
jest.mock('#/widgets/SorvModal', () => ({ SorvModal: () => null }));

const remote = { sdUrl: 'https://a.ir/480.mp4', hdUrl: 'https://a.ir/720.mp4' };
/**
 * Only the 480p file is on the phone; 720p still has to come from the network.
 */
const downloaded = { ...remote, sdUrl: 'file:///480.mp4' };
const cartActions = { setIsPlaying: jest.fn() } as unknown as CartActions;
const openNextStep = jest.fn();
const handle = createRef<PlayerHandle>();

type Shown = Partial<PlayerContextValue> & { isCovered?: boolean };

const page = ({ isCovered = false, ...shown }: Shown) => (
  <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
    <ThemeProvider theme="light">
      <CartActionsContext value={cartActions}>
        <PlayerContext
          value={{ url: remote, fullScreen: false, setFullScreen: () => {}, ...shown }}
        >
          <CoveredContext value={isCovered}>
            <Player ref={handle} nextStepTitle="درس دوم" onNextStepPress={openNextStep} />
          </CoveredContext>
        </PlayerContext>
      </CartActionsContext>
    </ThemeProvider>
  </SafeAreaInsetsContext>
);

/**
 * Shows the player and reports a film of 60.02 seconds. The function it returns renders again from
 * the defaults, not from the former values, so `change({})` also takes back what `open` was given.
 */
function open(shown: Shown = {}) {
  const { rerender } = render(page(shown));
  report('onLoad', { duration: 60.02, naturalSize: { width: 1280, height: 720 } });
  return (next: Shown) => rerender(page(next));
}

/** An event of the video. */
function report<Name extends keyof Omit<VideoOptions, 'source' | 'isPlaying' | 'isMuted' | 'rate'>>(
  name: Name,
  ...values: Parameters<VideoOptions[Name]>
) {
  // Looks the callback up at the moment of the call, so that the one from the latest render runs.
  // The cast is needed because TypeScript can't match the values to a name that is still generic.
  act(() => (mockVideo.options[name] as (...all: typeof values) => void)(...values));
}

const drive = (action: 'play' | 'pause' | 'goOn') => act(() => handle.current?.[action]());
const pass = (time: number) => act(() => jest.advanceTimersByTime(time));
const connect = (connected: boolean) =>
  act(() => {
    // The state is replaced before the listener is told, since the listener's side reads it
    // through `getNetworkState`.
    mockNetwork.state = { connected };
    mockNetwork.tell();
  });
const controls = () => screen.queryByLabelText('زمان پخش');

// `clearAllMocks` only forgets calls. The connection, the stored settings and the listening flag
// live outside the mocks and are set back by hand; quality 1 makes `hdUrl` the file that the tests
// expect.
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  connect(true);
  storage.storePlayerConfig({ selectedQuality: 1, selectedSpeed: 100 });
  mockListener.isListening = false;
});

describe('taps on the video', () => {
  const RIGHT = 700;
  const LEFT = 10;
  const tap = (pageX: number) =>
    fireEvent.press(screen.getByTestId('tapCatcher'), { nativeEvent: { pageX } });

  // The 4 seconds let the controls go away, so that the taps begin on a bare video.
  function openPlaying(seconds: number) {
    open();
    drive('play');
    pass(4000);
    report('onProgress', seconds);
  }

  test('one shows the controls, which go by themselves', () => {
    openPlaying(30);
    tap(LEFT);
    // A tap waits 700 ms to see whether another follows; only then does it count as a single one.
    pass(699);
    expect(controls()).toBeNull();
    pass(1);
    expect(controls()).toBeTruthy();
    pass(4000);
    expect(controls()).toBeNull();
    expect(mockVideo.seek).not.toHaveBeenCalled();
  });

  test('under a screen reader the controls stay', () => {
    mockListener.isListening = true;
    open();
    drive('play');
    pass(60_000);
    expect(controls()).toBeTruthy();
  });

  // Two taps skip 10 seconds and three skip 20, so 30 becomes 40 and 45 becomes 25. The target
  // stays within the film: 55 + 10 stops at 60, and 15 - 20 stops at 0, while the words still name
  // the full skip.
  test.each([
    ['two on the right', RIGHT, 2, 30, 40, '10 ثانیه'],
    ['two on the right near the end', RIGHT, 2, 55, 60, '10 ثانیه'],
    ['three on the left', LEFT, 3, 45, 25, '20 ثانیه'],
    ['three on the left near the start', LEFT, 3, 15, 0, '20 ثانیه'],
  ])('%s skip', (_, side, taps, from, to, words) => {
    openPlaying(from);
    for (let count = 0; count < taps; count++) tap(side);
    pass(700);
    expect(mockVideo.seek).toHaveBeenLastCalledWith(to);
    expect(screen.getByText(words)).toBeTruthy();
    pass(1500);
    expect(screen.queryByText(words)).toBeNull();
  });

  // From 10, a pair alone leads to 20. One more tap 500 ms after that skip is not taken for a
  // single tap but brings the target to 40.
  test('a tap soon after goes on counting, a later one is lost', () => {
    openPlaying(10);
    tap(RIGHT);
    tap(RIGHT);
    pass(700);
    pass(500);
    tap(RIGHT);
    pass(700);
    expect(mockVideo.seek).toHaveBeenLastCalledWith(40);

    // Long enough for the first run of taps to be over, so that the next pair starts counting
    // afresh.
    pass(3000);
    mockVideo.seek.mockClear();
    tap(LEFT);
    tap(LEFT);
    pass(700);
    // A tap a full second after the skip comes too late to add to it, yet too early to ask for the
    // controls. Even when its 700 ms are over, there is just the one seek and no controls.
    pass(1000);
    tap(LEFT);
    pass(500);
    pass(200);
    expect(mockVideo.seek).toHaveBeenCalledTimes(1);
    expect(controls()).toBeNull();
  });
});

describe('what is loaded', () => {
  const SLOW = 'اتصال کند است و بارگذاری طول می‌کشد.';
  const source = () => mockVideo.options.source;

  // The seek before the first play has no video to act on, so it turns into the start position: 30
  // seconds are 30,000 ms.
  test('nothing is asked for before the first play, which starts where the viewer wants', () => {
    open();
    expect(source()).toBeNull();
    act(() => handle.current?.seek(30));
    drive('play');
    expect(source()).toEqual({ uri: remote.hdUrl, startPosition: 30_000 });
  });

  test('a video starts where its screen says, another one anew', () => {
    const change = open({ startFrom: 20_000 });
    drive('play');
    expect(source()).toEqual({ uri: remote.hdUrl, startPosition: 20_000 });
    // The spread makes a new record with the same addresses; its identity alone marks another
    // video.
    change({ url: { ...remote }, startFrom: 5000 });
    expect(source()).toEqual({ uri: remote.hdUrl, startPosition: 5000 });
  });

  // The state passes from one video to the next: a paused one gives way to one that plays, while
  // an ended or untouched one leaves its successor waiting.
  test.each([
    ['paused', 'play', () => drive('pause')],
    ['ended', 'end', () => report('onEnd')],
    ['never started', 'idle', () => {}],
  ] as const)('after one that was %s, another is in the state "%s"', (name, state, stop) => {
    const change = open();
    if (name !== 'never started') drive('play');
    stop();
    change({ url: { ...remote } });
    expect(handle.current?.getCurrentState()).toBe(state);
  });

  test('another quality goes on at the same millisecond and is remembered', () => {
    open({ course: { product: { attribute_type: 'course' } } as PlayerContextValue['course'] });
    drive('play');
    report('onProgress', 12);
    drive('pause');
    // The last report said 12, but the video stands at 12.345. The new file must start at 12,345
    // ms, so the exact time is asked of the video and not taken from the reports.
    mockVideo.getTime.mockReturnValue(12.345);
    fireEvent.press(screen.getByLabelText('تنظیمات'));
    fireEvent.press(screen.getByText('480p (SD)'));
    expect(source()).toEqual({ uri: remote.sdUrl, startPosition: 12_345 });
    expect(mockVideo.options.isPlaying).toBe(false);
    expect(storage.getPlayerConfig()).toEqual({ selectedQuality: 0, selectedSpeed: 100 });
  });

  test('a connection that flickers neither moves nor resumes the video', () => {
    open({ startFrom: 5000 });
    drive('play');
    report('onBuffer', false);
    report('onProgress', 30);
    drive('pause');
    const before = source();
    connect(false);
    connect(true);
    // `toBe` asks for the very same record, because a new one, even with equal values, would load
    // the file again.
    expect(source()).toBe(before);
    expect(handle.current?.getCurrentState()).toBe('pause');
  });

  test('a video that ran dry says so and goes on when the connection is back', () => {
    open();
    drive('play');
    report('onProgress', 30);
    connect(false);
    // The order matters: running dry while offline is what makes the player reload once the
    // connection returns. In the test before this one the video had data, and nothing was
    // reloaded.
    report('onBuffer', true);
    expect(screen.getByText('به اینترنت متصل نیستید.')).toBeTruthy();
    connect(true);
    expect(source()).toEqual({ uri: remote.hdUrl, startPosition: 30_000 });
    expect(mockVideo.options.isPlaying).toBe(true);
  });

  test('a video that breaks off is loaded once more before a word is said', () => {
    open();
    drive('play');
    report('onProgress', 30);
    const before = source();
    report('onError');
    expect(source()).toEqual({ uri: remote.hdUrl, startPosition: 30_000 });
    // Equal in value but a new record, which is how the player asks for the same file a second
    // time.
    expect(source()).not.toBe(before);
    expect(screen.queryByText('تلاش دوباره')).toBeNull();
    report('onError');
    expect(screen.getByText('تلاش دوباره')).toBeTruthy();
  });

  test('a video that fails is tried again from its own place, not from that of the one before', () => {
    const change = open();
    drive('play');
    report('onProgress', 17);
    // The 17 seconds belong to the former video. The first error already uses up the silent
    // reload, or the words at once; either way the place must be 5000.
    change({ url: { ...remote }, startFrom: 5000 });
    report('onError');
    fireEvent.press(screen.getByText('تلاش دوباره'));
    expect(source()).toEqual({ uri: remote.hdUrl, startPosition: 5000 });
  });

  test('a downloaded file plays until the viewer chooses the other quality, and goes on offline', () => {
    open({ url: downloaded, course: { product: { attribute_type: 'course' } } as never });
    drive('play');
    // The stored quality asks for 720p, but a file on the phone goes first. Once the viewer has
    // chosen 720p, losing the connection leads back to the file, at the second that was reached.
    expect(source()?.uri).toBe(downloaded.sdUrl);
    fireEvent.press(screen.getByLabelText('تنظیمات'));
    fireEvent.press(screen.getByText('720p (HD)'));
    expect(source()?.uri).toBe(downloaded.hdUrl);
    report('onProgress', 30);
    connect(false);
    expect(source()).toEqual({ uri: downloaded.sdUrl, startPosition: 30_000 });
  });

  // The wait is 20 seconds, counted from the first play or from the moment the data ran out;
  // 19,999 ms are still too few.
  test.each([
    ['that takes long to begin', () => {}],
    [
      'that runs dry for long',
      () => {
        report('onBuffer', false);
        report('onProgress', 30);
        report('onBuffer', true);
      },
    ],
  ])('a film %s says so, and plays on when it arrives', (_, wait) => {
    open();
    drive('play');
    wait();
    const before = source();
    pass(19_999);
    expect(screen.queryByText(SLOW)).toBeNull();
    pass(1);
    expect(screen.getByText(SLOW)).toBeTruthy();
    // Both come in one moment.
    act(() => {
      mockVideo.options.onBuffer(false);
      mockVideo.options.onPlayingChange(true);
    });
    // The late film is the one that was asked for all along, so it must not be loaded anew.
    expect(source()).toBe(before);
    expect(screen.queryByText(SLOW)).toBeNull();
  });

  test('a slow film is asked for anew when its viewer wants that', () => {
    open();
    drive('play');
    pass(20_000);
    const before = source();
    fireEvent.press(screen.getByText('تلاش دوباره'));
    expect(source()).not.toBe(before);
    // Asking anew also starts the 20 seconds over.
    pass(19_999);
    expect(screen.queryByText(SLOW)).toBeNull();
    pass(1);
    expect(screen.getByText(SLOW)).toBeTruthy();
  });
});

describe('at the end', () => {
  function playToEnd() {
    const change = open();
    drive('play');
    report('onEnd');
    return change;
  }
  // Six steps, one more than the countdown needs. Each second has its own `act`, so that the
  // render and effects of one are done before the next begins.
  const countDown = () => {
    for (let second = 0; second < 6; second++) pass(1000);
  };

  test('the next step opens after five seconds', () => {
    playToEnd();
    for (let second = 0; second < 4; second++) pass(1000);
    expect(openNextStep).not.toHaveBeenCalled();
    // Ten seconds have passed in all by now, and the step must still open only once.
    countDown();
    expect(openNextStep).toHaveBeenCalledTimes(1);
  });

  // Each row ends the countdown in its own way and gets the function from `open`, for those that
  // need another render.
  test.each<[string, (change: ReturnType<typeof open>) => void]>([
    ['cancelled', () => fireEvent.press(screen.getByText('انصراف'))],
    ['left for another screen', () => drive('pause')],
    ['passed over for another video', (change) => change({ url: { ...remote } })],
    ['offline', () => connect(false)],
    [
      'the screen is read aloud',
      (change) => {
        // The flag is no state, so `change({})` is there to make the player read it.
        mockListener.isListening = true;
        change({});
      },
    ],
  ])('it does not when %s', (_, stop) => {
    stop(playToEnd());
    countDown();
    expect(openNextStep).not.toHaveBeenCalled();
  });

  test('who listens is told of the next step, and sees no countdown that stands still', () => {
    const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
    mockListener.isListening = true;
    playToEnd();
    // Hidden elements are searched too, as the number might be on the screen but kept from the
    // screen reader.
    expect(screen.queryByText('5', { includeHiddenElements: true })).toBeNull();
    countDown();
    expect(announce.mock.calls).toEqual([['درس بعد\nدرس دوم']]);
  });

  test('another quality offers the next step no second time', () => {
    playToEnd();
    fireEvent.press(screen.getByText('انصراف'));
    // The end is reported a second time, after the offer was turned down.
    report('onEnd');
    expect(screen.queryByText('درس بعد')).toBeNull();
  });

  test('the countdown ends for whoever writes, and starts again after that', () => {
    playToEnd();
    for (let second = 0; second < 3; second++) pass(1000);
    expect(handle.current?.isRunning()).toBe(true);
    drive('pause');
    countDown();
    expect(handle.current?.isRunning()).toBe(false);
    drive('goOn');
    // 3 seconds before the pause and 4 after it are more than 5, yet nothing opens: the count has
    // begun again from the top.
    for (let second = 0; second < 4; second++) pass(1000);
    expect(openNextStep).not.toHaveBeenCalled();
    countDown();
    expect(openNextStep).toHaveBeenCalledTimes(1);
  });

  test('playing again starts from the beginning', () => {
    playToEnd();
    drive('play');
    expect(mockVideo.seek).toHaveBeenLastCalledWith(0);
    expect(screen.queryByText('درس بعد')).toBeNull();
  });
});

// The first press turns the button into a pause button, so the second half of a double press would
// stop the video. After 300 ms it is still ignored; a second later the same button pauses.
test('a double press on the play button starts the video, and does not pause it', () => {
  open();
  fireEvent.press(screen.getByLabelText('پخش'));
  pass(300);
  // The controls show this button twice, in the centre and beside the clock; the first is taken.
  const [pause] = screen.getAllByLabelText('توقف');
  if (!pause) throw new Error('No controls');
  fireEvent.press(pause);
  expect(handle.current?.isPlaying()).toBe(true);
  pass(1000);
  fireEvent.press(pause);
  expect(handle.current?.isPlaying()).toBe(false);
});

test('a covered player waits, also with what somebody starts in it, and then goes on', () => {
  const change = open();
  drive('play');
  change({ isCovered: true });
  expect(mockVideo.options.isPlaying).toBe(false);
  change({});
  expect(mockVideo.options.isPlaying).toBe(true);

  // The countdown waits under a cover as the film does: six seconds there open nothing, and six
  // more after the cover is gone open the step once.
  report('onEnd');
  change({ isCovered: true });
  for (let second = 0; second < 6; second++) pass(1000);
  expect(openNextStep).not.toHaveBeenCalled();
  change({});
  for (let second = 0; second < 6; second++) pass(1000);
  expect(openNextStep).toHaveBeenCalledTimes(1);
});

test('full screen ends when another screen opens', () => {
  const setFullScreen = jest.fn();
  let openAnotherScreen = () => {};
  const navigation = {
    // Keeps the listener, so that the test itself can play the part of the navigator.
    addListener(_: 'blur', listener: () => void) {
      openAnotherScreen = listener;
      return () => {};
    },
  };
  render(
    <NavigationContext value={navigation as never}>
      {page({ fullScreen: true, setFullScreen })}
    </NavigationContext>,
  );
  openAnotherScreen();
  expect(setFullScreen).toHaveBeenCalledWith(false);
});

// The cart's actions are told of playing; unmounting must take that back, since nobody else would.
test('a player that goes while it plays leaves nothing playing', () => {
  open();
  drive('play');
  expect(cartActions.setIsPlaying).toHaveBeenLastCalledWith(true);
  screen.unmount();
  expect(cartActions.setIsPlaying).toHaveBeenLastCalledWith(false);
});

test('a subtitle that comes late for the lesson before is ignored', async () => {
  const replies: ((text: string) => void)[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    // Each reply stays open until the test resolves it, so it can arrive after the subtitle has
    // been taken away.
    const text = new Promise<string>((resolve) => replies.push(resolve));
    return { ok: true, text: () => text } as Response;
  });
  const change = open({ subtitle: 'https://a.ir/1.srt' });
  change({ subtitle: undefined });
  drive('play');
  // The text would be a valid subtitle; only its lateness keeps the button off the screen.
  await act(async () => replies[0]?.('00:01.000 --> 00:02.000\nسلام'));
  expect(screen.queryByLabelText('زیرنویس')).toBeNull();
});

test('a subtitle that the connection kept away comes when that is back', async () => {
  const reply = { ok: true, text: async () => '00:01.000 --> 00:02.000\nسلام' } as Response;
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(reply);
  connect(false);
  open({ subtitle: 'https://a.ir/1.srt' });
  drive('play');
  expect(screen.queryByLabelText('زیرنویس')).toBeNull();
  // The async `act` waits for the fetch and its text, two promises in a row, before the button is
  // looked for.
  await act(async () => connect(true));
  expect(screen.getByLabelText('زیرنویس')).toBeTruthy();
});
