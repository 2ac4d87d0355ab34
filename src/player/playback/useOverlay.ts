import { timeToPress } from 'design-system/foundation';
import { useState } from 'react';
import { useDelayedCallback } from '#/core/useDelayedCallback';
import { useIsListening } from '#/platform/useIsListening';

const SHOWN_FOR = 4000;

/**
 * Whether the controls lie over the video: they go a while after the last thing the viewer did, but not
 * from under the keys or a screen reader.
 */
export function useOverlay() {
  const [isShown, setIsShown] = useState(false);
  const [isHeld, holdOverlay] = useState(false);
  const isListening = useIsListening();
  const hideOverlay = () => setIsShown(false);
  const hideLater = useDelayedCallback(hideOverlay, () => timeToPress(SHOWN_FOR));
  const showOverlay = () => {
    setIsShown(true);
    if (!isListening) hideLater();
  };
  return { displayOverlay: isShown || isHeld, showOverlay, hideOverlay, holdOverlay };
}
