/*
 * Lays out the top line of a sheet: a closing cross if it can be closed, the title, and an
 * optional icon at the other end. The title also takes the props of `useLayerTitle`, which tie it
 * to the layer that it stands in.
 */
import { useLayerTitle } from 'design-system/foundation';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { t } from '#/texts/t';
import { AppText } from '../AppText';
import { Icon, type IconName, type IconType } from '../Icon';
import type { AppTheme } from '../theme/appTheme';
import { useStyledTheme, useTheme } from '../theme/useTheme';

interface BottomSheetHeaderProps {
  title?: string;
  /** Draws the cross that calls it. */
  onClose?: () => void;
  icon?: IconName;
  iconType?: IconType;
  containerStyle?: StyleProp<ViewStyle>;
}

export function BottomSheetHeader({
  title,
  onClose,
  icon,
  iconType,
  containerStyle,
}: BottomSheetHeaderProps) {
  const styles = useStyledTheme(createBottomSheetHeaderStyles);
  const { color, spacing } = useTheme();
  const layerTitle = useLayerTitle();
  // Shared by the cross and the icon, so both ends match in size and colour.
  const iconLook = { size: spacing.sizeSpacing5, color: color.header.icon };

  // The cross is small, so its press area reaches 14 further on each side without taking room from
  // the title. `role` and the look follow the spread of `layerTitle` and win over it.
  return (
    <View style={[styles.container, containerStyle]}>
      {onClose && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('common.close')}
          hitSlop={14}
          onPress={onClose}
        >
          <Icon name="xmark" {...iconLook} />
        </Pressable>
      )}
      <AppText
        {...layerTitle}
        role="heading"
        variant="Button02"
        color="dark"
        textAlign="right"
        style={styles.title}
      >
        {title}
      </AppText>
      {icon && <Icon name={icon} type={iconType} {...iconLook} />}
    </View>
  );
}

/**
 * The title takes the width that is left, which keeps the icon at its end even without a title or
 * a cross.
 */
const createBottomSheetHeaderStyles = ({ spacing }: AppTheme) =>
  StyleSheet.create({
    container: { flexDirection: 'row', alignItems: 'center', height: 50 },
    title: { flex: 1, marginHorizontal: spacing.sizeSpacing1 },
  });
