const takers: { onPress: () => void }[] = [];
const watchers = new Set<() => void>();
const tellWatchers = () => {
  for (const watcher of watchers) watcher();
};

/** In a browser: who waits for a press of the back button, the newest last. */
export const backButtonTakers = {
  count: () => takers.length,
  watch: (watcher: () => void) => void watchers.add(watcher),
  /** Hands a press to the newest one. */
  press: () => takers.at(-1)?.onPress(),
  add(onPress: () => void): () => void {
    const taker = { onPress };
    takers.push(taker);
    tellWatchers();
    return () => {
      const place = takers.indexOf(taker);
      if (place < 0) return;
      takers.splice(place, 1);
      tellWatchers();
    };
  },
};
