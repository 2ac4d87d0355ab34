import { useEffect } from 'react';
import { useDelayedCallback } from '#/core/useDelayedCallback';

/** A browser scrolls towards a field that is focused while its sheet slides in. */
const OPENING_TIME = 500;

/** Lets the user type into a sheet as soon as it stands. */
export function useFocusOnceOpen(isOpen: boolean, focus: () => void) {
  const focusField = useDelayedCallback(focus, OPENING_TIME);
  useEffect(() => {
    if (isOpen) focusField();
  }, [isOpen]);
}
