import { AppText, type Theme, useStyledTheme } from 'design-system';
import { Pressable, StyleSheet, View } from 'react-native';
import { RightToLeftScroller } from '#/widgets/strip/RightToLeftScroller';
import { useChosenInView } from '#/widgets/strip/useChosenInView';
import type { Segment } from './segment';

const GAP = 4;
/** Between the bar's edge and its track. */
const EDGE = 12;

/** The tabs of a section, from the right; the chosen one is kept in view. */
export function SegmentTabs({ items, value, onChange }: Segment) {
  const styles = useStyledTheme(createSegmentTabsStyles);
  const { scroller, track, chosen } = useChosenInView(value, { first: items[0]?.key, edge: EDGE });
  return (
    <RightToLeftScroller ref={scroller} contentStyle={styles.content}>
      <View ref={track} role="tablist" style={styles.track}>
        {items.map(({ key, label }) => {
          const isChosen = key === value;
          return (
            <Pressable
              key={key}
              ref={isChosen ? chosen : undefined}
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
