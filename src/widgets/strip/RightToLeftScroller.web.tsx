/*
 * Offers the browser the same handle and offsets as the native scroller. The outer box runs `rtl`,
 * so it starts at its right edge, and the inner one turns the content back to `ltr`. In an `rtl`
 * box `scrollLeft` falls below zero, hence the flipped signs: offset 300 is `left: -300`.
 */
import { type CSSProperties, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { RightToLeftScrollerProps } from './RightToLeftScrollerProps';

/** The browser scrolls from the right by itself; a wheel would move a mirrored view the wrong way. */
export function RightToLeftScroller({
  onOffsetChange,
  contentStyle,
  ref,
  children,
}: RightToLeftScrollerProps) {
  const scroller = useRef<HTMLDivElement>(null);
  useImperativeHandle(ref, () => ({
    scrollTo: (offset, isAnimated) =>
      scroller.current?.scrollTo({ left: -offset, behavior: isAnimated ? 'smooth' : 'instant' }),
  }));

  return (
    <div
      ref={scroller}
      dir="rtl"
      onScroll={({ currentTarget }) => onOffsetChange?.(-currentTarget.scrollLeft)}
      style={scrollerStyle}
    >
      <div dir="ltr" style={contentBoxStyle}>
        <View style={contentStyle}>{children}</View>
      </div>
    </div>
  );
}

const scrollerStyle: CSSProperties = {
  display: 'flex',
  overflowX: 'auto',
  overflowY: 'hidden',
  scrollbarWidth: 'none',
};
/**
 * Keeps the content from being squeezed to the scroller's width, which would leave less to scroll.
 */
const contentBoxStyle: CSSProperties = { flexShrink: 0 };
