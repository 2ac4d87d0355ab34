import { AppButton } from 'design-system';
import type { ComponentProps } from 'react';

/** The one thing to do where a page has nothing to show yet. */
export const PlaceholderButton = (props: Omit<ComponentProps<typeof AppButton>, 'style'>) => (
  <AppButton size="lg" {...props} style={{ alignSelf: 'stretch', marginTop: 24 }} />
);
