import type { AwaitedRequest } from '#/core/requests/useAwaited';
import { FailurePlaceholder } from './FailurePlaceholder';
import { PageSpinner } from './PageSpinner';

/** Stands in for what a page waits for, or says why it doesn't come. */
export const AwaitedContent = ({ failure, reload }: Pick<AwaitedRequest, 'failure' | 'reload'>) =>
  failure ? <FailurePlaceholder failure={failure} onRetryPress={reload} /> : <PageSpinner />;
