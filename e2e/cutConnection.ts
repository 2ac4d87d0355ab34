import type { BrowserContext } from '@playwright/test';

/** The app itself is on the device; everything of the platform is out of reach. */
export async function cutConnection(context: BrowserContext) {
  await context.setOffline(true);
  await context.route('**/*', async (route) => {
    const address = route.request().url();
    if (/\/(api|files)\//.test(address)) return route.abort('internetdisconnected');
    const reply = await fetch(address);
    await route.fulfill({
      status: reply.status,
      contentType: reply.headers.get('content-type') ?? undefined,
      body: Buffer.from(await reply.arrayBuffer()),
    });
  });
}
