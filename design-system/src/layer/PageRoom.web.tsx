import type { PropsWithChildren } from 'react';
import { useIsPageInView } from './useIsPageInView';
import { useKeptFocus } from './useKeptFocus.web';

/** Keeps keys in the page in view, and lets whoever comes back to it go on from where they left. */
export function PageRoom({ children }: PropsWithChildren) {
  const room = useKeptFocus(useIsPageInView());
  return (
    <div {...room} style={{ display: 'contents' }}>
      {children}
    </div>
  );
}
