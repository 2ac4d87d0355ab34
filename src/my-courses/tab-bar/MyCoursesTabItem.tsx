/*
 * Draws a single tab from a `TabItem` and leaves the choice to its parent: `isActive` comes in, a
 * press goes out through `onPress`, and no state is kept here. The active tab turns its icon and
 * label to the brand colour and gets a thin line along its bottom edge.
 */
import { AppText, Icon, type IconName, type Theme, useStyledTheme } from 'design-system';
import { Pressable, StyleSheet, View } from 'react-native';

/**
 * `Id` can be narrowed to a union of literals, so that a list of tabs admits just the known ids.
 */
export interface TabItem<Id extends string = string> {
  id: Id;
  label: string;
  icon: IconName;
}

interface MyCoursesTabItemProps {
  item: TabItem;
  isActive: boolean;
  onPress: () => void;
}

export function MyCoursesTabItem({ item, isActive, onPress }: MyCoursesTabItemProps) {
  const styles = useStyledTheme(createMyCoursesTabItemStyles);
  return (
    <Pressable
      role="tab"
      aria-selected={isActive}
      onPress={onPress}
      style={({ pressed }) => [styles.tab, pressed && styles.pressed]}
    >
      <Icon name={item.icon} size={16} color={isActive ? 'brand' : 'secondary'} />
      <AppText variant="Title_sm" color={isActive ? 'brand' : 'primary'} numberOfLines={1}>
        {item.label}
      </AppText>
      {isActive && <View style={styles.indicator} />}
    </Pressable>
  );
}

/**
 * The indicator is positioned absolutely, so it takes no room in the row and the tab keeps its
 * size when it becomes active.
 */
const createMyCoursesTabItemStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    tab: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_6,
      paddingHorizontal: spacing.sds_12,
      paddingVertical: spacing.sds_12,
    },
    pressed: { opacity: 0.7 },
    indicator: {
      position: 'absolute',
      bottom: 0,
      left: 0,
      right: 0,
      height: 2,
      backgroundColor: color.text.brand,
    },
  });
