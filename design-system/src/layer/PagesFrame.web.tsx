import type { PagesFrameProps } from './PagesFrame';

export const PagesFrame = ({ isCovered, children }: PagesFrameProps) => (
  <div
    inert={isCovered}
    style={{ display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0 }}
  >
    {children}
  </div>
);
