/*
 * Tells through a div's focus events whether the keys are inside it.
 */
import type { ComponentProps } from 'react';

export const keyFocus = (onChange: (isInside: boolean) => void): ComponentProps<'div'> => ({
  // A press gives focus, too.
  onFocus: () => onChange(document.activeElement?.matches(':focus-visible') ?? false),
  onBlur({ currentTarget, relatedTarget }) {
    // Moving between two children is no leaving; without a next target it is.
    if (!currentTarget.contains(relatedTarget)) onChange(false);
  },
});
