const requests = new Set<() => void>();

/** Registers a mounted request, which fetches its reply when it has none and nobody is fetching it. */
export function registerRequest(fetchWhenMissing: () => void): () => void {
  requests.add(fetchWhenMissing);
  return () => {
    requests.delete(fetchWhenMissing);
  };
}

/** Asks again for replies that never came: the network was away, the screen covered, the user another one. */
export function fetchMissingReplies() {
  for (const fetchWhenMissing of requests) fetchWhenMissing();
}
