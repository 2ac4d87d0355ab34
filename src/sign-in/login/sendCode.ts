import { accepted } from '#/core/http/accepted';
import { HttpError } from '#/core/http/HttpError';
import { authApi, type SentCode } from '../api/authApi';
import { noteAttempt } from '../api/noteAttempt';

/** Has a one-time code sent, unless an earlier one still holds: the user may go on with that. */
export async function sendCode(mobile: string, captchaToken: string): Promise<SentCode> {
  noteAttempt(mobile);
  try {
    const { data } = accepted(await authApi.otpLogin(mobile, captchaToken).fetch());
    return { mobile: data?.mobile || mobile, remain_time: data?.remain_time };
  } catch (error) {
    const remain_time = secondsOfEarlierCode(error);
    if (!remain_time) throw error;
    return { mobile, remain_time };
  }
}

function secondsOfEarlierCode(error: unknown): number | undefined {
  if (!(error instanceof HttpError) || ![406, 409].includes(error.error.code)) return undefined;
  return (error.error.data as Partial<SentCode> | undefined)?.remain_time;
}
