/*
 * Lists the plans in a bottom sheet, with reasons to subscribe, a confirm button and a link to the
 * full subscription page. useSelectPlanSheet supplies the plans, the choice and the actions, and
 * this component only lays them out. A press on a plan changes the choice, which comes back as
 * isSelected on the next render; confirming closes the sheet and lets the activation object take
 * over. The parent should keep this component mounted after onClose, because the activation state
 * lives in it.
 */
import { AppBottomSheet, AppText, type Theme, useStyledTheme } from 'design-system';
import { CloseButton } from 'design-system/foundation';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFormattedProductCount } from '#/cart/productCount';
import { t } from '#/texts/t';
import { BenefitRow } from '#/widgets/BenefitRow';
import { DiamondPicture } from '#/widgets/pictures/DiamondPicture';
import { WideButton } from '#/widgets/WideButton';
import { ActivationButton } from '../ActivationButton';
import { PlanActivationSheets } from '../activation/PlanActivationSheets';
import { PlanOption } from './PlanOption';
import { useSelectPlanSheet } from './useSelectPlanSheet';

export interface SelectPlanSheetProps {
  visible: boolean;
  /**
   * The wrapping memo compares props by identity, so a parent that passes a new function on each
   * render gives up the saving.
   */
  onClose: () => void;
}

/** Offers the plans over the page that the user is on. */
export const SubscriptionSelectPlanSheet = memo(function SubscriptionSelectPlanSheet({
  visible,
  onClose,
}: SelectPlanSheetProps) {
  // The hook isn't told about visible, so the user's choice survives closing and reopening for as
  // long as the component stays mounted.
  const { plans, chosenPlan, selectPlan, confirm, openLanding, activation } =
    useSelectPlanSheet(onClose);
  const n = useFormattedProductCount();
  const styles = useStyledTheme(createSubscriptionSelectPlanSheetStyles);

  // PlanActivationSheets stands beside the bottom sheet and not inside it: confirming closes the
  // one before the other may open, and a child would depend on the sheet that is going away.
  // Comparing with the id of chosenPlan, which may be undefined, leaves no plan marked until there
  // is one.
  return (
    <>
      <AppBottomSheet
        visible={visible}
        label={t('subscription.selectPlanSheetTitle')}
        isEdgeToEdge
        onDropBackPress={onClose}
      >
        <View style={styles.header}>
          <DiamondPicture size={28} />
          <AppText role="heading" variant="Headline_sm" style={styles.title}>
            {t('subscription.selectPlanSheetTitle')}
          </AppText>
          <CloseButton size={18} color="secondary" hitSlop={12} onPress={onClose} />
        </View>
        <View style={styles.content}>
          <AppText variant="Body_sm" color="secondary">
            {t('subscription.selectPlanSheetDescription', { n })}
          </AppText>
          {plans.map((plan) => (
            <PlanOption
              key={plan.id}
              plan={plan}
              isSelected={plan.id === chosenPlan?.id}
              onSelect={() => selectPlan(plan.id)}
            />
          ))}
          <AppText variant="Headline_xsm" style={styles.why}>
            {t('subscription.whySorvendaSubscription')}
          </AppText>
          <BenefitRow text={t('subscription.whyFeature1', { n })} />
          <BenefitRow text={t('subscription.whyFeature2')} />
          <BenefitRow text={t('subscription.whyFeature3')} />
          <ActivationButton
            title={t('subscription.confirmAndActivate')}
            borderRadius={12}
            onPress={confirm}
            style={styles.confirm}
          />
          <WideButton
            title={t('subscription.moreInfo')}
            variant="neutral"
            appearance="ghost"
            onPress={openLanding}
          />
        </View>
      </AppBottomSheet>
      <PlanActivationSheets activation={activation} />
    </>
  );
});

/**
 * The confirm button needs its height set here, as its content only stretches to fill it.
 */
const createSubscriptionSelectPlanSheetStyles = ({ border, color, spacing }: Theme) =>
  StyleSheet.create({
    header: {
      height: 56,
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_8,
      paddingHorizontal: spacing.sds_16,
      borderBottomWidth: border.border_size_1,
      borderColor: color.border.divider,
    },
    title: { flex: 1 },
    content: { gap: spacing.sds_12, padding: spacing.sds_16 },
    why: { marginTop: spacing.sds_4 },
    confirm: { height: 48, marginTop: spacing.sds_4 },
  });
