import { AppText, type Theme, useStyledTheme } from 'design-system';
import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useLatestCallback } from '#/core/useLatestCallback';
import { RightToLeftScroller } from '#/widgets/strip/RightToLeftScroller';
import type { RightToLeftScrollerHandle } from '#/widgets/strip/RightToLeftScrollerProps';
import type { Segment } from './segment';

const GAP = 4;
/** Between the bar's edge and its first tab. */
const EDGE = 14;

/** The tabs of a section, from the right; the chosen one is kept in view. */
export function SegmentTabs({ items, value, onChange }: Segment) {
  const styles = useStyledTheme(createSegmentTabsStyles);
  const { width } = useWindowDimensions();
  const scroller = useRef<RightToLeftScrollerHandle>(null);
  const tabWidths = useRef(new Map<string, number>());

  const showChosen = useLatestCallback((isAnimated: boolean) => {
    const place = items.findIndex(({ key }) => key === value);
    const tabWidth = tabWidths.current.get(value);
    if (place < 0 || !tabWidth) return;
    const passed = items
      .slice(0, place)
      .reduce((sum, { key }) => sum + (tabWidths.current.get(key) ?? 0) + GAP, 0);
    const middle = EDGE + passed + tabWidth / 2;
    scroller.current?.scrollTo(Math.max(0, middle - width / 2), isAnimated);
  });
  useEffect(() => showChosen(true), [value, showChosen]);

  return (
    <RightToLeftScroller ref={scroller} contentStyle={styles.content}>
      <View role="tablist" style={styles.track}>
        {items.map(({ key, label }) => {
          const isChosen = key === value;
          return (
            <Pressable
              key={key}
              role="tab"
              aria-selected={isChosen}
              onPress={() => onChange(key)}
              onLayout={({ nativeEvent }) => {
                const isNew = !tabWidths.current.has(key);
                tabWidths.current.set(key, nativeEvent.layout.width);
                if (isNew && isChosen) showChosen(false);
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
      gap: GAP,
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
