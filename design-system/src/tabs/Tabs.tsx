/*
 * Puts a tab bar between two optional accessories and gathers the size, variant, direction and
 * merged theme into one `look` that the bar and its tabs share. The active tab is controlled from
 * outside: a press calls `onChange`, and the mark moves when the caller passes the new `value`.
 */
import { memo, type ReactNode } from 'react';
import { I18nManager, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTheme } from '../theme/theme';
import type { TabsLook } from './createTabStyles';
import { TabBar } from './TabBar';
import type { TabItem } from './TabButton';
import { mergeTabsTheme, type TabsThemeChanges } from './tabsTheme';

export interface TabsProps<Id extends string> {
  /**
   * The id of the active tab; if no item has it, none is marked.
   */
  value: Id;
  /** Called with every pressed tab, the active one included. */
  onChange: (id: Id) => void;
  onTabLongPress?: (id: Id) => void;
  items: TabItem<Id>[];
  orientation?: TabsLook['orientation'];
  size?: TabsLook['size'];
  variant?: TabsLook['variant'];
  /**
   * Left out, a row scrolls and a column doesn't.
   */
  scrollable?: boolean;
  /** The line at the active tab; the scroll bar is the platform's. */
  showsScrollIndicator?: boolean;
  /** Reports no presses; the tabs look as usual. */
  disabled?: boolean;
  /**
   * Follows the device's direction when left out. It turns the bar and also swaps the sides of the
   * accessories, but in a row only.
   */
  rtl?: boolean;
  leadingAccessory?: ReactNode;
  trailingAccessory?: ReactNode;
  theme?: TabsThemeChanges;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * `memo` loses the type parameter, so the cast at the end restores it: `onChange` then receives
 * the caller's own ids instead of plain strings.
 */
export const Tabs = memo(function Tabs<Id extends string>({
  value,
  onChange,
  onTabLongPress,
  items,
  orientation = 'horizontal',
  size = 'md',
  variant = 'fit',
  scrollable,
  showsScrollIndicator = true,
  disabled = false,
  rtl = I18nManager.isRTL,
  leadingAccessory,
  trailingAccessory,
  theme,
  testID,
  style,
}: TabsProps<Id>) {
  const kitTheme = useTheme();
  const isVertical = orientation === 'vertical';
  // Built anew on each render, so the tabs are drawn again whenever this component is. The badge
  // height passes through `growWithText`, to keep pace with the system's text size.
  const look = {
    size,
    variant,
    orientation,
    isRTL: rtl,
    showsIndicator: showsScrollIndicator,
    tabsTheme: mergeTabsTheme(kitTheme, theme),
    badgeHeight: kitTheme.growWithText(18),
  };

  // When `disabled`, the bar gets no handlers at all, which silences the presses without giving
  // the tabs their disabled look.
  return (
    <View
      // The bar starts afresh, its scroll position included, when it is turned.
      key={orientation}
      style={[styles.box, isVertical ? styles.column : rtl && styles.rowReverse, style]}
    >
      {leadingAccessory}
      <TabBar
        items={items}
        activeId={value}
        look={look}
        scrollable={scrollable ?? !isVertical}
        onTabPress={disabled ? undefined : onChange}
        onTabLongPress={disabled ? undefined : onTabLongPress}
        testID={testID}
      />
      {trailingAccessory}
    </View>
  );
}) as <Id extends string>(props: TabsProps<Id>) => ReactNode;

/**
 * A column overrides the row of `box`, as the later style wins; the caller's `style` comes last
 * and may override both.
 */
const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  rowReverse: { flexDirection: 'row-reverse' },
  column: { flexDirection: 'column' },
});
