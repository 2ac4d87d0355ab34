/*
 * Holds the steps of LinkedIn's authorization-code flow that need no React. A state goes out in
 * the authorization address, the address that comes back is read into an answer, and a code in it
 * is traded for an access token.
 */
import { WEBSITE_HOST } from '#/core/websiteHost';
import { LINKEDIN_ADDRESS } from '#/platform/linkedinAddress';
import { createRandomId } from '#/platform/randomId';
import { settings } from '#/platform/settings';

/**
 * Sent both when asking for the code and when exchanging it: OAuth wants the two to be the same.
 */
const RETURN_ADDRESS = `https://${WEBSITE_HOST}/api/linkedin`;
const RETURN_PATHS = ['/api/linkedin', '/register'];

/** What LinkedIn adds to the address that it returns to. */
export interface LinkedinAnswer {
  state?: string;
  error?: string;
  code?: string;
  access_token?: string;
}

/** Comes back with the answer, which tells it from one that somebody else asked for. */
export const createState = () => JSON.stringify({ redirect: '/register', id: createRandomId() });

export const createAuthorizationAddress = (state: string) =>
  `${LINKEDIN_ADDRESS}authorization?${encodeForm({
    response_type: 'code',
    client_id: settings.LINKEDIN_CLIENT_ID,
    redirect_uri: RETURN_ADDRESS,
    state,
    scope: 'openid profile email',
  })}`;

/** LinkedIn's answer, when the address is one of the platform's that it returns to. */
export function readAnswer(address: string): LinkedinAnswer | undefined {
  const { hostname, pathname, searchParams, hash } = new URL(address);
  const isOurs = `.${hostname}`.endsWith(`.${WEBSITE_HOST}`);
  if (!isOurs || !RETURN_PATHS.some((path) => pathname.startsWith(path))) return undefined;
  // Joins query and fragment, and the fragment wins where both have a name. A return without
  // parameters gives an empty object, which still differs from undefined.
  return Object.fromEntries([...searchParams, ...new URLSearchParams(hash.slice(1))]);
}

export async function exchangeCodeForToken(code: string, signal: AbortSignal): Promise<string> {
  const reply = await fetch(`${LINKEDIN_ADDRESS}accessToken`, {
    method: 'POST',
    signal,
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
    body: encodeForm({
      grant_type: 'authorization_code',
      code,
      client_id: settings.LINKEDIN_CLIENT_ID,
      client_secret: settings.LINKEDIN_CLIENT_SECRET,
      redirect_uri: RETURN_ADDRESS,
    }),
  });
  const { access_token } = await reply.json();
  // The status is not looked at: a JSON reply without a token ends here, whatever its code.
  if (!access_token) throw new Error('LinkedIn gave no access token.');
  return access_token;
}

/**
 * A missing value is sent as an empty one, `name=`.
 */
const encodeForm = (fields: Record<string, string | undefined>) =>
  Object.entries(fields)
    .map(([name, value = '']) => `${name}=${encodeURIComponent(value)}`)
    .join('&');
