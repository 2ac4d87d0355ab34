import { useImperativeHandle, useRef } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { getFlatListTransform } from '../getFlatListTransform';
import { measureMiddle } from './measureMiddle';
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
  const { width } = useWindowDimensions();
  const scrollView = useRef<ScrollView>(null);
  const content = useRef<View>(null);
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
      // What a key brings the focus to is shown from here: Android takes the strip for one that isn't turned.
      scrollsChildToFocus={false}
      onScroll={({ nativeEvent }) => onOffsetChange?.(nativeEvent.contentOffset.x)}
      style={turned}
    >
      <View
        ref={content}
        onFocus={({ target }) =>
          measureMiddle(content.current, target, (middle) =>
            scrollView.current?.scrollTo({ x: Math.max(0, middle - width / 2) }),
          )
        }
        style={[turned, contentStyle]}
      >
        {children}
      </View>
    </ScrollView>
  );
}
