import { timeToPress } from 'design-system/foundation';
import { useEffect, useState, useSyncExternalStore } from 'react';
import { createObservable } from '#/platform/createObservable';

export type ToastKind = 'success' | 'warning' | 'info' | 'error' | 'undo';

interface ToastBase {
  message: string;
  position: 'top' | 'bottom';
  /** Milliseconds. */
  visibleTime: number;
  onPress?: () => void;
}

export type Toast = ToastBase &
  (
    | { kind: Exclude<ToastKind, 'undo'> }
    | { kind: 'undo'; actionLabel: string; onUndo: () => void }
  );

interface ToastHost {
  kinds: readonly ToastKind[];
}

const shown = createObservable<Toast | null>(null);
/** The places on screen where a toast can be drawn, the topmost last. */
const hosts = createObservable<ToastHost[]>([]);
let timer: ReturnType<typeof setTimeout> | undefined;

/** Shows a toast in place of the one that is there. */
export function showToast(toast: Toast) {
  clearTimeout(timer);
  timer = setTimeout(hideToast, timeToPress(toast.visibleTime));
  shown.set(toast);
}

export function hideToast() {
  clearTimeout(timer);
  shown.set(null);
}

export const isUndoOffered = () => shown.get()?.kind === 'undo';

/**
 * The toast that a host has to draw now. Modals and sheets cover the screen and bring hosts of their
 * own while they are open: the topmost one that can draw the toast's kind gets it.
 */
export function useToastHost(kinds: readonly ToastKind[]): Toast | null {
  const [host] = useState<ToastHost>({ kinds });
  useEffect(() => {
    hosts.set([...hosts.get(), host]);
    return () => hosts.set(hosts.get().filter((other) => other !== host));
  }, [host]);

  const toast = useSyncExternalStore(shown.subscribe, shown.get);
  const openHosts = useSyncExternalStore(hosts.subscribe, hosts.get);
  const chosen = openHosts.findLast((one) => toast && one.kinds.includes(toast.kind));
  return chosen === host ? toast : null;
}
