/*
 * Draws one pressable row of the profile menu with an icon and a title. While it is pressed, an
 * ordinary row is lit and gets a bar along its edge.
 */
import { AppText, Icon, type IconName, type Theme, useStyledTheme } from 'design-system';
import { Pressable, StyleSheet, View } from 'react-native';

interface ProfileMenuItemProps {
  title: string;
  icon: IconName;
  /**
   * Such a row keeps the danger colour whether pressed or not, and is never lit.
   */
  isDanger?: boolean;
  onPress: () => void;
}

export function ProfileMenuItem({ title, icon, isDanger = false, onPress }: ProfileMenuItemProps) {
  const styles = useStyledTheme(createProfileMenuItemStyles);
  return (
    <Pressable role="button" onPress={onPress}>
      {({ pressed }) => {
        const isLit = pressed && !isDanger;
        // Undefined leaves the title in the text's own colour, while the icon falls back to
        // 'secondary'. An ordinary row turns 'brand' in both when pressed.
        const color = isDanger ? 'danger' : isLit ? 'brand' : undefined;
        return (
          <View style={[styles.row, isLit && styles.lit]}>
            <Icon name={icon} size={24} color={color ?? 'secondary'} />
            <AppText variant="Body_lg" color={color} numberOfLines={1} style={styles.title}>
              {title}
            </AppText>
            {isLit && <View style={styles.bar} />}
          </View>
        );
      }}
    </Pressable>
  );
}

/**
 * The bar is positioned absolutely, so that its coming and going doesn't move the icon or the
 * title.
 */
const createProfileMenuItemStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_12,
      height: spacing.sds_48,
      paddingHorizontal: spacing.sds_16,
    },
    lit: {
      backgroundColor: color.bg.brandLight,
      borderTopLeftRadius: radius.rounded8,
      borderBottomLeftRadius: radius.rounded8,
    },
    title: { flex: 1 },
    bar: {
      position: 'absolute',
      top: 0,
      right: 0,
      bottom: 0,
      width: 3,
      backgroundColor: color.border.brand,
    },
  });
