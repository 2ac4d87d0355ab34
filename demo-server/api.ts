/*
 * Turns a table of calls into a Hono app. A request is first logged and may be delayed, answered
 * or cut off by an override; otherwise it reaches its entry in the table, whose reply goes out in
 * the envelope with HTTP 200. Errors thrown on the way end in onError. The order of registration
 * matters: logging first, then the table, and the catch-all last.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { Hono, type HonoRequest } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import { accountOfToken } from './accounts';
import { breakConnection } from './breakConnection';
import { type CallTable, Refusal, type Reply } from './call';
import { logRequest, takeOverride } from './controls';

/**
 * Gives an empty record for a GET or an empty body, and throws a 400 for text that isn't JSON.
 * Both the log and the handler call it for the same request, which works because Hono caches a
 * body it has read.
 */
async function readBody(request: HonoRequest): Promise<Record<string, unknown>> {
  if (request.method === 'GET') return {};
  if (request.header('content-type')?.startsWith('multipart/form-data')) {
    return request.parseBody({ all: true });
  }
  const text = await request.text();
  if (!text) return {};
  try {
    return JSON.parse(text);
  } catch {
    throw new Refusal(400, 'بدنه درخواست خوانا نیست.');
  }
}

/** Of a file a test wants to know what came, not its bytes. */
const describeFiles = (_: string, value: unknown) =>
  value instanceof File ? { name: value.name, type: value.type, size: value.size } : value;

/** Calls name this server's files and pages by their path; phones need the whole address. */
const withOwnAddresses = (reply: Reply, requestUrl: string) =>
  JSON.stringify(reply).replaceAll(/"\/(?=(files|gateway)\/)/g, `"${new URL(requestUrl).origin}/`);

/** Serves a table of calls in the platform's envelope. */
export function createApi(calls: CallTable) {
  const api = new Hono();

  api.use(async (context, next) => {
    const { method } = context.req;
    // Strips the mount point: /api/v1/cart becomes v1/cart, while
    // /payment-service/api/v1/payment/check-eligibility becomes payment/check-eligibility.
    const path = context.req.path.replace(/^\/(payment-service\/)?api\/(v1\/(?=payment\/))?/, '');
    logRequest({
      method,
      path,
      query: context.req.query(),
      headers: context.req.header(),
      body: JSON.parse(
        JSON.stringify(await readBody(context.req).catch(() => null), describeFiles),
      ),
      at: Date.now(),
    });
    const override = takeOverride(method, path);
    if (override?.delay) await wait(override.delay);
    if (override?.drop) {
      breakConnection(context);
      return new Response(null);
    }
    // An override with only a delay goes on to the real call. One with just a status gets an empty
    // object as its body, and one with just a body gets 200.
    if (override?.body === undefined && override?.status === undefined) return next();
    return context.json(override.body ?? {}, (override.status ?? 200) as ContentfulStatusCode);
  });

  for (const [name, answer] of Object.entries(calls)) {
    const [method = '', path = ''] = name.split(' ');
    api.on(method, `/${path}`, async (context) => {
      const token = context.req.header('authorization')?.replace('Bearer ', '') ?? '';
      const reply = await answer({
        params: context.req.param() as Record<string, string>,
        query: context.req.query(),
        body: await readBody(context.req),
        account: accountOfToken(token),
      });
      // The reply is spread last, so a refused one turns status to false, still under HTTP 200.
      return context.body(withOwnAddresses({ status: true, ...reply }, context.req.url), 200, {
        'Content-Type': 'application/json; charset=utf-8',
      });
    });
  }

  api.all('*', (context) => {
    console.warn(`Unknown call: ${context.req.method} ${context.req.path}`);
    return context.json({ status: false, message: 'این درخواست شناخته نشد.' }, 404);
  });

  api.onError((error, context) => {
    if (error instanceof Refusal) {
      const body = { status: false, message: error.message, ...error.fields };
      return context.json(body, error.httpStatus as ContentfulStatusCode);
    }
    console.error(error);
    return context.json({ status: false, message: 'خطایی در سرور رخ داد.' }, 500);
  });

  return api;
}
