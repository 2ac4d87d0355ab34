const requests = new Set<(isBackOnline: boolean) => void>();

/** Registers a mounted request, which fetches its reply anew when that is due. */
export function registerRequest(renewWhenDue: (isBackOnline: boolean) => void): () => void {
  requests.add(renewWhenDue);
  return () => {
    requests.delete(renewWhenDue);
  };
}

/** Something happened that may have made replies old: another page shows, the app is back, … */
export function renewReplies({ isBackOnline = false } = {}) {
  for (const renewWhenDue of requests) renewWhenDue(isBackOnline);
}
