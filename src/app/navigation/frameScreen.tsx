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

/**
 * The `screenLayout` of the tabs: a screen's failure is its own. Whoever comes back to a tab stays in the bar
 * that led there; its first visit begins with its title, as that of any page.
 */
export const frameTab = ({ route, options, children }: Screen) => (
  <ErrorBoundary name={route.name} header={!options.headerShown && <WayBack />}>
    {children}
  </ErrorBoundary>
);

/** That of the other navigators: a screen's focus is its own, too. */
export const frameScreen = ({ children, ...screen }: Screen) =>
  frameTab({ ...screen, children: <PageRoom>{children}</PageRoom> });

/** Of a screen that draws its header itself, and so has none when it fails. */
function WayBack() {
  const { canGoBack } = useAppNavigation();
  return canGoBack() && <AppHeader back />;
}
