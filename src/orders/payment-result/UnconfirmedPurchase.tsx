import { useConfirmPurchases } from '#/cart/useConfirmPurchases';
import { useAction } from '#/core/requests/useAction';
import { UnconfirmedPayment } from './UnconfirmedPayment';

/** An app store has taken the money; the server is yet to confirm it. */
export function UnconfirmedPurchase() {
  const { run, isRunning } = useAction(useConfirmPurchases());
  return <UnconfirmedPayment isChecking={isRunning} onCheckPress={run} />;
}
