/*
 * Tries a collapsible tab view under a bar that stays in place. The tab view passes its scroll
 * position to the page header, which fades as the position grows, while the bar is laid over the
 * top of the same box. The tabs hold 120, 300 and 1 rows, so both long and very short content can
 * be scrolled.
 */
import { AppButton, AppText, commonStyles, type Theme, useStyledTheme } from 'design-system';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { AppCollapsibleTabView } from '#/widgets/AppCollapsibleTabView';

/**
 * Used twice, as the fixed header height told to the tab view and as the real height of the bar.
 * The two must agree, or the space kept free would not match the bar.
 */
const BAR_HEIGHT = 56;

/**
 * The elements are made once at load, which works because Body is a hoisted function. Its styles
 * are read later, when it renders.
 */
const TABS = [
  { key: 'about', title: 'درباره آموزش', component: <Body name="درس" rows={120} /> },
  { key: 'comments', title: 'نظرات کاربران', component: <Body name="نظر" rows={300} /> },
  { key: 'short', title: 'فایل‌ها', component: <Body name="فایل" rows={1} /> },
];

export function AppTabViewSection() {
  const styles = useStyledTheme(createTabViewStyles);
  // The box takes 80 % of the window height, for example 640 of 800, and follows a change of
  // window size.
  const { height } = useWindowDimensions();
  return (
    <View style={{ height: height * 0.8 }}>
      <AppCollapsibleTabView
        tabs={TABS}
        fixedHeaderHeight={BAR_HEIGHT}
        renderHeader={(scrollY) => <PageHeader scrollY={scrollY} />}
      />
      <View style={styles.bar}>
        <AppText variant="Title_lg">نوار ثابت صفحه</AppText>
      </View>
    </View>
  );
}

function PageHeader({ scrollY }: { scrollY: SharedValue<number> }) {
  const styles = useStyledTheme(createTabViewStyles);
  // The count in the title shows whether presses still reach a button that lies beneath the fixed
  // bar.
  const [presses, setPresses] = useState(0);
  // Opacity falls evenly with scrolling: 1 at 0, 0.5 at 200 and 0 at 400. At 320, the height of
  // the header, it is still 0.2.
  const fading = useAnimatedStyle(() => ({ opacity: 1 - scrollY.value / 400 }));

  return (
    <Animated.View style={[styles.header, fading]}>
      <AppText variant="Headline_md">آموزش جامع برنامه‌نویسی</AppText>
      <AppButton title={`زیر نوار ثابت ${presses}`} onPress={() => setPresses(presses + 1)} />
    </Animated.View>
  );
}

/**
 * Returns a bare array, so each row needs a key. The index will do, since the rows of a tab are
 * never reordered.
 */
function Body({ name, rows }: { name: string; rows: number }) {
  const styles = useStyledTheme(createTabViewStyles);
  return Array.from({ length: rows }, (_, index) => (
    <View key={index} style={styles.row}>
      <AppText variant="Title_md_demibold">{`${name} ${index + 1}`}</AppText>
      <AppText color="secondary">
        این متن نمونه نشان می‌دهد که صفحه با محتوای بلند هم روان می‌ماند و جای خواندن گم نمی‌شود.
      </AppText>
    </View>
  ));
}

const createTabViewStyles = ({ color, spacing, radius }: Theme) =>
  StyleSheet.create({
    header: {
      height: 320,
      padding: spacing.sds_16,
      justifyContent: 'space-between',
      backgroundColor: color.bg.brandLight,
    },
    bar: {
      ...commonStyles.row,
      position: 'absolute',
      top: 0,
      left: 0,
      right: 0,
      height: BAR_HEIGHT,
      padding: spacing.sds_12,
      justifyContent: 'center',
      backgroundColor: color.bg.primary,
    },
    row: {
      margin: spacing.sds_8,
      padding: spacing.sds_12,
      borderWidth: 1,
      borderRadius: radius.rounded12,
      borderColor: color.border.card,
    },
  });
