import { useState } from 'react';

/**
 * The last value that was there. A page whose owner was signed out waits for them as they left it: filled
 * from nothing meanwhile, a form would lose what they are writing.
 */
export function useLastKnown<Value>(value: Value | null): Value | null {
  const [last, setLast] = useState(value);
  if (value === null || value === last) return last;
  setLast(value);
  return value;
}
