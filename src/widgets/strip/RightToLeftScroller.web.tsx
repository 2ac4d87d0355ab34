import { useImperativeHandle, useRef } from 'react';
import { ScrollView, type ScrollViewProps, View, type ViewProps } from 'react-native';
import type { RightToLeftScrollerProps } from './RightToLeftScrollerProps';

// The browser scrolls from the right by itself; a wheel would move a mirrored view the wrong way.
const fromRight = { dir: 'rtl' } as ScrollViewProps;
const fromLeft = { dir: 'ltr' } as ViewProps;

export function RightToLeftScroller({
  onOffsetChange,
  style,
  contentStyle,
  ref,
  children,
}: RightToLeftScrollerProps) {
  const scrollView = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => ({
    scrollTo: (offset, animated) => scrollView.current?.scrollTo({ x: -offset, animated }),
  }));

  return (
    <ScrollView
      {...fromRight}
      ref={scrollView}
      horizontal
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => onOffsetChange?.(-nativeEvent.contentOffset.x)}
      style={style}
    >
      <View {...fromLeft} style={contentStyle}>
        {children}
      </View>
    </ScrollView>
  );
}
