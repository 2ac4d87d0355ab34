/*
 * Shows the plans as a row of buttons, with the card of the chosen plan below.
 * `useSubscriptionPlans` holds the choice: a press hands it an id, and the new `selectedPlan`
 * comes back to mark the button, fill the card and feed the activation. The card and the sheets
 * share one `activation`, so a press in the card acts on the same state that the sheets are given.
 */
import { AppText, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { PlanActivationSheets } from '#/plans/activation/PlanActivationSheets';
import { t } from '#/texts/t';
import { AwaitedContent } from '#/widgets/AwaitedContent';
import { AppButton } from '#/widgets/older-kit/AppButton';
import { PageSpinner } from '#/widgets/PageSpinner';
import { column } from './column';
import { PlanCard } from './PlanCard';
import { useSubscriptionPlans } from './useSubscriptionPlans';

/** Where a plan is chosen, once there is one. */
export function SubscriptionPlans() {
  const { plans, selectedPlan, request, handleSelectedPlanChange, activation } =
    useSubscriptionPlans();
  const styles = useStyledTheme(createSubscriptionPlansStyles);

  // No plan is chosen while the list is empty, be it still loading, failed or without plans.
  // `request` goes to `AwaitedContent` to tell these apart, and everything below can rely on a
  // plan.
  if (!selectedPlan) {
    // The fixed height of 320 keeps room for the section while its content is awaited.
    const loader = <PageSpinner size={32} style={[styles.section, styles.loading]} />;
    return <AwaitedContent {...request} loader={loader} style={styles.section} />;
  }
  return (
    <View style={styles.section}>
      <View style={styles.content}>
        <View>
          <AppText role="heading" variant="Headline_md">
            {t('subscription.chooseSubscription')}
          </AppText>
          <AppText variant="Body_sm" color="secondary">
            {t('subscription.chooseBest')}
          </AppText>
        </View>
        <View style={styles.choice}>
          {plans.map(({ id, title }) => {
            // Compared by id, which is also what a press passes on, so exactly the pressed plan is
            // marked as long as ids are unique.
            const isSelected = id === selectedPlan.id;
            return (
              <AppButton
                key={id}
                title={title}
                size="large"
                selected={isSelected}
                variant={isSelected ? 'fill' : 'outline'}
                onPress={() => handleSelectedPlanChange(id)}
                style={[styles.plan, isSelected && styles.selectedPlan]}
                textStyle={isSelected ? styles.selectedTitle : styles.title}
              />
            );
          })}
        </View>
        <PlanCard plan={selectedPlan} onActivatePress={activation.handleActivatePlan} />
        <PlanActivationSheets activation={activation} />
      </View>
    </View>
  );
}

/**
 * `selectedPlan` comes after `plan` in the style list and adds its background to the shared look.
 * `flex: 1` gives the buttons equal widths, however long their titles are.
 */
const createSubscriptionPlansStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    section: {
      marginTop: spacing.sds_32,
      paddingHorizontal: spacing.sds_16,
      paddingVertical: spacing.sds_24,
      backgroundColor: color.canvas.secondary,
    },
    content: { ...column, gap: spacing.sds_16 },
    loading: { height: 320 },
    choice: { flexDirection: 'row-reverse', gap: spacing.sds_8 },
    plan: { flex: 1, paddingHorizontal: spacing.sds_4, borderColor: color.border.hover },
    selectedPlan: { backgroundColor: color.bg.inversePrimary },
    title: { color: color.text.primary },
    selectedTitle: { color: color.text.onInverse },
  });
