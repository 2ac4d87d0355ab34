/*
 * Drives usePageVideo without a screen, a navigator or a real player. Focus effects run as
 * ordinary effects, the back button is a variable that the test can call, and the player is a pair
 * of spies. openPage renders the hook and returns ways to change its props, while fake timers let
 * a test stop between choosing a lesson and its start. The fakes share module variables with the
 * tests, and the clean-ups and spies are cleared before each test.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useEffect as mockUseEffect } from 'react';
import { aCourse } from '#/catalogue/course/aCourse';
import type { Course } from '#/core/records/Course';
import type { PreviewStep } from '#/core/records/PreviewCollection';
import type { Product } from '#/core/records/Product';
import type { PlayerHandle } from '#/player/PlayerContext';
import { usePageVideo } from './usePageVideo';

/**
 * The names begin with `mock` because jest lifts jest.mock above the other code and lets its
 * factories refer to outside variables only under such names.
 */
const mockCleanUps = new Set<() => void>();
jest.mock('@react-navigation/native', () => ({
  // Like the real hook, this one cleans up and runs again when it gets a new callback, so the hook
  // under test has to keep its callbacks stable.
  useFocusEffect: (effect: () => (() => void) | undefined) =>
    mockUseEffect(() => {
      const cleanUp = effect();
      if (!cleanUp) return;
      // Kept aside so that a test can run them while the hook stays mounted, as happens when a
      // screen loses focus.
      mockCleanUps.add(cleanUp);
      return () => {
        mockCleanUps.delete(cleanUp);
        cleanUp();
      };
    }, [effect]),
}));
/**
 * Doesn't take the clean-ups out of the set, so unmounting runs them a second time. They must bear
 * that.
 */
function leaveScreen() {
  for (const cleanUp of mockCleanUps) cleanUp();
}

/**
 * Holds the handler while the hook has the back button and undefined once it gives it up, so a
 * test can press the button and also see who owns it.
 */
let mockPressBack: (() => void) | undefined;
jest.mock('design-system/foundation', () => ({
  takeOverBackButton(onPress: () => void) {
    mockPressBack = onPress;
    return () => {
      mockPressBack = undefined;
    };
  },
}));

/**
 * The ids 1 and 2 sit at the indexes 0 and 1, so mixing up id and index would show.
 */
const lessons: PreviewStep[] = [1, 2].map((id) => ({
  id,
  type: 'lesson',
  online_link: `hd${id}`,
  online_link_480: `sd${id}`,
  subtitle: `subtitle${id}`,
}));
const [first, second] = lessons as [PreviewStep, PreviewStep];
const cover_video = { '480': 'teaser-sd', '720': 'teaser-hd' };
const teaser = { sdUrl: 'teaser-sd', hdUrl: 'teaser-hd' };

const player = { play: jest.fn(), pause: jest.fn() };

function openPage(product: Partial<Product> = { cover_video }) {
  const { result, rerender } = renderHook(
    ({ course, isCovered }: { course: Course; isCovered: boolean }) =>
      usePageVideo(course, isCovered),
    { initialProps: { course: aCourse(product), isCovered: false } },
  );
  // No Player is rendered to fill the ref, so it is set by hand.
  result.current.playerRef.current = player as Partial<PlayerHandle> as PlayerHandle;
  return {
    page: result,
    // aCourse builds a new object, which the hook takes for a changed record even if its content
    // is equal.
    change: (course: Course) => rerender({ course, isCovered: false }),
    cover: () => rerender({ course: aCourse(product), isCovered: true }),
  };
}

beforeEach(() => {
  mockCleanUps.clear();
  jest.useFakeTimers();
  jest.clearAllMocks();
});

test('a lesson plays once its panel is open, and the next one takes its place', () => {
  const { page } = openPage();
  expect(page.current.url).toEqual(teaser);

  act(() => page.current.playPreview(second, lessons));
  expect(page.current).toMatchObject({
    url: { sdUrl: 'sd2', hdUrl: 'hd2' },
    subtitle: 'subtitle2',
    panel: { isOpen: true, activeIndex: 1 },
  });
  // One millisecond short of the opening delay. The switch then has to drop the waiting timer and
  // start its own of 200 ms, or play would be called twice.
  jest.advanceTimersByTime(349);
  expect(player.play).not.toHaveBeenCalled();
  act(() => page.current.switchPreview(first, 0));
  jest.advanceTimersByTime(1000);
  expect(player.play).toHaveBeenCalledTimes(1);
  expect(page.current).toMatchObject({ url: { hdUrl: 'hd1' }, panel: { activeIndex: 0 } });
});

test.each([
  ['the panel is closed', (page: ReturnType<typeof usePageVideo>) => page.closePanel()],
  ['another screen covers the page', () => leaveScreen()],
])('nothing starts to play after %s', (_, leave) => {
  const { page } = openPage();
  act(() => page.current.playPreview(first, lessons));
  act(() => leave(page.current));
  // Well past the 350 ms, so a timer that was not cleared would have fired.
  jest.advanceTimersByTime(1000);
  expect(player.play).not.toHaveBeenCalled();
  expect(player.pause).toHaveBeenCalled();
});

test.each([
  ['a screen that covers it', () => act(leaveScreen)],
  ['what covers the page itself', (cover: () => void) => cover()],
])('the back button closes the panel, and is left to %s', (_, coverPage) => {
  const { page, cover } = openPage();
  act(() => page.current.playPreview(first, lessons));
  act(() => mockPressBack?.());
  expect(page.current.panel.isOpen).toBe(false);

  // The back button has just closed the panel, so it is opened again before the page is covered.
  act(() => page.current.playPreview(first, lessons));
  coverPage(cover);
  // Covering the page gives the button up but leaves the panel open.
  expect(mockPressBack).toBeUndefined();
  expect(page.current.panel.isOpen).toBe(true);
});

test('a changed course brings its teaser back, without starting a playing one again', () => {
  const { page, change } = openPage();
  const { url } = page.current;
  change(aCourse({ cover_video }, { is_favorite: true }));
  // toBe compares identity: a teaser with the same addresses must keep the very object the player
  // already has.
  expect(page.current.url).toBe(url);

  act(() => page.current.playPreview(first, lessons));
  change(aCourse({ cover_video }));
  expect(page.current.url).toEqual({ sdUrl: 'sd1', hdUrl: 'hd1' });
  // Closing only pauses the lesson. The teaser returns with the next changed record, under a new
  // playerKey.
  act(() => page.current.closePanel());
  const { playerKey } = page.current;
  change(aCourse({ cover_video }, { is_favorite: true }));
  expect(page.current.url).toEqual(teaser);
  // The player of the paused lesson would start the teaser by itself.
  expect(page.current.playerKey).not.toBe(playerKey);
});

test.each([
  ['without a teaser', {}],
  ['that is not published', { cover_video, status: 'unpublished' }],
])('a course %s has nothing to play at first', (_, product) => {
  expect(openPage(product).page.current.url).toBeNull();
});
