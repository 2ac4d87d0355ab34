import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

export interface PagesFrameProps extends PropsWithChildren {
  isCovered: boolean;
}

/** Always a view of its own: one that came and went would move all pages, their films among them. */
export const PagesFrame = ({ isCovered, children }: PagesFrameProps) => (
  <View aria-hidden={isCovered} collapsable={false} style={{ flex: 1 }}>
    {children}
  </View>
);
