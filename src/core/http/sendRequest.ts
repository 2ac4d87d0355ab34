import { HttpError } from './HttpError';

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

interface WireReply {
  httpStatus: number;
  /** The fields of a JSON body; none when it is something else. */
  body: Record<string, unknown>;
}

/** Puts one call on the wire. Rejects only when no reply came. */
export async function sendRequest({ url, signal, ...init }: WireRequest): Promise<WireReply> {
  if (signal.aborted) throw new HttpError('canceled');
  const timeout = init.body instanceof FormData ? UPLOAD_TIMEOUT_MS : TIMEOUT_MS;
  try {
    const reply = await fetch(url, {
      ...init,
      signal: AbortSignal.any([signal, AbortSignal.timeout(timeout)]),
    });
    const text = await reply.text();
    if (reply.ok && isWebPage(text)) throw new Error('Something on the way answered.');
    return { httpStatus: reply.status, body: readFields(text) };
  } catch {
    throw new HttpError('request', '', { message: signal.aborted ? '' : 'Network Error' });
  }
}

/** A network's login or a maintenance page: the call never reached the platform. */
const isWebPage = (text: string) => /^\s*<(!doctype html|html)\b/i.test(text);

function readFields(text: string): Record<string, unknown> {
  try {
    const body: unknown = JSON.parse(text);
    return typeof body === 'object' && body !== null && !Array.isArray(body) ? { ...body } : {};
  } catch {
    return {};
  }
}
