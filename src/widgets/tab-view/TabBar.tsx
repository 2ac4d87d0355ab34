/*
 * Draws the tabs in a sideways scroller and reports which one is pressed; the owner decides which
 * is active. `useChosenInView` supplies refs for the scroller, the row and the active tab, and
 * measures the last within the row whenever `activeKey` changes, to scroll it to the middle.
 */
import { AppText, type Theme, useStyledTheme } from 'design-system';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { RightToLeftScroller } from '../strip/RightToLeftScroller';
import { useChosenInView } from '../strip/useChosenInView';

interface TabBarProps {
  tabs: { key: string; title: string }[];
  activeKey?: string;
  /**
   * With `opensOnTouch` one tap can call this twice, on touch and again on press, so it must bear
   * a repeated key.
   */
  onSwitch: (key: string) => void;
  /** A tab opens as soon as it is touched; else a finger may also scroll the bar. */
  opensOnTouch?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Runs from the right, and brings the active tab into its middle. */
export function TabBar({
  tabs,
  activeKey = '',
  onSwitch,
  opensOnTouch = false,
  style,
}: TabBarProps) {
  const styles = useStyledTheme(createTabBarStyles);
  // The first tab is in view anyway, so nothing is measured if the bar starts on it. Starting on
  // another one jumps there without animation; later changes glide.
  const { scroller, track, chosen } = useChosenInView(activeKey, { first: tabs[0]?.key });

  return (
    <View style={[styles.bar, style]}>
      <RightToLeftScroller ref={scroller}>
        <View ref={track} role="tablist" style={styles.tabs}>
          {tabs.map(({ key, title }) => {
            // Only the active tab carries the `chosen` ref. React moves the ref before it runs
            // effects, so the measuring already finds the new tab.
            const isActive = key === activeKey;
            return (
              <Pressable
                key={key}
                ref={isActive ? chosen : undefined}
                role="tab"
                aria-selected={isActive}
                hitSlop={8}
                onTouchStart={opensOnTouch ? () => onSwitch(key) : undefined}
                // For all who don't touch: a mouse, a keyboard, a screen reader.
                onPress={() => onSwitch(key)}
                style={styles.tab}
              >
                <AppText variant="Title_sm" color={isActive ? 'brand' : 'primary'}>
                  {title}
                </AppText>
                {isActive && <View style={styles.activeMark} />}
              </Pressable>
            );
          })}
        </View>
      </RightToLeftScroller>
    </View>
  );
}

/**
 * `row-reverse` puts the first tab at the right edge, where the scroller's offset is 0. The active
 * mark is positioned absolutely, so it takes no room and the tabs don't shift when it moves.
 */
const createTabBarStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    bar: {
      paddingTop: spacing.sds_6,
      borderBottomWidth: 1,
      borderColor: color.border.default,
      backgroundColor: color.bg.primary,
    },
    tabs: { flexDirection: 'row-reverse', paddingHorizontal: spacing.sds_8 },
    tab: { padding: spacing.sds_12 },
    activeMark: {
      position: 'absolute',
      bottom: 0,
      left: 0,
      right: 0,
      height: 2,
      borderTopLeftRadius: radius.rounded4,
      borderTopRightRadius: radius.rounded4,
      backgroundColor: color.bg.brand,
    },
  });
