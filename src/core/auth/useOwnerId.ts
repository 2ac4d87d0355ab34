import { useState } from 'react';
import { useAuth } from './useAuth';

/** Whose a page or a text is. A guest's becomes theirs as they sign in; nobody's ever becomes another's. */
export function useOwnerId(): number | null {
  const { userId } = useAuth();
  const [ownerId, setOwnerId] = useState(userId);
  if (ownerId !== null || userId === null) return ownerId;
  setOwnerId(userId);
  return userId;
}
