/*
 * Drives `useReadingTabs` without a rendered scroll view: `openPage` puts a fake one in its ref,
 * lays out three sections and returns handles that call the hook's own callbacks. The fake never
 * moves by itself, so each test reports the places the page passes, then reads the active tab or
 * the calls on the shared `scrollTo` mock.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { NativeScrollEvent, NativeSyntheticEvent, View } from 'react-native';
import { useReadingTabs } from './useReadingTabs';

type Section = 'one' | 'two' | 'three';
const HEIGHT = 600;
const scrollTo = jest.fn();

/** A page whose sections stand under a head of 300. The last is too short to come up to the tabs. */
function openPage(reads: 'last reached' | 'first ahead') {
  const { result } = renderHook(() =>
    useReadingTabs<Section>(['one', 'two', 'three'], { room: 50, reads }),
  );
  // These work on refs, so the first render's functions stay good; `activeKey` is state and is
  // read anew in `active`.
  const { scroll, sectionRef, openSection } = result.current;
  scroll.ref.current = {
    scrollTo,
    getInnerViewRef: () => ({}),
  } as unknown as typeof scroll.ref.current;
  let height = 0;
  const layOut = (tops: Record<Section, number>) =>
    act(() => {
      for (const [section, top] of Object.entries(tops)) {
        const measureLayout: View['measureLayout'] = (_, onSuccess) => onSuccess(0, top, 0, 0);
        sectionRef(section as Section)({ measureLayout } as View);
      }
      // A last top of 1300 makes the page 1600 high, so it scrolls to 1000 at most, short of the
      // 1250 where that tab leads.
      height = tops.three + 300;
      scroll.onContentSizeChange(0, height);
    });
  layOut({ one: 300, two: 900.4, three: 1300 });
  return {
    layOut,
    press: (section: Section) => act(() => openSection(section)),
    touch: () => act(() => scroll.onTouchStart()),
    scroll: (...places: number[]) =>
      act(() => {
        for (const y of places) {
          const nativeEvent = {
            contentOffset: { x: 0, y },
            contentSize: { width: 0, height },
            layoutMeasurement: { width: 0, height: HEIGHT },
          };
          scroll.onScroll({ nativeEvent } as NativeSyntheticEvent<NativeScrollEvent>);
        }
      }),
    active: () => result.current.activeKey,
  };
}

// The tabs lead to 250, 850.4 and 1250. At 830 the second is within the look-ahead of 24; at 980
// the view ends at 1580, within 30 of the page's end.
test.each([
  ['at the top', 0, 'one', 'one'],
  ['shortly before a section', 830, 'two', 'two'],
  ['where its tab leads, on a screen that rounds', 851, 'two', 'two'],
  ['past it', 900, 'two', 'three'],
  ['near the end', 980, 'three', 'three'],
])('the tab %s', (_, y, reached, ahead) => {
  for (const [reads, active] of [
    ['last reached', reached],
    ['first ahead', ahead],
  ] as const) {
    const page = openPage(reads);
    page.scroll(y);
    expect(page.active()).toBe(active);
  }
});

test('a pressed tab stays active on the way and where the page ends, until somebody scrolls', () => {
  const page = openPage('last reached');
  page.press('three');
  // The distance to 1250 shrinks to 250, which holds the press; back at 900 it grows to 350 and
  // ends it.
  page.scroll(100, 700, 1000);
  expect(page.active()).toBe('three');
  page.scroll(900);
  expect(page.active()).toBe('two');

  page.press('three');
  // Without this, the first scroll after a press would count as coming nearer and keep `three`.
  page.touch();
  page.scroll(910);
  expect(page.active()).toBe('two');
});

test('a section that is pushed down is followed while its tab leads there, else the reading is', () => {
  const page = openPage('last reached');
  page.press('two');
  page.scroll(850.4);
  page.layOut({ one: 300, two: 1100, three: 1500 });
  expect(scrollTo).toHaveBeenLastCalledWith({ y: 1050, animated: true });
  page.scroll(1050);

  page.touch();
  scrollTo.mockClear();
  // `two` now leads to 1250, beyond 1050 + 24, so `one` is read.
  page.layOut({ one: 300, two: 1300, three: 1700 });
  expect(scrollTo).not.toHaveBeenCalled();
  expect(page.active()).toBe('one');
});

test('a page that was read to its end is there still when it comes back from under another', () => {
  const page = openPage('last reached');
  page.scroll(980);
  expect(page.active()).toBe('three');
  page.layOut({ one: 300, two: 900, three: 1300 });
  expect(page.active()).toBe('three');
});
