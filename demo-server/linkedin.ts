/*
 * Offers one button for each account that has an email, plus one to cancel. A click hands the
 * parent frame the full return address, with either a code or an error in its query. The app then
 * posts the code to get a token, which is the same text again, so nothing is stored between the
 * two calls.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import { accounts } from './accounts';
import { htmlPage } from './htmlPage';

/** Stands in for LinkedIn's sign-in. Its code, and then its token, is the address of the account. */
export const linkedin = new Hono()
  .get('/authorization', (context) => {
    const { redirect_uri = '', state = '' } = context.req.query();
    // Every answer carries the caller's state back unchanged. With state "x", cancelling gives
    // "?error=user_cancelled_login&state=x" after redirect_uri, which must have no query of its
    // own.
    const choice = (text: string, answer: Record<string, string>) =>
      html`<button value="${redirect_uri}?${new URLSearchParams({ ...answer, state })}">
        ${text}
      </button>`;
    return context.html(
      htmlPage(
        'ورود نمایشی با لینکدین',
        html`<h1>ورود نمایشی با لینکدین</h1>
          ${accounts.value
            .filter(({ email }) => email)
            .map(({ email, firstName, lastName }) =>
              choice(`${firstName} ${lastName}`, { code: email }),
            )}
          ${choice('انصراف', { error: 'user_cancelled_login' })}
          <script>
            // The app shows this page in a frame and takes the address from there.
            onclick = ({ target }) => target.value && parent.postMessage(target.value, '*');
          </script>`,
      ),
    );
  })
  .post('/accessToken', async (context) => {
    const { code } = await context.req.parseBody();
    return context.json({ access_token: code });
  });
