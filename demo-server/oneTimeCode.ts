import type { Reply } from './call';
import { refused } from './call';

/** The demo platform sends no messages: this code is always right. */
const ONE_TIME_CODE = '12345';

export const SECONDS_TO_RESEND = 120;

/** Goes on only with the right code. */
export const withCode = (code: unknown, goOn: () => Reply): Reply =>
  String(code) === ONE_TIME_CODE ? goOn() : refused('کد وارد شده درست نیست.');
