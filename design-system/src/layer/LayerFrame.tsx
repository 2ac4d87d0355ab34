import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import type { useLayer } from './useLayer';

export interface LayerFrameProps extends PropsWithChildren {
  dialog: ReturnType<typeof useLayer>['dialog'];
  isHidden: boolean;
  /** Lets presses through to what lies below. */
  isLeaving: boolean;
}

/** The room that a layer stands in. A hidden one keeps its measures. */
export const LayerFrame = ({ dialog, isHidden, isLeaving, children }: LayerFrameProps) => (
  <View
    {...dialog}
    pointerEvents={isLeaving ? 'none' : 'box-none'}
    style={[StyleSheet.absoluteFill, isHidden && { opacity: 0 }]}
  >
    {children}
  </View>
);
