import { noteChange } from '#/core/requests/cacheKeys';
import { readWhileInView, whileInView, whileSamePerson } from '#/core/requests/whileWanted';
import { storage } from '#/core/storage';
import type { ApiResponse } from './ApiResponse';
import { IS_CAFEBAZAAR, IS_MYKET } from './editions';
import { HttpError } from './HttpError';
import { objectToFormData } from './objectToFormData';
import { sendRequest, type WireReply } from './sendRequest';
import { serializeKey } from './serializeKey';
import { withoutNulls } from './withoutNulls';

type Fields = Record<string, unknown>;
type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

type CacheKey = string | readonly unknown[];

/** What an API module tells about a call. */
export interface HttpRequest {
  /** Relative to the service's base address; a complete one with `isExternal`. */
  url: string;
  params?: object;
  /** The body; a GET carries it in its query. */
  data?: object;
  op?: { method?: Method };
  /** Whether it changes something, where its method says otherwise. */
  isChange?: boolean;
  isFile?: boolean;
  headers?: Record<string, string>;
  /** Another host's address: it gets neither the token nor the app's own headers. */
  isExternal?: boolean;
  /** Sends the token, and a refused token signs the user out. True unless told otherwise. */
  isSecure?: boolean;
  requestCache?: { customKey(pair: RequestPair): CacheKey };
}

export type RequestPair = [
  url: string,
  options: { data?: object; params?: object; headers: Record<string, string>; method?: Method },
];

/** A described call: sent by an action, or handed to the request cache. */
export interface RequestHandle<Body = object> {
  /** Ends the call for good: a cancelled handle can't be sent again. */
  cancel(): void;
  /**
   * For what the user does on a page. What follows runs only while that page is in view and the same
   * person signed in; the call itself is finished, but ends here as a cancelled one.
   */
  fetch(): Promise<ApiResponse<Body>>;
  /** For state and work that outlive pages. What follows runs while the same person is signed in. */
  fetchInBackground(): Promise<ApiResponse<Body>>;
  requestCache: {
    key(): CacheKey;
    serializedKey(): string;
    fetcher(): Promise<ApiResponse<Body>>;
  };
  controller: AbortController;
  req: HttpRequest;
}

/** Describes and sends the calls of one server. */
export class HttpService {
  private authFailed: (() => void) | null = null;

  constructor(readonly baseUrl: string) {}

  /** One callback for calls whose token the server no longer accepts. */
  onAuthFailed(callback: (() => void) | null) {
    this.authFailed = callback;
  }

  get = <Body>(req: HttpRequest) => this.withMethod<Body>('GET', req);
  post = <Body>(req: HttpRequest) => this.withMethod<Body>('POST', req);
  put = <Body>(req: HttpRequest) => this.withMethod<Body>('PUT', req);
  patch = <Body>(req: HttpRequest) => this.withMethod<Body>('PATCH', req);
  del = <Body>(req: HttpRequest) => this.withMethod<Body>('DELETE', req);

  /** Posts `data` as a multipart form. */
  file = <Body>(req: HttpRequest) =>
    this.post<Body>({ ...req, data: objectToFormData(req.data as Fields), isFile: true });

  private withMethod = <Body>(method: Method, req: HttpRequest) =>
    this.request<Body>({ ...req, op: { ...req.op, method } });

  request<Body>(req: HttpRequest): RequestHandle<Body> {
    const controller = new AbortController();
    const pair = describe(req);
    const serializedKey = () => serializeKey(pair);
    const send = () => this.send<Body>(pair, req, controller.signal);
    const isChange = req.isChange ?? !isGet(req);
    // Whatever it changed, the pages that show next ask anew.
    const fetchInBackground = isChange ? () => send().finally(noteChange) : send;
    return {
      req,
      controller,
      cancel: () => controller.abort(),
      fetch: () => (isChange ? whileInView(fetchInBackground()) : readWhileInView(send())),
      fetchInBackground,
      requestCache: {
        key: () => req.requestCache?.customKey(pair) ?? serializedKey(),
        serializedKey,
        fetcher: send,
      },
    };
  }

  private async send<Body>(
    [url, { data, params, headers, method = 'GET' }]: RequestPair,
    { isExternal = false, isSecure = true }: HttpRequest,
    signal: AbortSignal,
  ): Promise<ApiResponse<Body>> {
    const isPersonal = isSecure && !isExternal;
    const token = isPersonal ? storage.getToken()?.[0] : undefined;
    const call = sendRequest({
      method,
      url: withQuery(isExternal ? url : this.baseUrl + url, params),
      headers: isExternal ? headers : { ...headers, ...createAppHeaders(token) },
      body: data instanceof FormData ? data : data && JSON.stringify(data),
      signal,
    });
    const { httpStatus, body } = await (isPersonal ? whileSamePerson(call, isCarriedOut) : call);
    if (isSuccess(httpStatus)) return toApiResponse<Body>(body);

    const isUnauthorized = httpStatus === 401;
    // Several calls may be refused at once; the first has signed the user out.
    if (isUnauthorized && token && token === storage.getToken()?.[0]) this.authFailed?.();
    const message = typeof body.message === 'string' ? body.message : '';
    throw new HttpError(isUnauthorized ? 'unAuthorized' : 'api', message, {
      ...withoutNulls(body),
      code: httpStatus,
    });
  }
}

const isSuccess = (httpStatus: number) => httpStatus >= 200 && httpStatus < 300;

const isCarriedOut = ({ httpStatus, body }: WireReply) =>
  isSuccess(httpStatus) && toApiResponse(body).status;

const isGet = ({ op }: HttpRequest) => !op?.method || op.method === 'GET';

function describe(req: HttpRequest): RequestPair {
  const { url, params, data, op, isFile, headers } = req;
  return [
    url,
    {
      data: isGet(req) ? undefined : data,
      params: isGet(req) && data ? { ...params, ...data } : params,
      headers: {
        Accept: 'application/json',
        'Accept-Charset': 'utf-8',
        ...headers,
        // The boundary of a form is the transport's to choose, and so is the header that names it.
        ...(isFile ? {} : { 'Content-Type': 'application/json; charset=utf-8' }),
      },
      ...op,
    },
  ];
}

const createAppHeaders = (token: string | undefined): Record<string, string> => ({
  ...(token && { Authorization: `Bearer ${token}` }),
  platform: 'application',
  ...(IS_CAFEBAZAAR && { cafeBazaar: 'true' }),
  ...(IS_MYKET && { myKet: 'true' }),
});

function withQuery(url: string, params: object = {}): string {
  const given = Object.entries(params).filter(([, value]) => value !== undefined && value !== null);
  if (given.length === 0) return url;
  const query = given.map(([name, value]) => `${name}=${encodeURIComponent(String(value))}`);
  return `${url}${url.includes('?') ? '&' : '?'}${query.join('&')}`;
}

function toApiResponse<Body>(body: Fields): ApiResponse<Body> {
  const isSuccess = typeof body.code !== 'number' || body.code === 200;
  return {
    ...withoutNulls(body),
    status: 'status' in body ? Boolean(body.status) : isSuccess,
  } as ApiResponse<Body>;
}
