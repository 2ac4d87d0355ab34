import { use, useState } from 'react';
import { AuthContext } from '#/core/auth/useAuth';

/**
 * Whether the former reply may show while another one about the same is on its way. A guest's may
 * stay for whoever signs in; of a user nothing outlives the sign-out.
 */
export function useKeptReply(isKept = false, subject = '') {
  const userId = isKept ? use(AuthContext).userId : null;
  const [shown, setShown] = useState({ userId, subject });
  const isGuests = shown.userId === null;
  return {
    mayShow: isKept && shown.subject === subject && (isGuests || shown.userId === userId),
    /** Takes what is shown now. */
    note(reply: unknown) {
      if (reply === undefined) return;
      if (shown.userId !== userId || shown.subject !== subject) setShown({ userId, subject });
    },
  };
}
