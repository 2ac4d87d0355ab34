import type { Reply } from './call';
import { refused } from './call';
import { remember } from './state';

/** The demo platform sends no messages: this code is always right. */
const ONE_TIME_CODE = '12345';

export const SECONDS_TO_RESEND = 120;

/** When each number may have another code. */
const nextCodes = remember(() => new Map<string, number>());

/** "Sends" a code, and tells after how many seconds another one may follow. */
export function sendCode(mobile: string): number {
  nextCodes.value.set(mobile, Date.now() + SECONDS_TO_RESEND * 1000);
  return SECONDS_TO_RESEND;
}

export const secondsToResend = (mobile: string) =>
  Math.max(0, Math.ceil(((nextCodes.value.get(mobile) ?? 0) - Date.now()) / 1000));

/** Goes on only with the right code. */
export const withCode = (code: unknown, goOn: () => Reply): Reply =>
  String(code) === ONE_TIME_CODE ? goOn() : refused('کد وارد شده درست نیست.');
