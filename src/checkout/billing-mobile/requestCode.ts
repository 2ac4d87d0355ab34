import { type BillingMobileReply, cartApi } from '#/core/api/cartApi';
import { accepted } from '#/core/http/accepted';
import { HttpError } from '#/core/http/HttpError';

/** Has a code sent to a number. One that was sent a moment ago will do as well. */
export async function requestCode(mobile: string): Promise<BillingMobileReply> {
  try {
    const call = cartApi.credentials({ mobile: mobile || undefined });
    return withNumber(accepted(await call.fetch()).data?.mobile, mobile);
  } catch (error) {
    const former = findFormerCode(error);
    if (!former) throw error;
    if (!former.status) throw new Error(former.message);
    return withNumber(former, mobile);
  }
}

const withNumber = (sent: BillingMobileReply | undefined, mobile: string): BillingMobileReply => ({
  ...sent,
  mobile: sent?.mobile || mobile,
});

/** The server refuses another code so soon, and tells of the former one in the same words. */
function findFormerCode(failure: unknown): BillingMobileReply | undefined {
  if (!(failure instanceof HttpError) || failure.error.code !== 422) return;
  return (failure.error.data as { mobile?: BillingMobileReply } | undefined)?.mobile;
}
