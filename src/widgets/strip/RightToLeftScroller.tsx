import { useImperativeHandle, useRef } from 'react';
import { type FocusEvent, ScrollView, useWindowDimensions, View } from 'react-native';
import { getFlatListTransform } from '../getFlatListTransform';
import { measureMiddle } from './measureMiddle';
import type { RightToLeftScrollerProps } from './RightToLeftScrollerProps';

/**
 * Scrolls sideways from the right edge: turned by half a circle, with its content turned back. A mirrored
 * view would be one turned in depth to Android, which draws those slowly.
 */
export function RightToLeftScroller({
  onOffsetChange,
  itemsInPlace = false,
  contentStyle,
  ref,
  children,
}: RightToLeftScrollerProps) {
  const { width } = useWindowDimensions();
  const scrollView = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const turned = getFlatListTransform(true, true);
  useImperativeHandle(ref, () => ({
    scrollTo: (x, animated) => scrollView.current?.scrollTo({ x, animated }),
  }));

  const showFocused = ({ target }: FocusEvent) =>
    measureMiddle(content.current, target, (middle) =>
      scrollView.current?.scrollTo({ x: Math.max(0, middle - width / 2) }),
    );

  return (
    <ScrollView
      ref={scrollView}
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      // Android takes the strip for one that isn't turned, and would run to its other end.
      scrollsChildToFocus={itemsInPlace}
      onScroll={({ nativeEvent }) => onOffsetChange?.(nativeEvent.contentOffset.x)}
      style={turned}
    >
      <View
        ref={content}
        onFocus={itemsInPlace ? undefined : showFocused}
        style={[turned, contentStyle]}
      >
        {children}
      </View>
    </ScrollView>
  );
}
