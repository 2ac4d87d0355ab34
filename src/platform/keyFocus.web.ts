import type { ViewProps } from 'react-native';

export const keyFocus = (onChange: (isInside: boolean) => void): ViewProps => ({
  // A press gives focus, too.
  onFocus: () => onChange(document.activeElement?.matches(':focus-visible') ?? false),
  onBlur: () => onChange(false),
});
