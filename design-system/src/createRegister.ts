/** What is there just now, the newest last. */
export function createRegister<Entry>() {
  let entries: readonly Entry[] = [];
  const watchers = new Set<() => void>();

  const set = (changed: readonly Entry[]) => {
    entries = changed;
    for (const watcher of watchers) watcher();
  };

  return {
    get: () => entries,
    /** Until the returned function is called. */
    add(entry: Entry): () => void {
      set([...entries, entry]);
      return () => set(entries.filter((other) => other !== entry));
    },
    watch(watcher: () => void): () => void {
      watchers.add(watcher);
      return () => void watchers.delete(watcher);
    },
  };
}
