import { useState } from 'react';
import { useDelayedCallback } from '#/core/useDelayedCallback';

const SHOWN_FOR = 4000;

/** Whether the controls lie over the video: they go a while after the last thing the viewer did. */
export function useOverlay() {
  const [displayOverlay, setDisplayOverlay] = useState(false);
  const hideOverlay = () => setDisplayOverlay(false);
  const hideLater = useDelayedCallback(hideOverlay, SHOWN_FOR);
  const showOverlay = () => {
    setDisplayOverlay(true);
    hideLater();
  };
  return { displayOverlay, showOverlay, hideOverlay };
}
