import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { useIsPageInView } from './useIsPageInView';
import { useKeptFocus } from './useKeptFocus';

/** Lets whoever comes back to a page by ear go on from what they pressed there. */
export const PageRoom = ({ children }: PropsWithChildren) => (
  <View {...useKeptFocus(useIsPageInView())} collapsable={false} style={{ flex: 1 }}>
    {children}
  </View>
);
