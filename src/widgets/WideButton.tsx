import { AppButton } from 'design-system';
import type { ComponentProps } from 'react';

/** The large button as wide as what it stands in: the way on from a page, a sheet or a card. */
export const WideButton = (props: ComponentProps<typeof AppButton>) => (
  <AppButton size="lg" width="full" {...props} />
);
