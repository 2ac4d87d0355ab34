interface Details {
  /** The HTTP status, or 0 when no reply came. */
  code: number;
  status: false;
  message?: string;
  /** An HTTP error reply hands over every field of its body. */
  [field: string]: unknown;
}

type Kind = 'unAuthorized' | 'api' | 'request' | 'canceled';

/** Every way in which a call can fail. `message` is meant for the user and may be empty. */
export class HttpError extends Error {
  readonly error: Details;
  /** The reply had the HTTP status 401. */
  readonly unAuthorized: boolean;
  /** The reply had another failing HTTP status. */
  readonly api: boolean;
  /** No reply came. */
  readonly request: boolean;
  /** The call was cancelled or failed before it was sent, or nobody waits for its reply any more. */
  readonly canceled: boolean;

  constructor(kind: Kind, message = '', details: Record<string, unknown> = {}) {
    super(message);
    this.name = 'HttpError';
    this.error = { code: 0, ...details, status: false };
    this.unAuthorized = kind === 'unAuthorized';
    this.api = kind === 'api';
    this.request = kind === 'request' || kind === 'canceled';
    this.canceled = kind === 'canceled';
  }
}

/** Whether a call ended because nobody waits for it: there is nothing to tell then. */
export const isCanceled = (failure: unknown) => failure instanceof HttpError && failure.canceled;
