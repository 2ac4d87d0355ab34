import { AppInput } from 'design-system';
import type { ComponentProps } from 'react';

/** Takes a name in Latin letters. */
export const EnglishNameInput = (props: ComponentProps<typeof AppInput>) => (
  <AppInput textAlign="left" autoCapitalize="words" forcePersianNumbers={false} {...props} />
);
