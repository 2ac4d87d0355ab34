import type { Account } from './accounts';

/** One received call, as the functions in `calls/` see it. */
export interface Call {
  params: Record<string, string>;
  query: Record<string, string>;
  /** The JSON body, or the fields of a form; an empty record when there is none. */
  body: Record<string, unknown>;
  account: Account | null;
}

/** The envelope of a reply; `status` is true unless told otherwise. */
export type Reply = { status?: boolean; message?: string; data?: unknown } & Record<
  string,
  unknown
>;

/** Thrown by a call that the platform would refuse with an HTTP error. */
export class Refusal extends Error {
  constructor(
    readonly httpStatus: number,
    message: string,
    readonly fields: Record<string, unknown> = {},
  ) {
    super(message);
  }
}

/** What a call names; where there is no such thing, the platform answers 404. */
export function existing<T>(thing: T | undefined, name: string): T {
  if (!thing) throw new Refusal(404, `این ${name} پیدا نشد.`);
  return thing;
}

type Answer = (call: Call) => Reply | Promise<Reply>;

/** Calls by "METHOD path", the path relative to the API's base: `'GET v1/product/:id/show'`. */
export type CallTable = Record<string, Answer>;

/** A call for signed-in people only: without a valid token it answers 401. */
export const signedIn =
  (answer: (call: Call & { account: Account }) => Reply | Promise<Reply>): Answer =>
  (call) => {
    if (!call.account) throw new Refusal(401, 'برای ادامه وارد حساب کاربری خود شوید.');
    return answer({ ...call, account: call.account });
  };

export const refused = (message: string): Reply => ({ status: false, message });
