import { useEffect } from 'react';
import { readerFocus } from '../layer/readerFocus';

/**
 * What the box of a message takes, so that whoever listens hears its text as it shows. Android speaks up for
 * no role: the box would only be read twice.
 */
export function useReadOut(text?: string | null | false, _role?: 'alert' | 'status') {
  useEffect(() => {
    if (text) return readerFocus.tell(text);
  }, [text]);
  return {};
}
