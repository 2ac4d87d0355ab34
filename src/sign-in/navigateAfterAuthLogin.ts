import { StackActions } from '@react-navigation/native';
import { navigationRef } from '#/core/navigation/navigationRef';

/** Closes the sign-in screens. Who chose a subscription before signing in goes on to pay for it. */
export function navigateAfterAuthLogin(subscriptionPlanId?: number) {
  const root = navigationRef.getRootState();
  const signIn = root?.routes.findLast(({ name }) => name === 'AuthStack');
  // The user may have left while the server was answering.
  if (!root || !signIn) return;

  const close =
    root.routes.length > 1
      ? StackActions.pop()
      : StackActions.replace('MainStack', { screen: 'Home' });
  navigationRef.dispatch({ ...close, source: signIn.key, target: root.key });
  if (subscriptionPlanId) {
    navigationRef.navigate('SubscriptionCheckout', { planId: subscriptionPlanId });
  }
}
