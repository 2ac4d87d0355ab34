import { useState } from 'react';
import { useDelayedCallback } from '#/core/useDelayedCallback';

const SHOWN_FOR = 4000;

/**
 * Whether the controls lie over the video: they go a while after the last thing the viewer did, but not
 * from under the keys.
 */
export function useOverlay() {
  const [isShown, setIsShown] = useState(false);
  const [isHeld, holdOverlay] = useState(false);
  const hideOverlay = () => setIsShown(false);
  const hideLater = useDelayedCallback(hideOverlay, SHOWN_FOR);
  const showOverlay = () => {
    setIsShown(true);
    hideLater();
  };
  return { displayOverlay: isShown || isHeld, showOverlay, hideOverlay, holdOverlay };
}
