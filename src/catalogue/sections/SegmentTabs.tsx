import { AppText, type Theme, useStyledTheme } from 'design-system';
import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { RightToLeftScroller } from '#/widgets/strip/RightToLeftScroller';
import type { RightToLeftScrollerHandle } from '#/widgets/strip/RightToLeftScrollerProps';
import type { Segment } from './segment';

const GAP = 4;
/** Between the bar's edge and its track. */
const EDGE = 12;

/** The tabs of a section, from the right; the chosen one is kept in view. */
export function SegmentTabs({ items, value, onChange }: Segment) {
  const styles = useStyledTheme(createSegmentTabsStyles);
  const { width } = useWindowDimensions();
  const scroller = useRef<RightToLeftScrollerHandle>(null);
  const track = useRef<View>(null);
  const chosenTab = useRef<View>(null);
  const isNew = useRef(true);

  // Measured when one is chosen: most bars are scrolled past, and their first tab is in view.
  useEffect(() => {
    const isAnimated = !isNew.current;
    isNew.current = false;
    if (!isAnimated && value === items[0]?.key) return;
    track.current?.measure((_x, _y, trackWidth) => {
      if (!track.current) return;
      chosenTab.current?.measureLayout(track.current, (x, _y, tabWidth) => {
        const middle = EDGE + trackWidth - x - tabWidth / 2;
        scroller.current?.scrollTo(Math.max(0, middle - width / 2), isAnimated);
      });
    });
  }, [value]);

  return (
    <RightToLeftScroller ref={scroller} contentStyle={styles.content}>
      <View ref={track} role="tablist" style={styles.track}>
        {items.map(({ key, label }) => {
          const isChosen = key === value;
          return (
            <Pressable
              key={key}
              ref={isChosen ? chosenTab : undefined}
              role="tab"
              aria-selected={isChosen}
              onPress={() => onChange(key)}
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
