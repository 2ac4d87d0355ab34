/*
 * Stretches a layer over its positioned ancestor in a browser; its content inherits
 * `pointerEvents: 'none'` and must turn presses on again for itself.
 */
import type { ComponentProps } from 'react';
import type { LayerFrameProps } from './LayerFrame';

interface WebLayerFrameProps extends Omit<LayerFrameProps, 'dialog'> {
  dialog: ComponentProps<'div'>;
}

export const LayerFrame = ({ dialog, isHidden, children }: WebLayerFrameProps) => (
  <div
    {...dialog}
    style={{
      position: 'absolute',
      inset: 0,
      pointerEvents: 'none',
      visibility: isHidden ? 'hidden' : undefined,
    }}
  >
    {children}
  </div>
);
