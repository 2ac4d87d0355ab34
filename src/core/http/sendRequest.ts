import { t } from '#/texts/t';
import { HttpError } from './HttpError';
import { isRecord } from './isRecord';

const TIMEOUT_MS = 30_000;
/** Four megabytes of pictures take that long on a slow connection. */
const UPLOAD_TIMEOUT_MS = 180_000;

interface WireRequest {
  method: string;
  url: string;
  headers: Record<string, string>;
  body?: string | FormData;
  signal: AbortSignal;
}

export interface WireReply {
  httpStatus: number;
  /** The fields of a JSON body; none when it is something else. */
  body: Record<string, unknown>;
}

/** Puts one call on the wire. Rejects only when no reply came, or not the whole of it. */
export async function sendRequest({ url, signal, ...init }: WireRequest): Promise<WireReply> {
  if (signal.aborted) throw new HttpError('canceled');
  const timeout = init.body instanceof FormData ? UPLOAD_TIMEOUT_MS : TIMEOUT_MS;
  const end = AbortSignal.any([signal, AbortSignal.timeout(timeout)]);
  try {
    const reply = await fetch(url, { ...init, signal: end });
    const text = await reply.text();
    const content = parseJson(text);
    // A phone hands over the half of a reply that broke off, or timed out, as if it were the whole.
    const isHalf = content === undefined && saysJson(reply);
    if (end.aborted || (reply.ok && (isHalf || isWebPage(text)))) {
      throw new Error('The reply of the platform never arrived.');
    }
    return { httpStatus: reply.status, body: isRecord(content) ? content : {} };
  } catch (error) {
    const message = isForItsDate(error) ? t('errors.wrongDate') : '';
    throw new HttpError('request', message, { message: signal.aborted ? '' : 'Network Error' });
  }
}

/** Android's words where the phone's date lies outside of those in the server's certificate. */
const isForItsDate = (error: unknown) =>
  error instanceof Error && error.message.includes('Chain validation failed');

/** Nothing at all is no JSON, either, unless the server says that there is nothing. */
const saysJson = ({ status, headers }: Response) =>
  /json/i.test(headers.get('Content-Type') ?? '') &&
  status !== 204 &&
  headers.get('Content-Length') !== '0';

/** A network's login or a maintenance page: the call never reached the platform. */
const isWebPage = (text: string) => /^\s*<(!doctype html|html)\b/i.test(text);

function parseJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}
