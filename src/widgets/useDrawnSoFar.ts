import { startTransition, useEffect, useState } from 'react';

/**
 * How much of a long list or text is drawn: one part at once, then part after part while the page rests. The
 * parts grow: with each, the page lays out anew all that it holds.
 */
export function useDrawnSoFar(total: number, part = 10): number {
  const [drawn, setDrawn] = useState(part);
  useEffect(() => {
    if (drawn < total) startTransition(() => setDrawn(drawn + Math.max(part, drawn / 2)));
  }, [drawn, total, part]);
  return drawn;
}
