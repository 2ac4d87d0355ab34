const failedPictures = new Set<() => void>();

/** Tries a failed picture again when that may help, until the returned function is called. */
export function awaitRetry(retry: () => void): () => void {
  failedPictures.add(retry);
  return () => {
    failedPictures.delete(retry);
  };
}

/** The device is back online, or the reader back in the app: what failed before may load now. */
export function retryPictures() {
  for (const retry of failedPictures) retry();
}
