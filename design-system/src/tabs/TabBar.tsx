/*
 * Lays the tabs out in a scroll view, along a row or a column as `look` says, and marks the one
 * whose id is `activeId`. Presses go from `TabButton` straight to the caller's handlers with the
 * tab's id; which tab is active is the caller's to change.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { TabsLook } from './createTabStyles';
import { TabButton, type TabItem } from './TabButton';

interface TabBarProps {
  /**
   * The ids serve as keys, so they must differ within one bar.
   */
  items: TabItem[];
  activeId: string;
  look: TabsLook;
  scrollable: boolean;
  onTabPress?(id: string): void;
  onTabLongPress?(id: string): void;
  /**
   * Extended with the position, not the id: 'menu' gives 'menu-tab-0' for the first tab.
   */
  testID?: string;
}

export function TabBar({
  items,
  activeId,
  look,
  scrollable,
  onTabPress,
  onTabLongPress,
  testID,
}: TabBarProps) {
  // The half turn for right-to-left applies to a row only; a column keeps its order and stands as
  // it is.
  const isHorizontal = look.orientation === 'horizontal';
  // Turned, a row begins and scrolls from the right; each tab is turned back.
  const turn = isHorizontal && look.isRTL && styles.turned;

  return (
    <ScrollView
      horizontal={isHorizontal}
      scrollEnabled={scrollable}
      style={[styles.bar, { backgroundColor: look.tabsTheme.colors.surface }, turn]}
    >
      {/* A screen reader scrolls only what has no other role. */}
      <View role="tablist" style={isHorizontal && styles.row}>
        {items.map((item, index) => (
          <View key={item.id} style={turn}>
            <TabButton
              item={item}
              isActive={item.id === activeId}
              look={look}
              onPress={onTabPress}
              onLongPress={onTabLongPress}
              testID={testID && `${testID}-tab-${index}`}
            />
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * `turned` is put on both the scroll view and each tab: 180 and 180 degrees make a full turn, so
 * labels stand upright while the order runs from the right.
 */
const styles = StyleSheet.create({
  bar: { flex: 1, alignSelf: 'stretch' },
  row: { flexDirection: 'row' },
  turned: { transform: [{ rotate: '180deg' }] },
});
