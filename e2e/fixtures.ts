import { test as base } from '@playwright/test';
import type { Override, ReceivedRequest } from '../demo-server/controls';
import { startServer } from '../demo-server/startServer';

/** The controls of this worker's demo server. */
export interface DemoServer {
  url: string;
  reply(override: Override): Promise<void>;
  requests(): Promise<ReceivedRequest[]>;
}

export const test = base.extend<{ server: DemoServer }, { serverUrl: string; galleryUrl: string }>({
  /** The developers' page, for what a widget does on its own. */
  galleryUrl: [
    // biome-ignore lint/correctness/noEmptyPattern: the runner reads the wanted fixtures from the pattern
    async ({}, use) => {
      if (process.env.GALLERY_URL) return use(process.env.GALLERY_URL);
      const server = await startServer({ port: 0, appFolder: 'dist/gallery' });
      await use(server.url);
      server.close();
    },
    { scope: 'worker' },
  ],
  serverUrl: [
    // biome-ignore lint/correctness/noEmptyPattern: the runner reads the wanted fixtures from the pattern
    async ({}, use) => {
      if (process.env.APP_URL) return use(process.env.APP_URL);
      const server = await startServer({ port: 0 });
      await use(server.url);
      server.close();
    },
    { scope: 'worker' },
  ],
  baseURL: async ({ serverUrl }, use) => use(serverUrl),
  server: [
    async ({ serverUrl }, use) => {
      const control = (method: string, path: string, body?: unknown) =>
        fetch(`${serverUrl}/__demo/${path}`, { method, body: JSON.stringify(body) });
      await control('POST', 'reset');
      await use({
        url: serverUrl,
        reply: async (override) => {
          await control('POST', 'replies', override);
        },
        requests: async () => (await control('GET', 'requests')).json(),
      });
    },
    { auto: true },
  ],
});

export { expect } from '@playwright/test';
