import { useEffect, useState, useSyncExternalStore } from 'react';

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

let current: Toast | null = null;
let timer: ReturnType<typeof setTimeout> | undefined;
/** The places on screen where a toast can be drawn, the topmost last. */
let hosts: ToastHost[] = [];
const listeners = new Set<() => void>();

function publish() {
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** Shows a toast in place of the one that is there. */
export function showToast(toast: Toast) {
  clearTimeout(timer);
  current = toast;
  timer = setTimeout(hideToast, toast.visibleTime);
  publish();
}

export function hideToast() {
  clearTimeout(timer);
  current = null;
  publish();
}

/**
 * The toast that a host has to draw now. Modals and sheets cover the screen and bring hosts of their
 * own: the topmost visible one that can draw the toast's kind gets it.
 */
export function useToastHost(kinds: readonly ToastKind[], isVisible = true): Toast | null {
  const [host] = useState<ToastHost>({ kinds });
  useEffect(() => {
    if (!isVisible) return;
    hosts = [...hosts, host];
    publish();
    return () => {
      hosts = hosts.filter((other) => other !== host);
      publish();
    };
  }, [host, isVisible]);
  return useSyncExternalStore(subscribe, () => (findHost() === host ? current : null));
}

function findHost(): ToastHost | undefined {
  const kind = current?.kind;
  return kind && hosts.findLast((host) => host.kinds.includes(kind));
}
