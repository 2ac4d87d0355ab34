import { useEffect, useEffectEvent } from 'react';
import { readMessages } from '#/platform/smsReader';
import { findCode } from './findCode';

interface SmsOptions {
  onReadBody: (code: string) => void;
}

/** Reads the one-time codes that arrive by SMS while its screen is open. */
export function useSms({ onReadBody }: SmsOptions) {
  const handleMessage = useEffectEvent((text: string) => {
    const code = findCode(text);
    if (code) onReadBody(code);
  });
  useEffect(() => readMessages((text) => handleMessage(text)), []);
}
