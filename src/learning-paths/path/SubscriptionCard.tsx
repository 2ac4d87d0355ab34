/*
 * Shows a gradient card with the number of products and a button that leads to the Subscription
 * screen, or nothing where no subscription is offered. The offer, the count and the navigation all
 * come from hooks, so the card takes no props.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useFormattedProductCount } from '#/cart/productCount';
import { useIsSubscriptionOffered } from '#/core/auth/useIsSubscriptionOffered';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { t } from '#/texts/t';
import { Icon } from '#/widgets/older-kit/Icon';
import { NativeAppText } from '#/widgets/older-kit/NativeAppText';
import { DiamondPicture } from '#/widgets/pictures/DiamondPicture';
import { ShinePressableGradient } from '#/widgets/ShinePressableGradient';

/**
 * Fixed rather than themed because the gradients beneath it are fixed as well: a text colour that
 * followed the theme would change while its light background stayed.
 */
const INK = '#061D43';

/** Offers all courses at once, among those of a path. */
export function SubscriptionCard() {
  const isOffered = useIsSubscriptionOffered();
  const count = useFormattedProductCount();
  const navigation = useAppNavigation();
  // Stands after all the hooks on purpose. React needs the same hooks in the same order on each
  // render, and an earlier return would change their number once the offer appears or goes.
  if (!isOffered) return null;
  // The colours run from the top right (x 1, y 0) to the bottom left (x 0, y 1), in line with the
  // reversed rows.
  return (
    <LinearGradient
      colors={['#EDE9FE', '#F0F9FF', '#E0EDFF']}
      start={{ x: 1, y: 0 }}
      end={{ x: 0, y: 1 }}
      style={styles.card}
    >
      <View style={styles.row}>
        <DiamondPicture size={30} />
        <View style={styles.texts}>
          <NativeAppText variant="Caption04" color={INK}>
            {t('subscription.cardTitle')}
          </NativeAppText>
          <NativeAppText variant="Caption01" color={INK} forcePersianNumbers>
            {t('subscription.cardDescription', { n: count })}
          </NativeAppText>
        </View>
      </View>
      <ShinePressableGradient
        colors={['#FECEF0', '#E8C7F1', '#CAC1F8', '#B5C9FF', '#9BD0FF']}
        borderRadius={8}
        onPress={() => navigation.navigate('Subscription')}
        contentStyle={styles.button}
      >
        <NativeAppText color={INK}>{t('subscription.cardButtonText')}</NativeAppText>
        <Icon name="chevron-left" size={14} color={INK} />
      </ShinePressableGradient>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, marginHorizontal: 16, padding: 12, borderRadius: 12 },
  row: { flexDirection: 'row-reverse', alignItems: 'center', gap: 8 },
  texts: { flex: 1, gap: 4 },
  button: { gap: 8, height: 40 },
});
