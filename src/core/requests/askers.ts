type IsInView = () => boolean;

/**
 * The mounted requests of each key. The cache lets the first of them fetch for all, so a key sleeps
 * only while every screen that asks for it is covered.
 */
const askers = new Map<string, Set<IsInView>>();

export function addAsker(key: string, isInView: IsInView): () => void {
  const others = askers.get(key) ?? new Set();
  askers.set(key, others.add(isInView));
  return () => {
    others.delete(isInView);
    if (others.size === 0) askers.delete(key);
  };
}

export const isAskedInView = (key: string): boolean =>
  [...(askers.get(key) ?? [])].some((isInView) => isInView());

export const isAsked = (key: string): boolean => askers.has(key);
