import type { SWRConfiguration } from 'swr';

const SHORTEST_PAUSE = 1_000;
const LONGEST_PAUSE = 15_000;

/** The next try of each key: never more than one, however many ask. */
const waiting = new Map<string, ReturnType<typeof setTimeout>>();

export const isRetryWaiting = (key: string) => waiting.has(key);

export function cancelRetry(key: string) {
  clearTimeout(waiting.get(key));
  waiting.delete(key);
}

/** Asks again after a pause that doubles, by chance a little shorter, so that not all apps ask at once. */
export const retryLater: SWRConfiguration['onErrorRetry'] = (_, key, _config, retry, options) => {
  const pause = Math.min(SHORTEST_PAUSE * 2 ** options.retryCount, LONGEST_PAUSE);
  cancelRetry(key);
  const timer = setTimeout(
    () => {
      waiting.delete(key);
      retry(options);
    },
    pause * (1 - Math.random() / 2),
  );
  waiting.set(key, timer);
};
