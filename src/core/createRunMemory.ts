import { useSyncExternalStore } from 'react';
import { createObservable } from '#/platform/createObservable';

/** Values under keys that outlive the screens which show them, until the app ends. */
export function createRunMemory<Value>() {
  const values = createObservable<ReadonlyMap<string, Value>>(new Map());
  const get = (key: string) => values.get().get(key);
  return {
    get,
    entries: () => [...values.get()],
    /** The value under a key; whoever shows it is redrawn when it changes. */
    useValue: (key: string) => useSyncExternalStore(values.subscribe, () => get(key)),
    set: (key: string, value: Value) => values.set(new Map(values.get()).set(key, value)),
  };
}
