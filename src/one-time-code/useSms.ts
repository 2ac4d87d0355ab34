import { useIsPageInView } from 'design-system/foundation';
import { useEffect, useEffectEvent } from 'react';
import { readMessages } from '#/platform/smsReader';
import { findCode } from './findCode';

interface SmsOptions {
  onReadBody: (code: string) => void;
}

/** Reads the one-time codes that arrive by SMS while its screen is in view. */
export function useSms({ onReadBody }: SmsOptions) {
  const isInView = useIsPageInView();
  const handleMessage = useEffectEvent((text: string) => {
    const code = findCode(text);
    // What arrives while another page lies over this one is that page's: it may sign in anew.
    if (code && isInView) onReadBody(code);
  });
  useEffect(() => readMessages((text) => handleMessage(text)), []);
}

let earlyCode = '';

/** For a page that asks for a code: on a slow line the message comes before the reply that opens the code's page. */
export function useEarlySms(mobile: string) {
  useSms({
    onReadBody(code) {
      earlyCode = code;
    },
  });
  // A code is worth nothing for another number, or once its page was left.
  useEffect(() => () => void takeEarlyCode(), [mobile]);
}

/** What came early is for the page that opens next. */
export function takeEarlyCode(): string {
  const code = earlyCode;
  earlyCode = '';
  return code;
}
