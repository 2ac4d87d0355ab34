import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { useIsPageInView } from './useIsPageInView';
import { useReadingPlace } from './useKeptFocus';

/**
 * Lets whoever comes back to a page by ear go on from what they pressed there. The navigator itself takes a
 * covered page from screen readers and keys.
 */
export const PageRoom = ({ children }: PropsWithChildren) => (
  <View {...useReadingPlace(useIsPageInView())} style={{ flex: 1 }}>
    {children}
  </View>
);
