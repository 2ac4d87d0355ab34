import { useImperativeHandle, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { RightToLeftScrollerProps } from './RightToLeftScrollerProps';

/** Scrolls sideways from the right edge: mirrored, with its content turned back. */
export function RightToLeftScroller({
  onOffsetChange,
  contentStyle,
  ref,
  children,
}: RightToLeftScrollerProps) {
  const scrollView = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => ({
    scrollTo: (x, animated) => scrollView.current?.scrollTo({ x, animated }),
  }));

  return (
    <ScrollView
      ref={scrollView}
      horizontal
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => onOffsetChange?.(nativeEvent.contentOffset.x)}
      style={styles.mirrored}
    >
      <View style={[styles.mirrored, contentStyle]}>{children}</View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ mirrored: { transform: [{ scaleX: -1 }] } });
