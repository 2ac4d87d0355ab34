/*
 * Draws a bar 56 high that runs from right to left: the way back or the caller's own component,
 * then the title, then a second component of the caller's. The row is reversed, so what comes
 * first in the JSX stands at the right. The title takes the width that the two ends leave, on one
 * line.
 */
import { IconButton, type Theme, useStyledTheme } from 'design-system';
import { TitleText } from 'design-system/foundation';
import type { ReactNode } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { t } from '#/texts/t';

interface AppHeaderProps {
  /** Puts the back button at the right end. */
  back?: boolean;
  /** Takes the place of going back one screen. */
  onBackPress?: () => void;
  options?: { headerTitle?: string };
  /**
   * Also decides about the right end: only a centred title keeps an empty slot there when nothing
   * fills it.
   */
  textAlign?: TextStyle['textAlign'];
  /**
   * Isn't called while `back` is set. Giving null or undefined counts as having no component,
   * because of the `??`.
   */
  rightComponent?: () => ReactNode;
  /**
   * Without it an empty slot of 40 stays at the left, so a centred title with nothing at either
   * end is in the middle of the bar.
   */
  leftComponent?: () => ReactNode;
  topBorder?: boolean;
}

/** The standard header of a screen. */
export function AppHeader({
  back = false,
  onBackPress,
  options,
  textAlign = 'center',
  rightComponent,
  leftComponent,
  topBorder = false,
}: AppHeaderProps) {
  const navigation = useAppNavigation();
  const styles = useStyledTheme(createHeaderStyles);

  return (
    <View style={[styles.header, topBorder && styles.topBorder]}>
      {back ? (
        <IconButton
          icon="ArrowRight"
          accessibilityLabel={t('common.back')}
          onPress={onBackPress ?? navigation.leave}
        />
      ) : (
        (rightComponent?.() ?? (textAlign === 'center' && <View style={styles.emptySlot} />))
      )}
      <TitleText variant="Title_lg" numberOfLines={1} textAlign={textAlign} style={styles.title}>
        {options?.headerTitle}
      </TitleText>
      <View style={leftComponent ? styles.leftSlot : styles.emptySlot}>{leftComponent?.()}</View>
    </View>
  );
}

const createHeaderStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    header: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      height: 56,
      paddingHorizontal: spacing.sds_16,
      borderBottomWidth: 1,
      borderColor: color.border.default,
      backgroundColor: color.bg.primary,
    },
    topBorder: { borderTopWidth: 1 },
    leftSlot: { minWidth: 60 },
    emptySlot: { width: 40, height: 40 },
    title: { flex: 1 },
  });
