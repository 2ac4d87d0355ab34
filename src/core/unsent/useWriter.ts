import { useState } from 'react';
import { useAuth } from '#/core/auth/useAuth';

/**
 * Whose words are written here: also once their session has ended. `turn` changes when somebody else
 * signs in, who must not find them; a guest who signs in writes on.
 */
export function useWriter() {
  const { userId } = useAuth();
  const [writer, setWriter] = useState({ id: userId, turn: 0 });
  if (userId === null || userId === writer.id) return writer;
  const next = { id: userId, turn: writer.turn + Number(writer.id !== null) };
  setWriter(next);
  return next;
}
