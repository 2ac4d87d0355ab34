/** From the lowest to the one on top. */
const layers: string[] = [];
const watchers = new Set<() => void>();
const tellWatchers = () => {
  for (const watcher of watchers) watcher();
};

/** The sheets and modals that lie over the page in view. */
export const openLayers = {
  areThere: () => layers.length > 0,
  isCovered: (layer: string) => layers.includes(layer) && layers.at(-1) !== layer,
  watch(watcher: () => void): () => void {
    watchers.add(watcher);
    return () => void watchers.delete(watcher);
  },
  /** Until the returned function is called. */
  add(layer: string): () => void {
    layers.push(layer);
    tellWatchers();
    return () => {
      layers.splice(layers.indexOf(layer), 1);
      tellWatchers();
    };
  },
};
