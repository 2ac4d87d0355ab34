import { useRef, useState } from 'react';
import type { LayoutChangeEvent, ScrollView, View } from 'react-native';

/** The blocks of the page that have a tab, in their order. */
const BLOCKS = ['moments', 'files', 'related', 'comments'] as const;
export type Block = (typeof BLOCKS)[number];

/** Where a block stands once its tab was pressed: just below the tabs. */
const SCROLL_OFFSET = 50;

/** Tabs over the page: a press leads to a block, and the active tab follows the reading. */
export function useBlockTabs(hasFiles: boolean) {
  const blocks = BLOCKS.filter((block) => hasFiles || block !== 'files');
  const [activeBlock, setActiveBlock] = useState<Block>('moments');
  const refScroll = useRef<ScrollView>(null);
  const refContent = useRef<View>(null);
  const views = useRef(new Map<Block, View | null>());
  const tops = useRef(new Map<Block, number>());
  const scrollY = useRef(0);
  /** Where a pressed tab leads, and how near the page has come to it. */
  const jump = useRef<{ block: Block; target: number; distance: number }>(undefined);

  function noteTop(block: Block, top: number) {
    const hasMoved = tops.current.get(block) !== top;
    tops.current.set(block, top);
    // What came late above it has pushed it down.
    if (hasMoved && jump.current?.block === block) jumpTo(block, top);
    // The last one to be measured.
    if (block === 'comments' && !jump.current) followReading();
  }

  function followReading() {
    if (tops.current.size === 0) return;
    // Screens round the places that they scroll to.
    const edge = scrollY.current + SCROLL_OFFSET - 1;
    setActiveBlock(blocks.find((block) => (tops.current.get(block) ?? 0) >= edge) ?? 'comments');
  }

  function jumpTo(block: Block, top: number) {
    const target = top - SCROLL_OFFSET;
    jump.current = { block, target, distance: Number.POSITIVE_INFINITY };
    refScroll.current?.scrollTo({ y: target, animated: true });
  }

  return {
    blocks,
    activeBlock,
    refScroll,
    refContent,
    blockRef: (block: Block) => (view: View | null) => {
      views.current.set(block, view);
    },
    /** Anew whenever the blocks together change their height, as when a text unfolds. */
    measureBlocks({ nativeEvent: { layout } }: LayoutChangeEvent) {
      const content = refContent.current;
      // In browsers a covered page has no size.
      if (!content || layout.height === 0) return;
      for (const [block, view] of views.current) {
        view?.measureLayout(content, (_, y) => noteTop(block, layout.y + y));
      }
    },
    /** A finger on the page takes the lead from the pressed tab. */
    endJump() {
      jump.current = undefined;
    },
    handleScroll(y: number) {
      scrollY.current = y;
      if (jump.current) {
        // The pressed tab stays active on the way there, also where the page ends before.
        const distance = Math.abs(y - jump.current.target);
        if (distance <= jump.current.distance) {
          jump.current.distance = distance;
          return;
        }
        jump.current = undefined;
      }
      followReading();
    },
    handleClick(block: Block) {
      setActiveBlock(block);
      const top = tops.current.get(block);
      if (top !== undefined) jumpTo(block, top);
    },
  };
}
