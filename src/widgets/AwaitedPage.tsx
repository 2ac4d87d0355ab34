import type { ComponentProps } from 'react';
import { AppHeader } from './AppHeader';
import { AwaitedContent } from './AwaitedContent';

interface AwaitedPageProps extends ComponentProps<typeof AwaitedContent> {
  title?: string;
}

/** Stands in for a page with a header of its own until there is something to show under it. */
export function AwaitedPage({ title, ...request }: AwaitedPageProps) {
  return (
    <>
      <AppHeader back options={{ headerTitle: title }} />
      <AwaitedContent {...request} />
    </>
  );
}
