import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { useIsPageInView } from './useIsPageInView';
import { useKeptFocus } from './useKeptFocus';

/** Lets whoever comes back to a page by ear go on from what they pressed there. */
export function PageRoom({ children }: PropsWithChildren) {
  // The navigator itself hides a covered page.
  const { 'aria-hidden': _, ...room } = useKeptFocus(useIsPageInView());
  return (
    <View {...room} style={{ flex: 1 }}>
      {children}
    </View>
  );
}
