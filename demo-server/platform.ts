/*
 * Joins the demo server's parts under their paths, and the order of the routes matters. The check
 * of the caller is registered first, so it runs before any of them. The certificate images precede
 * the general API, whose path covers theirs. Under /files, films pass requests for a range on to
 * the static files, and the closing 404 keeps unknown files from reaching the app's page, which
 * startServer gives for other paths.
 */
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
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
import { onlyFromHere } from './onlyFromHere';

/** All that the course platform answers; whoever serves the app adds its page. */
export const platform = new Hono()
  .use(onlyFromHere)
  .get('/api/health', (context) => context.text('OK'))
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
  .get('/files/*', (context) => context.notFound());

/**
 * Expects a path, not a full URL, with a slash after the first part: "/gateway/48406" matches,
 * "/gateway" and "/filesystem/a" do not.
 */
export const isForPlatform = (address: string) =>
  /^\/(api|payment-service|__demo|gateway|app-store|linkedin|files)\//.test(address);
