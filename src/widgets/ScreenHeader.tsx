import { Icon, type TextVariant, type Theme, useStyledTheme } from 'design-system';
import { TitleText } from 'design-system/foundation';
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { t } from '#/texts/t';

interface ScreenHeaderProps {
  title?: string;
  onBackPress?: () => void;
  titleVariant?: TextVariant;
  /** Stands at the left end. */
  rightElement?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The header row that a screen draws at the top of its own content; arrow and title go back together. */
export function ScreenHeader({
  title,
  onBackPress,
  titleVariant = 'Title_lg',
  rightElement,
  style,
}: ScreenHeaderProps) {
  const styles = useStyledTheme(createScreenHeaderStyles);
  return (
    <View style={[styles.header, style]}>
      {/* For a screen reader they are two: a button that leads back, and what the page is called. */}
      <Pressable
        accessible={false}
        tabIndex={-1}
        hitSlop={8}
        onPress={onBackPress}
        style={styles.back}
      >
        <Pressable role="button" aria-label={t('common.back')} hitSlop={8} onPress={onBackPress}>
          <Icon name="ArrowRight" size={20} color="secondary" />
        </Pressable>
        <TitleText variant={titleVariant} numberOfLines={1} style={styles.title}>
          {title}
        </TitleText>
      </Pressable>
      {rightElement}
    </View>
  );
}

const createScreenHeaderStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    header: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing.sds_8,
      paddingHorizontal: spacing.sds_16,
      paddingVertical: spacing.sds_12,
      borderBottomWidth: 1,
      borderColor: color.border.divider,
    },
    back: {
      flex: 1,
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_8,
    },
    title: { flexShrink: 1 },
  });
