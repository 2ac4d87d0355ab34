import type { MiddlewareHandler } from 'hono';

/** This machine, and the name that it has in an emulated phone. */
const HOSTS = ['localhost', '127.0.0.1', '[::1]', '10.0.2.2'];

/** Any web site that is open beside the app could else read what was typed here, and plant replies. */
export const onlyFromHere: MiddlewareHandler = async (context, next) => {
  const { hostname, origin } = new URL(context.req.url);
  const caller = context.req.header('origin') ?? origin;
  if (!HOSTS.includes(hostname) || caller !== origin)
    return context.text('Only for this machine', 403);
  await next();
};
