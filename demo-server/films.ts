import { readFile } from 'node:fs/promises';
import { setTimeout as wait } from 'node:timers/promises';
import { Hono } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import { breakConnection } from './breakConnection';
import { takeOverride } from './controls';

/** Bytes that come together, and the time between: a good connection of a phone. */
const PORTION = 64 * 1024;
const PAUSE_MS = 40;

/**
 * Whole films come at a phone's pace, so that one can watch a download. Players ask for parts, which
 * are served like any file.
 */
export const films = new Hono().get('/:film{lesson-\\d+\\.mp4}', async (context, next) => {
  const film = context.req.param('film');
  const override = takeOverride('GET', `files/${film}`);
  if (override?.delay) await wait(override.delay);
  if (override?.status) return context.body(null, override.status as ContentfulStatusCode);
  if (context.req.header('range')) return next();

  const bytes = await readFile(`demo-server/files/${film}`);
  const end = override?.breakOff ? bytes.length / 2 : bytes.length;
  let sent = 0;
  const body = new ReadableStream<Uint8Array>({
    async pull(controller) {
      await wait(PAUSE_MS);
      controller.enqueue(bytes.subarray(sent, sent + PORTION));
      sent += PORTION;
      if (sent < end) return;
      if (override?.breakOff) breakConnection(context);
      else controller.close();
    },
  });
  return context.body(body, 200, {
    'Content-Type': 'video/mp4',
    'Content-Length': String(bytes.length),
  });
});
