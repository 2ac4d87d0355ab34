import { readFileSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { readSettings, type Settings } from '../src/platform/settingNames';
import { createApi } from './api';
import { appStore } from './appStore';
import { calls } from './calls';
import { paymentCalls } from './calls/cart';
import { certificateImages } from './certificateImages';
import { controls } from './controls';
import { drawings } from './drawings';
import { films } from './films';
import { gateway } from './gateway';
import { linkedin } from './linkedin';

interface ServerOptions {
  /** 0 takes any free one. */
  port: number;
  /** The folder of the built app. */
  appFolder?: string;
  settings?: Settings;
}

const SETTINGS_OF_THIS_SERVER: Settings = {
  BASE_URL: '/api/',
  PAYMENT_SERVICE_URL: '/payment-service/api/v1/',
  HEALTH_URL: '/api/health',
};

/** The app's page, with the settings that it finds as `appSettings`. */
function createPage(appFolder: string, settings: Settings) {
  // A closing tag inside a value must not end the script.
  const json = JSON.stringify(settings).replaceAll('<', '\\u003c');
  const page = readFileSync(`${appFolder}/index.html`, 'utf8');
  return page.replace('<!-- settings -->', `<script>globalThis.appSettings = ${json}</script>`);
}

export async function startServer({ port, appFolder = 'dist/web', settings }: ServerOptions) {
  const page = createPage(appFolder, {
    ...SETTINGS_OF_THIS_SERVER,
    ...readSettings(process.env),
    ...settings,
  });

  const app = new Hono()
    .get('/api/health', (context) =>
      context.text('OK', 200, { 'Access-Control-Allow-Origin': '*' }),
    )
    .route('/api/v1/user/exams/certificate/download', certificateImages)
    .route('/api', createApi(calls))
    .route('/payment-service/api/v1', createApi(paymentCalls))
    .route('/__demo', controls)
    .route('/gateway', gateway)
    .route('/app-store', appStore)
    .route('/linkedin', linkedin)
    .route('/files', drawings)
    .route('/files', films)
    .get('/files/*', serveStatic({ root: 'demo-server' }))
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
    .on('GET', ['/files/*', '/_expo/*', '/assets/*'], (context) => context.notFound())
    // Every other path belongs to the app, which opens it as a link.
    .get('*', (context) => context.html(page));

  return new Promise<{ url: string; close(): void }>((resolve, reject) => {
    const server = serve({ fetch: app.fetch, port }, (address: AddressInfo) =>
      resolve({ url: `http://localhost:${address.port}`, close: () => server.close() }),
    );
    server.on('error', reject);
  });
}
