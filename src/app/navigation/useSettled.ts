import { useEffect, useState } from 'react';

/** Long enough for a double press, too short for anybody to have aimed at what is new. */
export const HASTE = 300;

/** A value as it was before a hasty finger's second press could meet what has changed. */
export function useSettled<Value>(value: Value): Value {
  const [settled, setSettled] = useState(value);

  // Counted from when the change is drawn, which may take a while.
  useEffect(() => {
    const timer = setTimeout(() => setSettled(value), HASTE);
    return () => clearTimeout(timer);
  }, [value]);

  return settled;
}
