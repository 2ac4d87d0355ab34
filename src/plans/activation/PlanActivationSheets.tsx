import { SubscriptionActivationSheet } from './SubscriptionActivationSheet';
import { SubscriptionDetailsSheet } from './SubscriptionDetailsSheet';
import type { PlanActivation } from './useSubscriptionActivatePlan';

/** What a chosen plan may open in place of its checkout. It outlives the sheet that the plan was chosen in. */
export const PlanActivationSheets = ({ activation }: { activation: PlanActivation }) => (
  <>
    <SubscriptionDetailsSheet
      visible={activation.subscriptionDetailsVisible}
      onClose={activation.closeSubscriptionDetails}
      onSearchPress={activation.onSubscriptionDetailsSearchPress}
    />
    <SubscriptionActivationSheet
      visible={activation.showActivateModal}
      onClose={() => activation.setShowActivateModal(false)}
    />
  </>
);
