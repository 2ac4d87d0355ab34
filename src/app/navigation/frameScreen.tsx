import { PageRoom } from 'design-system/foundation';
import type { ReactElement } from 'react';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { AppHeader } from '#/widgets/AppHeader';
import { ErrorBoundary } from '#/widgets/ErrorBoundary';

interface Screen {
  route: { name: string };
  options: { headerShown?: boolean };
  children: ReactElement;
}

/** The `screenLayout` of every navigator: a screen's failure and its focus are its own. */
export const frameScreen = ({ route, options, children }: Screen) => (
  <ErrorBoundary name={route.name} header={!options.headerShown && <WayBack />}>
    <PageRoom>{children}</PageRoom>
  </ErrorBoundary>
);

/** Of a screen that draws its header itself, and so has none when it fails. */
function WayBack() {
  const { canGoBack } = useAppNavigation();
  return canGoBack() && <AppHeader back />;
}
