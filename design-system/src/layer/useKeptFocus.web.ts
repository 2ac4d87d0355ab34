import { type FocusEvent, useEffect, useRef, useState } from 'react';
import { findSuccessor, notePlace, type Place } from './focusPlace';

/**
 * What the pages or a layer over them take to keep the focus to themselves. A layer has it as soon as it is
 * there; afterwards it returns to what opened the layer, or to what has taken its place.
 */
export function useKeptFocus(isReachable: boolean) {
  const [room, setRoom] = useState<HTMLElement | null>(null);
  const place = useRef<Place>([]);

  useEffect(() => {
    if (!room || !isReachable) return;
    let frame = 0;
    // What slides in takes none in its first frames.
    const takeFocus = () => {
      if (room.contains(document.activeElement)) return;
      const target = findSuccessor(place.current) ?? room.closest<HTMLElement>('[role="dialog"]');
      target?.focus({ preventScroll: true });
      if (target) frame = requestAnimationFrame(takeFocus);
    };
    takeFocus();
    return () => cancelAnimationFrame(frame);
  }, [room, isReachable]);

  return {
    ref: setRoom,
    inert: !isReachable,
    tabIndex: -1,
    onFocus({ target }: FocusEvent) {
      if (room) place.current = notePlace(target, room);
    },
  };
}
