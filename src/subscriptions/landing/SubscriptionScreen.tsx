/*
 * Puts the sections of the landing page into one scrolling column and connects the two buttons
 * that lead to the plans. The layout of the plans section is stored by `useSubscriptionScreen`,
 * and `scrollToPlans` later uses it to move the scroll view held in the ref.
 */
import { type Theme, useStyledTheme } from 'design-system';
import { ScrollView, StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { AppHeader } from '#/widgets/AppHeader';
import { BestProducts } from './BestProducts';
import { SubscriptionBanner } from './SubscriptionBanner';
import { SubscriptionFaq } from './SubscriptionFaq';
import { SubscriptionFeatures } from './SubscriptionFeatures';
import { SubscriptionHeader } from './SubscriptionHeader';
import { SubscriptionPlans } from './SubscriptionPlans';
import { useSubscriptionScreen } from './useSubscriptionScreen';

/** What a subscription gives, and what it costs. */
export function SubscriptionScreen() {
  const { scrollView, handlePlansSectionLayout, scrollToPlans } = useSubscriptionScreen();
  const styles = useStyledTheme(createSubscriptionScreenStyles);
  // `onLayout` reports a position relative to the parent, so the measured `View` has to stay a
  // direct child of the scroll content. At a `y` of 900 the page scrolls to 850.
  return (
    <ScrollView ref={scrollView} contentContainerStyle={styles.content}>
      <AppHeader back textAlign="right" options={{ headerTitle: t('subscription.title') }} />
      <SubscriptionHeader onScrollToPlans={scrollToPlans} />
      <SubscriptionFeatures />
      <View onLayout={handlePlansSectionLayout}>
        <SubscriptionPlans />
      </View>
      <BestProducts />
      <SubscriptionBanner onScrollToPlans={scrollToPlans} />
      <SubscriptionFaq />
    </ScrollView>
  );
}

const createSubscriptionScreenStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    content: { paddingBottom: spacing.sds_40 },
  });
