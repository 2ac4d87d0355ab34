/*
 * Shows the subscription promo on Home and sends its button to the Subscription screen.
 */
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { SubscriptionHomePromo } from './SubscriptionHomePromo';

export function SubscriptionHome() {
  const navigation = useAppNavigation();
  return <SubscriptionHomePromo onActivatePress={() => navigation.navigate('Subscription')} />;
}
