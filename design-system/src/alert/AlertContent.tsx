/*
 * Draws the box of an alert: a title with the icon of its variant, an optional description, and,
 * at normal size, a close button and an optional action. Title and description are also joined
 * into one text for `useReadOut`, whose result is spread on the box. Colours are settled once in
 * the style sheet, and the icon and the close button take theirs back out of it.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppButton } from '../button/AppButton';
import Icon from '../icon/Icon';
import { CloseButton } from '../icon-button/CloseButton';
import { AppText } from '../text/AppText';
import { type Theme, useStyledTheme } from '../theme/theme';
import {
  type AlertVariant,
  BUTTON_VARIANTS,
  getVariantColors,
  variantIconMap,
} from './alertVariants';
import { useReadOut } from './useReadOut';

export interface AlertContentProps {
  title?: string;
  description?: string;
  variant?: AlertVariant;
  /** A small alert has no buttons. */
  size?: 'normal' | 'small';
  /**
   * Shows only at normal size and together with `onButtonPress`; a label alone brings no button.
   */
  buttonLabel?: string;
  onButtonPress?: () => void;
  /**
   * Called by the close button, which a normal alert shows even without this handler and a small
   * one never shows.
   */
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function AlertContent({
  title,
  description,
  variant = 'info',
  size = 'normal',
  buttonLabel = 'دکمه',
  onButtonPress,
  onClose,
  style,
}: AlertContentProps) {
  const isSmall = size === 'small';
  const styles = useStyledTheme((theme) => createAlertStyles(theme, variant, isSmall));
  // `filter(Boolean)` drops a missing part, so a title alone is read without an empty line after
  // it. With neither part the text is '', which counts as nothing to read.
  const readOut = useReadOut([title, description].filter(Boolean).join('\n'));

  return (
    <View {...readOut} style={[styles.box, style]}>
      {!isSmall && (
        <View style={styles.actions}>
          <CloseButton
            size={16}
            color={styles.glyph.color}
            hitSlop={8}
            onPress={onClose}
            style={styles.close}
          />
          {onButtonPress && (
            <AppButton
              title={buttonLabel}
              size="sm"
              appearance="outline"
              variant={BUTTON_VARIANTS[variant]}
              onPress={onButtonPress}
              style={styles.action}
            />
          )}
        </View>
      )}
      <View style={styles.content}>
        <View style={styles.header}>
          <AppText variant="Title_md_demibold" style={styles.title}>
            {title}
          </AppText>
          <Icon
            name={variantIconMap[variant]}
            size={20}
            color={styles.glyph.color}
            style={styles.glyph}
          />
        </View>
        {!!description && (
          <AppText variant="Body_sm" style={styles.description}>
            {description}
          </AppText>
        )}
      </View>
    </View>
  );
}

/**
 * `glyph.color` is used twice, by the icon and by the close button, so a change here reaches both.
 * `content` takes the width that the buttons leave and sets its rows against the far end.
 * `flexShrink` on the title lets a long one wrap instead of pushing the icon out of the box.
 */
function createAlertStyles(theme: Theme, variant: AlertVariant, isSmall: boolean) {
  const { spacing, radius } = theme;
  const colors = getVariantColors(theme, variant);

  return StyleSheet.create({
    box: {
      flexDirection: 'row',
      alignItems: 'flex-start',
      paddingHorizontal: spacing.sds_16,
      paddingVertical: isSmall ? spacing.sds_12 : spacing.sds_16,
      backgroundColor: colors.box,
      borderRadius: radius.rounded8,
    },
    actions: { flexDirection: 'row', alignItems: 'center', gap: spacing.sds_8 },
    close: { padding: spacing.sds_4 },
    action: { marginRight: spacing.sds_8 },
    content: { flex: 1, alignItems: 'flex-end', gap: spacing.sds_4 },
    header: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.sds_8 },
    title: { flexShrink: 1, color: colors.title },
    glyph: { marginTop: spacing.sds_2, color: colors.glyph },
    description: { color: colors.description },
  });
}
