/*
 * Draws a one-line subscription bar that is a single button from edge to edge. Like the promo card
 * it decides for itself whether to appear, and it leaves the action to its parent through onPress.
 * The framed label at its end is plain text inside the same button, with no press handler of its
 * own.
 */
import { AppText, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useIsSubscriptionOffered } from '#/core/auth/useIsSubscriptionOffered';
import { t } from '#/texts/t';
import { Icon } from '#/widgets/older-kit/Icon';
import { DiamondPicture } from '#/widgets/pictures/DiamondPicture';
import { useFootBar } from '#/widgets/useFootBar';

/** Lies over the bottom edge of Home. */
export function SubscriptionHomeStickyBar({ onPress }: { onPress: () => void }) {
  const isOffered = useIsSubscriptionOffered();
  const styles = useStyledTheme(createSubscriptionHomeStickyBarStyles);
  // Called even when the bar stays hidden, because hooks may not follow the early return. Its
  // result is spread first below, so a prop set by name here wins over one of the same name in it.
  const footBar = useFootBar();
  if (!isOffered) return null;
  return (
    <TouchableOpacity
      {...footBar}
      activeOpacity={0.75}
      accessibilityRole="button"
      onPress={onPress}
      style={styles.bar}
    >
      <DiamondPicture size={36} />
      <AppText
        variant="Title_xsm"
        color="alwaysWhite"
        numberOfLines={1}
        allowFontScaling={false}
        style={styles.title}
      >
        {t('subscription.stickyCardTitle')}
      </AppText>
      <View style={styles.label}>
        <AppText variant="Title_xsm" color="alwaysWhite" allowFontScaling={false}>
          {t('subscription.stickyClickHere')}
        </AppText>
        <Icon name="chevron-left" size={12} color="white" />
      </View>
    </TouchableOpacity>
  );
}

/**
 * The bar is out of the flow and 52 high whatever the system's text size, which is why its texts
 * switch font scaling off. The title takes the width that the diamond and the label leave, and is
 * cut to one line when that is too little.
 */
const createSubscriptionHomeStickyBarStyles = ({ border, palette, radius, spacing }: Theme) =>
  StyleSheet.create({
    bar: {
      position: 'absolute',
      bottom: 0,
      left: 0,
      right: 0,
      height: 52,
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_4,
      paddingHorizontal: spacing.sds_12,
      backgroundColor: palette.brand_900,
    },
    title: { flex: 1 },
    label: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_4,
      paddingHorizontal: spacing.sds_8,
      paddingVertical: spacing.sds_2,
      borderWidth: border.border_size_1,
      borderColor: palette.white,
      borderRadius: radius.full,
    },
  });
