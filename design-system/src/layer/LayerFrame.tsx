import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

export interface LayerFrameProps extends PropsWithChildren {
  isHidden: boolean;
  /** Lets presses through to what lies below, and keeps the focus out. */
  isInert: boolean;
}

/** The room that a layer stands in. A hidden one keeps its measures. */
export const LayerFrame = ({ isHidden, isInert, children }: LayerFrameProps) => (
  <View
    aria-hidden={isInert}
    pointerEvents={isInert ? 'none' : 'box-none'}
    style={[StyleSheet.absoluteFill, isHidden && { opacity: 0 }]}
  >
    {children}
  </View>
);
