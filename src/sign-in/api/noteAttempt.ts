import { normalizeIdentifier } from '#/core/validation/validators';

let latest = '';

/**
 * Notes for whom a sign-in was begun: a code that is asked for begins one, too. Tells later whether nobody
 * else's has been begun since.
 */
export function noteAttempt(name: string): () => boolean {
  const attempt = normalizeIdentifier(name);
  latest = attempt;
  return () => latest === attempt;
}
