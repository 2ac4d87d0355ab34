import { use, useState } from 'react';
import { AuthContext } from '#/core/auth/useAuth';

/**
 * Whether the former reply may show while another one about the same is on its way. A guest's may
 * stay for whoever signs in; of a user nothing outlives the sign-out.
 */
export function useKeptReply(isKept = false) {
  const userId = isKept ? use(AuthContext).userId : null;
  const [shownTo, setShownTo] = useState(userId);
  return {
    mayShow: isKept && (shownTo === null || shownTo === userId),
    /** Takes what is shown now. */
    note(reply: unknown) {
      if (reply !== undefined && shownTo !== userId) setShownTo(userId);
    },
  };
}
