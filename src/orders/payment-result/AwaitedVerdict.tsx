import { useSignInGuard } from '#/sign-in/useSignInGuard';
import { PageSpinner } from '#/widgets/PageSpinner';

/** Stands in for a verdict until the server has given it, which it does only to the payer. */
export function AwaitedVerdict() {
  useSignInGuard();
  return <PageSpinner />;
}
