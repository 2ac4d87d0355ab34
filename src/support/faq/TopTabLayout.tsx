/*
 * Lays pages side by side in a horizontal scroller and keeps the row of tabs above in step with
 * it. Control runs both ways: a press goes through choose and open, which mark the tab and scroll
 * to its page, while a swipe comes back through noteScroll, which marks the page it has reached.
 * The ref chosen keeps the two from fighting, as an animated scroll reports the pages it passes.
 * Nothing can scroll until onLayout has measured the room, because each page takes its size from
 * there.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { AppText } from '#/widgets/older-kit/AppText';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme } from '#/widgets/older-kit/theme/useTheme';
import { RightToLeftScroller } from '#/widgets/strip/RightToLeftScroller';

interface TopTab {
  key: string;
  name: string;
  component: ReactNode;
}

interface TopTabLayoutProps {
  screens: readonly TopTab[];
  /** A key; the first tab when none has it. */
  initialRouteName?: string;
  /**
   * Turns off only the finger's scrolling; a press on a tab still moves the pages.
   */
  swipeEnabled?: boolean;
  hideTabBar?: boolean;
}

/**
 * The bar's bottom border takes 1 of this height, so the tabs inside are 42.4 high.
 */
const BAR_HEIGHT = 43.4;

/** Pages side by side under their names, the first at the right. Other screens bring back the initial one. */
export function TopTabLayout({
  screens,
  initialRouteName,
  swipeEnabled = true,
  hideTabBar = false,
}: TopTabLayoutProps) {
  const styles = useStyledTheme(createTopTabLayoutStyles);
  // For an unknown or absent key findIndex gives -1, which Math.max lifts to 0.
  const initial = Math.max(
    0,
    screens.findIndex(({ key }) => key === initialRouteName),
  );
  const [current, setCurrent] = useState(initial);
  const [size, setSize] = useState({ width: 0, height: 0 });
  // Null until the room has a width, hence the optional call in open, which then only marks the
  // tab.
  const pages = useRef<ScrollView>(null);
  /** The page that a press leads to, until it is reached or a finger holds the pages. */
  const chosen = useRef<number | null>(null);

  /** A scroll view counts from the left. */
  const offsetOf = (index: number) => (screens.length - 1 - index) * size.width;
  const open = (index: number, animated: boolean) => {
    setCurrent(index);
    pages.current?.scrollTo({ x: offsetOf(index), animated });
  };
  // The goal is noted before the scroll starts, so that its very first events are already judged
  // against it. A ref serves here because noteScroll must see the new value at once, without
  // waiting for a render.
  const choose = (index: number) => {
    if (index === current) return;
    chosen.current = index;
    open(index, true);
  };
  // Turns an offset back into a page, the reverse of offsetOf. With three pages 400 wide, 800
  // gives place 0 and 0 gives place 2, while 600 gives 0.5 and is ignored as lying between two
  // pages. The tolerance of 0.01 is about 4 at that width, enough for offsets that stop slightly
  // off.
  const noteScroll = (x: number) => {
    const place = screens.length - 1 - x / size.width;
    const index = Math.round(place);
    // Neither of two pages is the current one between them, nor any on the way to a chosen one.
    if (Math.abs(place - index) > 0.01 || index !== (chosen.current ?? index)) return;
    // The goal is reached, so from here on any page that comes to rest may become the current one.
    chosen.current = null;
    setCurrent(index);
  };
  // Runs after the commit, when a scroller remounted for a new width is already in the ref. A
  // changed width therefore also leads back to the initial tab. The screens are compared by
  // identity: a new array with the same tabs counts as other screens, so a caller that wants the
  // place kept must pass the same array.
  useEffect(() => open(initial, false), [initial, screens, size.width]);

  return (
    <View style={styles.layout}>
      {!hideTabBar && (
        <View role="tablist" style={styles.bar}>
          <RightToLeftScroller contentStyle={styles.tabs}>
            {screens.map(({ key, name }, index) => {
              const isCurrent = index === current;
              return (
                <Pressable
                  key={key}
                  role="tab"
                  aria-selected={isCurrent}
                  onPress={() => choose(index)}
                  style={styles.tab}
                >
                  <AppText
                    variant={isCurrent ? 'Caption04' : 'Caption01'}
                    forcePersianNumbers
                    style={isCurrent ? styles.currentTitle : styles.title}
                  >
                    {name}
                  </AppText>
                  {isCurrent && <View style={styles.mark} />}
                </Pressable>
              );
            })}
          </RightToLeftScroller>
        </View>
      )}
      <View
        testID="room"
        onLayout={({ nativeEvent: { layout } }) =>
          setSize({ width: layout.width, height: layout.height })
        }
        style={styles.layout}
      >
        {/* Comes with its pages: a phone scrolls before it lays out what is added, and no further than
            it reaches by then. */}
        {size.width > 0 && (
          <ScrollView
            key={size.width}
            ref={pages}
            testID="pages"
            horizontal
            pagingEnabled
            scrollEnabled={swipeEnabled}
            showsHorizontalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            scrollEventThrottle={16}
            onScroll={({ nativeEvent }) => noteScroll(nativeEvent.contentOffset.x)}
            onTouchStart={() => {
              // A finger can stop the animation short of its goal. If the goal stayed, every other
              // page would be refused as the current one.
              chosen.current = null;
            }}
            contentContainerStyle={styles.pages}
          >
            {screens.map(({ key, component }) => (
              <View key={key} style={size}>
                {component}
              </View>
            ))}
          </ScrollView>
        )}
      </View>
    </View>
  );
}

/**
 * Tabs and pages both run in row-reverse, and offsetOf and noteScroll count on that order.
 * Changing the direction of the pages means changing both sums.
 */
const createTopTabLayoutStyles = ({ color }: AppTheme) =>
  StyleSheet.create({
    layout: { flex: 1 },
    bar: {
      height: BAR_HEIGHT,
      borderBottomWidth: 1,
      borderColor: color.questions.border,
      backgroundColor: color.background,
    },
    tabs: { flexDirection: 'row-reverse' },
    tab: {
      justifyContent: 'center',
      height: BAR_HEIGHT - 1,
      marginHorizontal: 10,
      paddingHorizontal: 8,
    },
    title: { color: color.questions.title },
    currentTitle: { color: color.questions.selectedTitle },
    mark: {
      position: 'absolute',
      bottom: 0,
      left: 0,
      right: 0,
      height: 2,
      borderTopLeftRadius: 2,
      borderTopRightRadius: 2,
      backgroundColor: color.questions.selectedTitle,
    },
    pages: { flexDirection: 'row-reverse' },
  });
