import { AppText, type Theme, useStyledTheme } from 'design-system';
import { useEffect, useRef } from 'react';
import {
  type LayoutRectangle,
  Pressable,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { useLatestCallback } from '#/core/useLatestCallback';
import { RightToLeftScroller } from '#/widgets/strip/RightToLeftScroller';
import type { RightToLeftScrollerHandle } from '#/widgets/strip/RightToLeftScrollerProps';
import type { Segment } from './segment';

/** The tabs of a section, from the right; the chosen one is kept in view. */
export function SegmentTabs({ items, value, onChange }: Segment) {
  const styles = useStyledTheme(createSegmentTabsStyles);
  const { width } = useWindowDimensions();
  const scroller = useRef<RightToLeftScrollerHandle>(null);
  const trackWidth = useRef(0);
  const places = useRef(new Map<string, LayoutRectangle>());

  const showChosen = useLatestCallback((isAnimated: boolean) => {
    const place = places.current.get(value);
    if (!place || !trackWidth.current) return;
    const middle = trackWidth.current - place.x - place.width / 2;
    scroller.current?.scrollTo(Math.max(0, middle - width / 2), isAnimated);
  });
  useEffect(() => showChosen(true), [value, showChosen]);

  return (
    <RightToLeftScroller ref={scroller} contentStyle={styles.content}>
      <View
        role="tablist"
        onLayout={({ nativeEvent }) => {
          trackWidth.current = nativeEvent.layout.width;
          showChosen(false);
        }}
        style={styles.track}
      >
        {items.map(({ key, label }) => {
          const isChosen = key === value;
          return (
            <Pressable
              key={key}
              role="tab"
              aria-selected={isChosen}
              onPress={() => onChange(key)}
              onLayout={({ nativeEvent }) => {
                places.current.set(key, nativeEvent.layout);
                if (isChosen) showChosen(false);
              }}
              style={[styles.tab, isChosen && styles.chosen]}
            >
              <AppText
                variant={isChosen ? 'Body_md' : 'Title_md_demibold'}
                color={isChosen ? 'brand' : 'secondary'}
                numberOfLines={1}
              >
                {label}
              </AppText>
            </Pressable>
          );
        })}
      </View>
    </RightToLeftScroller>
  );
}

const createSegmentTabsStyles = ({ color, radius, shadow, spacing }: Theme) =>
  StyleSheet.create({
    content: { paddingHorizontal: spacing.sds_12, paddingBottom: spacing.sds_12 },
    track: {
      flexDirection: 'row-reverse',
      gap: spacing.sds_4,
      padding: spacing.sds_2,
      borderRadius: radius.rounded4,
      backgroundColor: color.bg.secondary,
    },
    tab: {
      height: 40,
      justifyContent: 'center',
      paddingHorizontal: spacing.sds_12,
      borderRadius: radius.rounded4,
    },
    chosen: { backgroundColor: color.bg.primary, ...shadow['shadow-primary-sm'] },
  });
