/*
 * Signs accounts in by one-time code, password or a linked service, and handles what happens when
 * too many devices are in use. A sign-in that finds no room answers with a temp_id instead of a
 * token. With that id the caller lists the devices, signs one out, and then trades the id for a
 * token at v1/auth/token. The accounts list is shared state, which grows when an unknown number
 * passes the code.
 */
import { type Account, accounts, createAccount, tokenOf } from '../accounts';
import { type CallTable, Refusal, type Reply, refused, signedIn } from '../call';
import { devicesOf, findHeldBack, hasRoom, heldBackId, signOutDevice } from '../devices';
import { SECONDS_TO_RESEND, secondsToResend, sendCode, withCode } from '../oneTimeCode';

/**
 * Brings a number to one form: +98912, 0912 and 912 at the start all become 0912. Text that does
 * not begin like this, such as most email addresses, comes back unchanged.
 */
const toMobile = (text: unknown) => String(text).replace(/^(\+98|0)?9/, '09');

/**
 * The email is compared with the text as it was given, since toMobile could alter one that starts
 * with 9. An account without an email is skipped, or an empty username would match it.
 */
const findAccount = (username: unknown) =>
  accounts.value.find(
    ({ mobile, email }) => mobile === toMobile(username) || (email && email === username),
  );

/** Whoever signs in with an unknown number has an account from then on. */
function accountOfMobile(mobile: string): Account {
  const known = findAccount(mobile);
  if (known) return known;
  // Ids follow the length of the list: with three accounts the next one is 4. This holds while
  // accounts are numbered from 1 without gaps and none is removed.
  const created = createAccount(accounts.value.length + 1, mobile);
  accounts.value.push(created);
  return created;
}

const signIn = (account: Account): Reply => ({
  data: { token: tokenOf(account), user: { id: account.id } },
});

/**
 * A full account still gets a reply, not an exception: the refusal's fields, plus data that says
 * the code was right and carries the temp_id.
 */
const signInWhenThereIsRoom = (account: Account): Reply =>
  hasRoom(account)
    ? signIn(account)
    : {
        ...refused('حساب شما روی چند دستگاه دیگر باز است.'),
        data: { is_verified: true, temp_id: heldBackId(account) },
      };

/**
 * Unlike a mobile number, an unknown email is refused and creates no account.
 */
const signInWithEmail = (email: unknown): Reply => {
  const account = findAccount(email);
  return account ? signInWhenThereIsRoom(account) : refused('این حساب شناخته نشد.');
};

export const signInCalls: CallTable = {
  'POST v1/auth/otp'({ body }) {
    const mobile = toMobile(body.mobile);
    const remain_time = secondsToResend(mobile);
    // Any seconds left mean that an earlier code is still running, so no second one is sent; the
    // caller gets the rest of the wait for its countdown.
    if (remain_time) {
      throw new Refusal(409, 'کدی که پیش‌تر فرستادیم هنوز معتبر است.', { data: { remain_time } });
    }
    return { data: { mobile, remain_time: sendCode(mobile) } };
  },
  'POST v1/auth/otp/validate': ({ body }) =>
    withCode(body.code, () => signInWhenThereIsRoom(accountOfMobile(toMobile(body.username)))),

  'POST v1/auth/basic'({ body }) {
    const account = findAccount(body.username);
    // An account without a password stops here. Without that first test, a body lacking a password
    // would equal the missing one and sign in.
    if (!account?.password || account.password !== body.password) {
      return refused('نام کاربری یا رمز عبور درست نیست.');
    }
    if (hasRoom(account)) return signIn(account);
    // Lack of room is thrown as a 409 here, whereas the code and email sign-ins return it as a
    // reply.
    throw new Refusal(409, 'حساب شما روی چند دستگاه دیگر باز است.', {
      data: { temp_id: heldBackId(account) },
    });
  },
  // The token of a demo account elsewhere is its address.
  'POST v1/auth/social-front/google': ({ body }) => signInWithEmail(body.access_token),
  'POST v1/auth/social-front/linkedin': ({ body }) => signInWithEmail(body.access_token),
  'POST v1/auth/token'({ body }) {
    const account = findHeldBack(body.temp_id);
    // The temp_id alone is not enough: room is checked again, so the caller must sign a device out
    // first.
    return account && hasRoom(account) ? signIn(account) : refused('هنوز جایی باز نشده است.');
  },
  'POST v1/auth/logout': signedIn(() => ({})),

  'POST v1/auth/password/forgot'({ body }) {
    const account = findAccount(body.username);
    if (!account) throw new Refusal(404, 'این حساب یافت نشد.');
    if (body.verify_type === 'token') {
      return { message: 'لینک بازیابی فرستاده شد.', data: { email: account.email } };
    }
    return { data: { mobile: account.mobile, remain_time: sendCode(account.mobile) } };
  },
  'POST v1/auth/password/change'({ body }) {
    const account = findAccount(body.username);
    if (!account || body.code === 'expired') throw new Refusal(410, 'این لینک منقضی شده است.');
    account.password = String(body.password);
    return signIn(account);
  },

  'POST v1/users/devices/otp': () => ({ data: { remain_time: SECONDS_TO_RESEND } }),
  'POST v1/users/devices/otp/validate': ({ body }) =>
    withCode(body.code, () => {
      const account = findAccount(body.username);
      return account ? { data: { temp_id: heldBackId(account) } } : refused('این حساب یافت نشد.');
    }),
  'POST v1/users/devices/get': ({ body }) => ({
    data: { devices: devicesOf(findHeldBack(body.temp_id)) },
  }),
  'POST v1/users/devices/logout'({ body }) {
    const account = findHeldBack(body.temp_id);
    if (!account) return refused('این ورود دیگر معتبر نیست.');
    signOutDevice(account, body.token_id);
    // Asked after the device is gone, so the answer already counts the freed place.
    return { data: { can_login: hasRoom(account) } };
  },
};
