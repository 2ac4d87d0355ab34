import type { PropsWithChildren, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { AwaitedRequest } from '#/core/requests/useAwaited';
import { FailurePlaceholder } from './FailurePlaceholder';
import { PageSpinner } from './PageSpinner';

interface AwaitedContentProps
  extends PropsWithChildren,
    Pick<AwaitedRequest, 'isLoading' | 'failure'> {
  /** Missing where nothing could be asked for. */
  reload?: () => void;
  /** Takes the spinner's place; null leaves it empty. */
  loader?: ReactNode;
  /** Of the reason why it doesn't come. */
  style?: StyleProp<ViewStyle>;
}

/** What a page waits for, once it is there; a spinner until then, or why it doesn't come. */
export function AwaitedContent({
  isLoading,
  failure,
  reload,
  loader,
  style,
  children,
}: AwaitedContentProps) {
  if (failure) return <FailurePlaceholder failure={failure} onRetryPress={reload} style={style} />;
  if (!isLoading) return children;
  return loader === undefined ? <PageSpinner /> : loader;
}
