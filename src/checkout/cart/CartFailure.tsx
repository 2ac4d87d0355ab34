import type { useCart } from '#/cart/CartContext';
import { ErrorPlaceholder } from '#/widgets/ErrorPlaceholder';

interface CartFailureProps {
  error: NonNullable<ReturnType<typeof useCart>['error']>;
  onRetryPress: () => void;
}

/** Stands in for a cart or a checkout that didn't come: neither is empty then. */
export const CartFailure = ({ error, onRetryPress }: CartFailureProps) => (
  <ErrorPlaceholder reqFailed={'request' in error && error.request} onRetryPress={onRetryPress} />
);
