import { useEffect, useState } from 'react';
import { keepFocus } from './keepFocus';

/**
 * What the pages or a layer over them take to keep the focus to themselves. A layer has it as soon as it is
 * there; afterwards it returns to what opened the layer.
 */
export function useKeptFocus(isReachable: boolean) {
  const [room, setRoom] = useState<HTMLElement | null>(null);
  const [memory] = useState({ place: [] });

  useEffect(() => {
    if (room && isReachable) return keepFocus(room, memory);
  }, [room, isReachable, memory]);

  return { ref: setRoom, inert: !isReachable, tabIndex: -1 };
}
