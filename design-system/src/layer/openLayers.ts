let count = 0;
const watchers = new Set<() => void>();

function change(by: number) {
  count += by;
  for (const watcher of watchers) watcher();
}

/** The sheets and modals that lie over the page in view. */
export const openLayers = {
  areThere: () => count > 0,
  watch(watcher: () => void): () => void {
    watchers.add(watcher);
    return () => void watchers.delete(watcher);
  },
  /** Counts one until the returned function is called. */
  add(): () => void {
    change(1);
    return () => change(-1);
  },
};
