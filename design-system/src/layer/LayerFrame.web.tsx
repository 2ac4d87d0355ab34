import type { LayerFrameProps } from './LayerFrame';

export const LayerFrame = ({ isHidden, isInert, children }: LayerFrameProps) => (
  <div
    inert={isInert}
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
