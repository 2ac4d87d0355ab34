/*
 * Draws the promo card for a subscription: a gradient with two tilted diamonds, a title, a
 * description and a button. It asks useIsSubscriptionOffered itself and renders nothing when there
 * is no offer, so a parent can place it without a check of its own. Where the button leads is left
 * to the parent through onActivatePress.
 */
import { AppText, type Theme, useStyledTheme, useTheme } from 'design-system';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useIsSubscriptionOffered } from '#/core/auth/useIsSubscriptionOffered';
import { t } from '#/texts/t';
import { Icon } from '#/widgets/older-kit/Icon';
import { DiamondPicture } from '#/widgets/pictures/DiamondPicture';
import { ShinePressableGradient } from '#/widgets/ShinePressableGradient';

export function SubscriptionHomePromo({ onActivatePress }: { onActivatePress: () => void }) {
  const isOffered = useIsSubscriptionOffered();
  const { name, palette } = useTheme();
  const styles = useStyledTheme(createSubscriptionHomePromoStyles);
  // Has to stay below the hooks: the answer can change between renders, and React needs the same
  // hooks to run in each of them.
  if (!isOffered) return null;
  // The light theme has its own pair of colours; a theme of any other name gets the dark brand
  // pair. The diamonds come before the texts, so the texts are painted over them where they meet.
  return (
    <LinearGradient
      colors={
        name === 'light' ? [palette.blue_50, '#CFE0FB'] : [palette.brand_1000, palette.brand_1100]
      }
      style={styles.card}
    >
      <View style={styles.upperDiamond}>
        <DiamondPicture size={36} />
      </View>
      <View style={styles.lowerDiamond}>
        <DiamondPicture size={88} />
      </View>
      <AppText variant="Headline_sm">{t('subscription.stickyCardTitle')}</AppText>
      <AppText variant="Body_sm" color="secondary" style={styles.description}>
        {t('subscription.homePromoDescription')}
      </AppText>
      <ShinePressableGradient
        accessibilityLabel={t('subscription.bannerCta')}
        colors={[palette.blue_500, palette.brand_700]}
        end={{ x: 0, y: 0 }}
        onPress={onActivatePress}
        style={styles.button}
        contentStyle={styles.buttonContent}
      >
        <AppText variant="Button_md" color="alwaysWhite">
          {t('subscription.bannerCta')}
        </AppText>
        <Icon name="chevron-left" size={16} color="white" />
      </ShinePressableGradient>
    </LinearGradient>
  );
}

/**
 * The diamonds are positioned absolutely and take no room in the column. Before rotation, the
 * upper one, 36 high with top -20, keeps 16 inside the card, and the lower one, 88 high with
 * bottom -16, keeps 72.
 */
const createSubscriptionHomePromoStyles = ({ radius, spacing }: Theme) =>
  StyleSheet.create({
    card: {
      marginTop: spacing.sds_32,
      marginBottom: spacing.sds_16,
      marginHorizontal: spacing.sds_12,
      padding: spacing.sds_16,
      alignItems: 'flex-end',
      borderRadius: radius.rounded16,
    },
    upperDiamond: { position: 'absolute', top: -20, right: -4, transform: [{ rotate: '18deg' }] },
    lowerDiamond: { position: 'absolute', bottom: -16, left: 0, transform: [{ rotate: '-12deg' }] },
    description: { lineHeight: 24 },
    button: { minWidth: 160, marginTop: spacing.sds_16 },
    buttonContent: { gap: spacing.sds_8, height: 44, paddingHorizontal: spacing.sds_16 },
  });
