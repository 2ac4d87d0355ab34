import { Hono } from 'hono';
import { resetState } from './state';

/** What a test asks the server to do with the calls to come. */
export interface Override {
  method?: string;
  /** Relative to the API's base, without its query; may end in "*". "files/…" names a lesson's film. */
  path: string;
  status?: number;
  body?: unknown;
  /** Milliseconds before the answer. */
  delay?: number;
  /** Break the connection instead of answering. */
  drop?: boolean;
  /** Break the connection in the middle of a film. */
  breakOff?: boolean;
  /** How many calls it serves; without it, all. */
  times?: number;
}

export interface ReceivedRequest {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
  at: number;
}

let overrides: Override[] = [];
let requests: ReceivedRequest[] = [];

export function logRequest(request: ReceivedRequest) {
  requests.push(request);
}

const servesPath = (pattern: string, path: string) =>
  pattern.endsWith('*') ? path.startsWith(pattern.slice(0, -1)) : pattern === path;

/** The newest override for a call; each use counts. */
export function takeOverride(method: string, path: string): Override | undefined {
  const match = overrides.findLast(
    (override) =>
      (override.method ?? method).toUpperCase() === method && servesPath(override.path, path),
  );
  if (match?.times !== undefined) {
    match.times -= 1;
    if (match.times <= 0) overrides = overrides.filter((override) => override !== match);
  }
  return match;
}

export const controls = new Hono()
  .post('/replies', async (context) => {
    overrides.push(await context.req.json<Override>());
    return context.json({ status: true });
  })
  .delete('/replies', (context) => {
    overrides = [];
    return context.json({ status: true });
  })
  .get('/requests', (context) => context.json(requests))
  .delete('/requests', (context) => {
    requests = [];
    return context.json({ status: true });
  })
  .post('/reset', (context) => {
    overrides = [];
    requests = [];
    resetState();
    return context.json({ status: true });
  });
