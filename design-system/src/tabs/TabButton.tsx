/*
 * Draws one tab with its label, optional icons, badge and indicator, and reports presses with the
 * tab's id. `createTabStyles` derives the styles from the shared look and from whether this tab is
 * active or disabled. `memo` skips the drawing while the props are the same references.
 */
import { memo } from 'react';
import { Pressable, View } from 'react-native';
import Icon, { type IconName } from '../icon/Icon';
import { AppText } from '../text/AppText';
import { createTabStyles, sizeConfigs, type TabsLook } from './createTabStyles';

/**
 * `Id` lets a caller narrow the ids to its own set of strings; plain strings are the default.
 */
export interface TabItem<Id extends string = string> {
  id: Id;
  label: string;
  leftIcon?: IconName;
  rightIcon?: IconName;
  /** A count after the label; 0 shows, too. */
  badge?: string | number;
  /**
   * Blocks the presses of this one tab and is passed to its styles.
   */
  disabled?: boolean;
}

interface TabButtonProps {
  item: TabItem;
  isActive: boolean;
  look: TabsLook;
  onPress?(id: string): void;
  onLongPress?(id: string): void;
  testID?: string;
}

export const TabButton = memo(function TabButton({
  item,
  isActive,
  look,
  onPress,
  onLongPress,
  testID,
}: TabButtonProps) {
  const { id, label, leftIcon, rightIcon, badge, disabled = false } = item;
  const styles = createTabStyles(look, isActive, disabled);
  // Shared by both icons, so that they match in size and colour.
  const icon = { size: sizeConfigs[look.size].iconSize, color: styles.icon.color };

  // `onLongPress` stays undefined when none is given: with a handler set, Pressable would treat a
  // long hold as a long press and not report the press on release. The badge is tested against
  // null, since a plain truth check would lose a count of 0.
  return (
    <Pressable
      testID={testID}
      role="tab"
      aria-label={label}
      aria-selected={isActive}
      disabled={disabled}
      onPress={() => onPress?.(id)}
      onLongPress={onLongPress && (() => onLongPress(id))}
      style={({ pressed }) => [
        styles.container,
        look.variant === 'rect' && styles.rect,
        pressed && styles.pressed,
      ]}
    >
      <View style={styles.content}>
        {leftIcon && <Icon {...icon} name={leftIcon} />}
        <AppText numberOfLines={1} style={styles.label}>
          {label}
        </AppText>
        {rightIcon && <Icon {...icon} name={rightIcon} />}
        {badge != null && (
          <View style={styles.badge}>
            <AppText variant="Headline_xxsm" numberOfLines={1} style={styles.badgeText}>
              {badge}
            </AppText>
          </View>
        )}
      </View>
      {isActive && look.showsIndicator && <View style={styles.indicator} />}
    </Pressable>
  );
});
