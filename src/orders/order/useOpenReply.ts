import { useOpenUrl } from '#/core/appConfig/useOpenUrl';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { accepted } from '#/core/http/accepted';

/** Opens the page that a reply names, such as the bank's. Without one the call has failed. */
export function useOpenReply() {
  const { openUrl } = useOpenUrl();
  return async <Body>(
    reply: ApiResponse<Body>,
    urlOf: (reply: ApiResponse<Body>) => string | undefined,
  ) => {
    const url = urlOf(accepted(reply));
    if (!url) throw new Error(reply.message);
    await openUrl(url);
  };
}
