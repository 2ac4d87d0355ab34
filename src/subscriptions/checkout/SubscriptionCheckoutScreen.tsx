/*
 * Draws the checkout of one plan from what useSubscriptionCheckout returns for the planId in the
 * route. The hook holds the data and the actions; the screen picks one of four views and spreads
 * slices of the result into the sections. The coupon state goes to the discount section, which
 * edits it, and its accepted coupon to the summary, which prices it, so both follow the same
 * value.
 */
import { AppText, useStyledTheme } from 'design-system';
import { ScrollView } from 'react-native';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { SubscriptionDetailsSheet } from '#/plans/activation/SubscriptionDetailsSheet';
import { asLink } from '#/platform/asLink';
import { t } from '#/texts/t';
import { AwaitedContent } from '#/widgets/AwaitedContent';
import { PageSpinner } from '#/widgets/PageSpinner';
import { createCheckoutStyles } from './createCheckoutStyles';
import { SubscriptionDiscountSection } from './SubscriptionDiscountSection';
import { SubscriptionPaymentSection } from './SubscriptionPaymentSection';
import { SubscriptionPlanSummary } from './SubscriptionPlanSummary';
import { useSubscriptionCheckout } from './useSubscriptionCheckout';

export function SubscriptionCheckoutScreen({ route }: ScreenProps<'SubscriptionCheckout'>) {
  const checkout = useSubscriptionCheckout(route.params.planId);
  const { selectedPlan, request, coupon } = checkout;
  const styles = useStyledTheme(createCheckoutStyles);

  // Comes before the failure check, so a subscriber gets the sheet with the present plan even when
  // the list of plans couldn't be loaded.
  if (checkout.isSubscriber) return <SubscriptionDetailsSheet {...checkout.subscriptionDetails} />;
  if (request.failure) return <AwaitedContent {...request} />;
  // selectedPlan is undefined while the plans are on their way, and also while nobody is signed
  // in, as no plans are asked for then. Past this line the sections can count on a plan.
  if (!selectedPlan) return <PageSpinner size={28} />;
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      <SubscriptionPlanSummary plan={selectedPlan} appliedCoupon={coupon.appliedCoupon} />
      <SubscriptionDiscountSection {...coupon} />
      <SubscriptionPaymentSection
        {...checkout.method}
        paying={checkout.paying}
        onPaymentPress={checkout.handlePaymentPress}
      />
      <AppText
        {...asLink()}
        variant="Body_sm"
        color="secondary"
        textAlign="center"
        onPress={checkout.openPrivacyPolicy}
      >
        {t('subscription.paymentAgreement1')}
        <AppText variant="Body_sm" color="brand" style={styles.terms}>
          {t('subscription.paymentAgreement2')}
        </AppText>
        {t('subscription.paymentAgreement3')}
      </AppText>
    </ScrollView>
  );
}
