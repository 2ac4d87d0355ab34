import type { Context } from 'hono';

/** Ends a call without the rest of its answer, as a network does that goes away. */
export function breakConnection(context: Context) {
  const { incoming } = context.env as { incoming: { socket: { destroy(): void } } };
  incoming.socket.destroy();
}
