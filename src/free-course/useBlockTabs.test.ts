/*
 * Drives useBlockTabs without a real page: a fake scroll view records where it is sent, and fake
 * blocks report the tops that a test gives them. openPage lays the blocks out once and returns the
 * actions of a reader. The tests then press, scroll or lay out anew, and look at the active tab or
 * the last scroll target.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { LayoutChangeEvent, ScrollView, View } from 'react-native';
import { type Block, useBlockTabs } from './useBlockTabs';

const scrollTo = jest.fn();

/** A page whose blocks stand under a head of 300. */
function openPage() {
  const { result } = renderHook(() => useBlockTabs(false));
  result.current.refScroll.current = { scrollTo } as unknown as ScrollView;
  result.current.refContent.current = {} as View;
  const layOut = (tops: Partial<Record<Block, number>>) =>
    act(() => {
      // The hook measures blocks in the order in which they were first registered, so comments
      // must come last in the first layout. A block left out later keeps its old view and is
      // measured at its old top.
      for (const [block, top] of Object.entries(tops)) {
        const measureLayout: View['measureLayout'] = (_, onSuccess) => onSuccess(0, top, 0, 0);
        result.current.blockRef(block as Block)({ measureLayout } as View);
      }
      const event = { nativeEvent: { layout: { y: 300, height: 2000 } } } as LayoutChangeEvent;
      result.current.measureBlocks(event);
    });
  layOut({ moments: 0, related: 600, comments: 1000 });
  return {
    layOut,
    press: (block: Block) => act(() => result.current.handleClick(block)),
    touch: () => act(() => result.current.endJump()),
    scroll: (...places: number[]) =>
      act(() => {
        for (const y of places) result.current.handleScroll(y);
      }),
    active: () => result.current.activeBlock,
  };
}

test('a pressed tab stays active on the way to its block, until a finger stops the page', () => {
  const page = openPage();
  // Comments stand at 300 + 1000 = 1300, so the jump aims at 1250. Places 100 and 300 leave 1150
  // and then 950 to go: the page comes nearer, and the tab stays.
  page.press('comments');
  page.scroll(100, 300);
  expect(page.active()).toBe('comments');

  page.touch();
  // With the jump ended, the edge is 310 + 50 - 1 = 359. Moments at 300 lie above it, so related
  // at 900 is the first block found.
  page.scroll(310);
  expect(page.active()).toBe('related');
});

test('a block that is pushed down while its tab leads there is followed', () => {
  const page = openPage();
  page.press('comments');
  expect(scrollTo).toHaveBeenLastCalledWith({ y: 1250, animated: true });
  page.layOut({ comments: 1400 });
  expect(scrollTo).toHaveBeenLastCalledWith({ y: 1650, animated: true });

  page.touch();
  scrollTo.mockClear();
  page.layOut({ comments: 1500 });
  expect(scrollTo).not.toHaveBeenCalled();
});

test('the active tab follows also when late courses push down what is read', () => {
  const page = openPage();
  page.scroll(950);
  expect(page.active()).toBe('comments');
  // The page stays at 950, with its edge at 999. Related moves from 900 to 1200, past the edge,
  // and becomes active without a scroll.
  page.layOut({ related: 900, comments: 1400 });
  expect(page.active()).toBe('related');
});
