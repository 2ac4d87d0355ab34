import { type ReactElement, Suspense } from 'react';
import { ErrorBoundary } from '#/widgets/ErrorBoundary';

interface Screen {
  route: { name: string };
  children: ReactElement;
}

/** The `screenLayout` of every navigator: a screen's code may be on the way, and its failure is its own. */
export const frameScreen = ({ route, children }: Screen) => (
  <ErrorBoundary name={route.name}>
    <Suspense>{children}</Suspense>
  </ErrorBoundary>
);
