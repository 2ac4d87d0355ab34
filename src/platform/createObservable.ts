/** A value that tells its listeners whenever it is set. */
export function createObservable<Value>(initial: Value) {
  let current = initial;
  const listeners = new Set<(value: Value) => void>();
  return {
    get: () => current,
    set(value: Value) {
      current = value;
      // The new value is stored before this loop, so a listener that calls get already sees it.
      // Setting an equal value tells them too.
      for (const listener of listeners) listener(value);
    },
    // The listener first hears of the next set, not of the current value.
    subscribe(listener: (value: Value) => void): () => void {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
  };
}

export type Observable<Value> = ReturnType<typeof createObservable<Value>>;
