/*
 * Shows a message in a coloured box with an icon, and gives the box the props that useReadOut
 * returns for the same text.
 */
import { useReadOut } from 'design-system/foundation';
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '#/widgets/older-kit/Icon';
import { NativeAppText } from '#/widgets/older-kit/NativeAppText';
import { useTheme } from '#/widgets/older-kit/theme/useTheme';

interface AppAlertProps {
  /**
   * Picks the background as well as the font colour, so a further type needs an entry in both
   * alert and alert.font of the theme.
   */
  type: 'success' | 'error' | 'info';
  title: string;
  /**
   * Chosen by the caller; it doesn't follow from the type.
   */
  iconName: IconName;
}

export function AppAlert({ type, title, iconName }: AppAlertProps) {
  const { alert } = useTheme().color;
  return (
    <View {...useReadOut(title)} style={[styles.box, { backgroundColor: alert[type] }]}>
      <Icon name={iconName} type="solid" size={14.5} color={alert.font[type]} />
      <NativeAppText color={alert.font[type]} style={styles.title}>
        {title}
      </NativeAppText>
    </View>
  );
}

/**
 * The title takes the width left beside the icon, so a long message wraps within the box.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row-reverse',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderRadius: 8,
  },
  title: { flex: 1 },
});
