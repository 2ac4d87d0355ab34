import {
  type ReactNode,
  type Ref,
  startTransition,
  useEffect,
  useEffectEvent,
  useState,
} from 'react';
import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { RightToLeftScroller } from './RightToLeftScroller';
import type { RightToLeftScrollerHandle } from './RightToLeftScrollerProps';
import { stripPlaces } from './stripPlaces';

interface StripProps<Item> {
  items: readonly Item[];
  /** The room that each item takes along the strip: all are equal, so nothing is measured. */
  itemWidth: number;
  height: number;
  renderItem: (item: Item) => ReactNode;
  /** Called when less than a third of a screen is left, and when that is so still with more items. */
  onEndReached?: () => void;
  /** Stands after the last item. */
  footer?: ReactNode;
  /** Moves the strip. */
  ref?: Ref<RightToLeftScrollerHandle>;
  style?: StyleProp<ViewStyle>;
}

/** Items drawn beyond each edge of the screen. */
const MARGIN = 2;
const NEAR_END = 0.3;
/** In which the page comes to stand. */
const REST_TIME = 1500;

/**
 * A row of equal items that scrolls from the right edge. It draws only those near the screen: one that
 * leaves at one end is drawn anew, with another item, at the other. What keeps a state in it needs a key.
 */
export function Strip<Item>({
  items,
  itemWidth,
  height,
  renderItem,
  onEndReached,
  footer,
  ref,
  style,
}: StripProps<Item>) {
  const { width } = useWindowDimensions();
  /** How many items have left the screen at the right. */
  const [passed, setPassed] = useState(0);
  /** Most strips are scrolled past: only one that moves itself draws beyond the edges. */
  const [isMoved, setIsMoved] = useState(false);
  /** The item that a swipe brings first waits until the page is at rest, or a finger on the strip. */
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => startTransition(() => setIsReady(true)), REST_TIME);
    return () => clearTimeout(timer);
  }, []);

  // Drawn between frames: the margin gives it the time.
  const showFrom = (offset: number) => {
    const nowPassed = Math.max(0, Math.floor(offset / itemWidth));
    if (isMoved && nowPassed === passed) return;
    startTransition(() => {
      setIsMoved(true);
      setPassed(nowPassed);
    });
  };

  const inView = Math.ceil(width / itemWidth);
  const slotCount = inView + 1 + 2 * MARGIN;
  const first = Math.max(0, passed - MARGIN);
  // Slot by slot, so that the views keep their order.
  const drawnCount = isMoved ? slotCount : inView + Number(isReady);
  const slots = Array.from({ length: drawnCount }, (_, slot) => {
    const index = slot + slotCount * Math.ceil((first - slot) / slotCount);
    return { slot, index, item: items[index] };
  });

  const isNearEnd = (items.length - passed - 1) * itemWidth <= (1 + NEAR_END) * width;
  const tellEnd = useEffectEvent(() => onEndReached?.());
  const isAwaited = onEndReached !== undefined;
  useEffect(() => {
    if (isNearEnd && isAwaited) tellEnd();
  }, [isNearEnd, isAwaited, items.length]);

  return (
    <RightToLeftScroller
      ref={ref}
      itemsInPlace
      onOffsetChange={showFrom}
      contentStyle={[styles.content, style]}
    >
      {footer}
      <View
        onTouchStart={() => setIsReady(true)}
        style={[{ width: items.length * itemWidth, height }, stripPlaces.box]}
      >
        {slots.map(
          ({ slot, index, item }) =>
            item && (
              <View key={slot} style={[styles.item, stripPlaces.itemAt(index * itemWidth)]}>
                {renderItem(item)}
              </View>
            ),
        )}
      </View>
    </RightToLeftScroller>
  );
}

const styles = StyleSheet.create({
  content: { flexDirection: 'row' },
  item: { position: 'absolute' },
});
