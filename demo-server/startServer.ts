import type { AddressInfo } from 'node:net';
import { serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import type { Settings } from '../src/platform/settingNames';
import { createPage } from './createPage';
import { platform } from './platform';

interface ServerOptions {
  /** 0 takes any free one. */
  port: number;
  /** The folder of the built app. */
  appFolder?: string;
  settings?: Settings;
}

export async function startServer({ port, appFolder = 'dist/web', settings }: ServerOptions) {
  const page = createPage(`${appFolder}/index.html`, settings);

  const app = new Hono()
    .route('/', platform)
    .get(
      '/_expo/*',
      serveStatic({
        root: appFolder,
        precompressed: true,
        // Their names change with them.
        onFound: (_, context) => context.header('Cache-Control', 'max-age=31536000, immutable'),
      }),
    )
    .get('/assets/*', serveStatic({ root: appFolder }))
    .on('GET', ['/_expo/*', '/assets/*'], (context) => context.notFound())
    // Every other path belongs to the app, which opens it as a link.
    .get('*', (context) => context.html(page));

  return new Promise<{ url: string; close(): void }>((resolve, reject) => {
    const server = serve(
      { fetch: app.fetch, port, hostname: '127.0.0.1' },
      (address: AddressInfo) =>
        resolve({ url: `http://localhost:${address.port}`, close: () => server.close() }),
    );
    server.on('error', reject);
  });
}
