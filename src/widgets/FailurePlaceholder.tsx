import type { StyleProp, ViewStyle } from 'react-native';
import type { Failure } from '#/core/requests/Failure';
import { ErrorPlaceholder } from './ErrorPlaceholder';

interface FailurePlaceholderProps {
  failure: Failure;
  /** Missing where nothing could be asked for. */
  onRetryPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Stands in for what a call didn't bring: says why, and offers to ask again. */
export const FailurePlaceholder = ({ failure, ...placeholder }: FailurePlaceholderProps) => (
  <ErrorPlaceholder
    title={failure.request ? undefined : failure.message}
    reqFailed={failure.request}
    description={failure.message}
    {...placeholder}
  />
);
