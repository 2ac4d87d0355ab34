import { useBottomSheetModalInternal } from '@gorhom/bottom-sheet';
import { Portal } from '@gorhom/portal';
import { NavigationContext } from '@react-navigation/native';
import { type ComponentProps, type PropsWithChildren, use, useId } from 'react';
import { LayerTitle } from './LayerTitle';

interface LayerPortalProps extends PropsWithChildren {
  title: ComponentProps<typeof LayerTitle>['value'];
}

/**
 * Draws a layer over all pages, in the order of opening, and not in a window of the system: such a
 * window would cover the snacks. Its content reads the contexts above the layers' host, and of its
 * owner's screen only the navigation.
 */
export function LayerPortal({ title, children }: LayerPortalProps) {
  const { hostName } = useBottomSheetModalInternal();
  const page = use(NavigationContext);
  return (
    <Portal hostName={hostName}>
      {/* Without a key a layer would begin anew when one below it goes. */}
      <NavigationContext key={useId()} value={page}>
        <LayerTitle value={title}>{children}</LayerTitle>
      </NavigationContext>
    </Portal>
  );
}
