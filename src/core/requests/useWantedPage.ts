import { useState } from 'react';

/**
 * What the user wants to see of a numbered list. One state: a page never goes with the wrong search or
 * order, each of which leads back to the first.
 */
export function useWantedPage<Choice extends object>(first: Choice) {
  const [wanted, setWanted] = useState({ ...first, page: 1 });
  const want = (choice: Partial<typeof wanted>) =>
    setWanted((current) => ({ ...current, page: 1, ...choice }));
  return [wanted, want] as const;
}
