import type { ReactElement } from 'react';
import { ErrorBoundary } from '#/widgets/ErrorBoundary';

interface Screen {
  route: { name: string };
  children: ReactElement;
}

/** The `screenLayout` of every navigator: a screen's failure is its own. */
export const frameScreen = ({ route, children }: Screen) => (
  <ErrorBoundary name={route.name}>{children}</ErrorBoundary>
);
