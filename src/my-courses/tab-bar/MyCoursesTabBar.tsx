/*
 * Shows tabs in a strip that can be scrolled sideways, with a hint at one edge when some are out
 * of sight. The bar and the strip each report their width on layout, and the difference, `hidden`,
 * is how far the strip can be scrolled. That distance decides whether a hint is shown, where its
 * press leads and which side it is on. The active tab belongs to the owner, which gets a press
 * through `onChange` and answers with a new `value`.
 */
import { type Theme, useStyledTheme } from 'design-system';
import { useEffect, useRef, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { RightToLeftScroller } from '#/widgets/strip/RightToLeftScroller';
import type { RightToLeftScrollerHandle } from '#/widgets/strip/RightToLeftScrollerProps';
import { MyCoursesTabItem, type TabItem } from './MyCoursesTabItem';
import { MyCoursesTabOverflowHint } from './MyCoursesTabOverflowHint';

interface MyCoursesTabBarProps<Id extends string> {
  value: Id;
  /**
   * The order counts: the first and the last item are the ones whose choice scrolls the strip.
   */
  items: readonly TabItem<Id>[];
  onChange: (id: Id) => void;
}

/** So many tabs have room on most phones. */
const ROOM = 3;

const widthOf = ({ nativeEvent }: LayoutChangeEvent) => nativeEvent.layout.width;

/** Runs from the right. An arrow at its edge tells that there are more tabs than fit. */
export function MyCoursesTabBar<Id extends string>({
  value,
  items,
  onChange,
}: MyCoursesTabBarProps<Id>) {
  const styles = useStyledTheme(createMyCoursesTabBarStyles);
  const strip = useRef<RightToLeftScrollerHandle>(null);
  const [barWidth, setBarWidth] = useState(0);
  const [stripWidth, setStripWidth] = useState(0);
  const [isAtEnd, setIsAtEnd] = useState(false);
  // A strip of 420 in a bar of 360 hides 60. One of 300 would give -60, which is raised to 0.
  // Before the first layout both widths are 0, so nothing counts as hidden.
  const hidden = Math.max(0, stripWidth - barWidth);

  // Offset 0 shows the first tabs, and `hidden` is the far end.
  const scrollTo = (end: 'first' | 'last') =>
    strip.current?.scrollTo(end === 'first' ? 0 : hidden, true);

  // The active tab may have been chosen elsewhere.
  useEffect(() => {
    // A tab in the middle moves nothing. `hidden` is among the effect's dependencies because the
    // widths are known only after layout: without it, a last tab that is active from the start
    // would be scrolled to with a distance of 0 and stay out of sight.
    if (value === items[0]?.id) scrollTo('first');
    if (value === items.at(-1)?.id) scrollTo('last');
  }, [value, items.length, hidden]);

  // The hint changes sides halfway. With 60 hidden, an offset up to 30 shows the left one, which
  // leads to the last tab, and beyond that the right one leads back to the first.
  return (
    <View onLayout={(event) => setBarWidth(widthOf(event))} style={styles.bar}>
      <RightToLeftScroller ref={strip} onOffsetChange={(offset) => setIsAtEnd(offset > hidden / 2)}>
        <View
          role="tablist"
          onLayout={(event) => setStripWidth(widthOf(event))}
          style={styles.tabs}
        >
          {items.map((item) => (
            <MyCoursesTabItem
              key={item.id}
              item={item}
              isActive={item.id === value}
              onPress={() => onChange(item.id)}
            />
          ))}
        </View>
      </RightToLeftScroller>
      {items.length > ROOM &&
        hidden > 0 &&
        (isAtEnd ? (
          <MyCoursesTabOverflowHint
            side="right"
            label={t('myCourses.tabs.prev')}
            onPress={() => scrollTo('first')}
          />
        ) : (
          <MyCoursesTabOverflowHint
            side="left"
            label={t('myCourses.tabs.next')}
            onPress={() => scrollTo('last')}
          />
        ))}
    </View>
  );
}

/**
 * `row-reverse` puts the first item at the right.
 */
const createMyCoursesTabBarStyles = ({ color }: Theme) =>
  StyleSheet.create({
    bar: { borderBottomWidth: 1, borderColor: color.border.divider },
    tabs: { flexDirection: 'row-reverse' },
  });
