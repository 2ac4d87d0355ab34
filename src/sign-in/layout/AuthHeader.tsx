/*
 * Lays out the top row of a sign-in screen from whichever parts are given. The row is reversed, so
 * the back arrow comes first from the right, then the icon, the title and the left component. That
 * is also why going back is drawn as an arrow to the right.
 */
import { Icon, type IconName } from 'design-system';
import { TitleText } from 'design-system/foundation';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { t } from '#/texts/t';

interface AuthHeaderProps {
  title?: string;
  titleIcon?: IconName;
  /** Without it there is no arrow. */
  onBackPress?: () => void;
  leftComponent?: ReactNode;
}

export function AuthHeader({ title, titleIcon, onBackPress, leftComponent }: AuthHeaderProps) {
  return (
    <View style={styles.row}>
      {onBackPress && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={t('common.back')}
          hitSlop={10}
          onPress={onBackPress}
        >
          <Icon name="ArrowRight" size={18} color="tertiary" />
        </TouchableOpacity>
      )}
      {titleIcon && <Icon name={titleIcon} size={24} color="secondary" />}
      {title && (
        <TitleText variant="Headline_md" style={styles.title}>
          {title}
        </TitleText>
      )}
      {leftComponent}
    </View>
  );
}

/**
 * The title takes the free width, which pushes the left component to the far edge; without a title
 * it stands next to the parts before it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row-reverse', alignItems: 'center', gap: 8 },
  title: { flex: 1 },
});
