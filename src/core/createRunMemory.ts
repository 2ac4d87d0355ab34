import { useSyncExternalStore } from 'react';

/** Values under keys that outlive the screens which show them, until the app ends. */
export function createRunMemory<Value>() {
  const values = new Map<string, Value>();
  const listeners = new Set<() => void>();

  const subscribe = (listener: () => void) => {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  };

  return {
    /** The value under a key; whoever shows it is redrawn when it changes. */
    useValue: (key: string) => useSyncExternalStore(subscribe, () => values.get(key)),
    get: (key: string) => values.get(key),
    set(key: string, value: Value) {
      values.set(key, value);
      for (const listener of listeners) listener();
    },
  };
}
