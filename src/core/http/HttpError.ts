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

  constructor(
    kind: Kind,
    message = '',
    details: Record<string, unknown> = {},
    options?: ErrorOptions,
  ) {
    super(message, options);
    this.name = 'HttpError';
    this.error = { code: 0, ...details, status: false };
    this.unAuthorized = kind === 'unAuthorized';
    this.api = kind === 'api';
    this.request = kind === 'request' || kind === 'canceled';
    this.canceled = kind === 'canceled';
  }
}

/** Whether a call ended because nobody waits for it any more. */
export const isCanceled = (failure: unknown): failure is HttpError =>
  failure instanceof HttpError && failure.canceled;

/** What the user has to be told of a failure: of a cancelled call nothing, unless a change failed with it. */
export const readUntold = (failure: unknown): unknown =>
  isCanceled(failure) ? failure.cause : failure;

/** Whether the server did what a cancelled call asked for, though its sender is gone. */
export const wasCarriedOut = (failure: unknown): boolean =>
  isCanceled(failure) && failure.error.isCarriedOut === true;
