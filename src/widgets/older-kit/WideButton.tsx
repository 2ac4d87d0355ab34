import type { ComponentProps } from 'react';
import { AppButton } from './AppButton';

/** The large button as wide as what it stands in. */
export const WideButton = (props: ComponentProps<typeof AppButton>) => (
  <AppButton size="large" width="full" {...props} />
);
