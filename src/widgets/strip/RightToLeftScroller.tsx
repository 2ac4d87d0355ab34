import { useImperativeHandle, useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { getFlatListTransform } from '../getFlatListTransform';
import type { RightToLeftScrollerProps } from './RightToLeftScrollerProps';

/**
 * Scrolls sideways from the right edge: turned by half a circle, with its content turned back. A mirrored
 * view would be one turned in depth to Android, which draws those slowly.
 */
export function RightToLeftScroller({
  onOffsetChange,
  contentStyle,
  ref,
  children,
}: RightToLeftScrollerProps) {
  const scrollView = useRef<ScrollView>(null);
  const turned = getFlatListTransform(true, true);
  useImperativeHandle(ref, () => ({
    scrollTo: (x, animated) => scrollView.current?.scrollTo({ x, animated }),
  }));

  return (
    <ScrollView
      ref={scrollView}
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => onOffsetChange?.(nativeEvent.contentOffset.x)}
      style={turned}
    >
      <View style={[turned, contentStyle]}>{children}</View>
    </ScrollView>
  );
}
