import { findSuccessor, isThere, notePlace, type Place } from './focusPlace';
import { usesKeys } from './usesKeys';

/**
 * Brings the focus to where it was in a room, and lets whatever takes the place of a vanished element have
 * it, until the returned function is called.
 */
export function keepFocus(room: HTMLElement, memory: { place: Place }): () => void {
  let frame = 0;

  const note = (element: Element) => {
    memory.place = notePlace(element, room);
    vanishing.disconnect();
    // Whoever has a finger on the page sees where that is, and pays for nothing.
    if (!element.matches(':focus-visible:not(input, textarea)')) return;
    element.scrollIntoView({ block: 'nearest', inline: 'nearest' });
    vanishing.observe(room, { childList: true, subtree: true });
  };

  const takeFocus = () => {
    const { activeElement } = document;
    if (activeElement && room.contains(activeElement)) return note(activeElement);
    const target = findSuccessor(memory.place) ?? (room.role === 'dialog' ? room : undefined);
    target?.focus({ preventScroll: true, focusVisible: usesKeys() });
    // What slides in takes none in its first frames.
    if (target) frame = requestAnimationFrame(takeFocus);
  };

  const vanishing = new MutationObserver(() => {
    const element = memory.place[0]?.element;
    if (document.activeElement === document.body && element && !isThere(element)) takeFocus();
  });
  const handleFocus = ({ target }: FocusEvent) => note(target as Element);

  room.addEventListener('focusin', handleFocus);
  takeFocus();
  return () => {
    cancelAnimationFrame(frame);
    vanishing.disconnect();
    room.removeEventListener('focusin', handleFocus);
  };
}
