/**
 * Fetches the scripts of all screens into the browser's cache, one after the other and behind whatever
 * else is wanted: a page that was never opened before opens without a connection, too.
 */
export async function fetchScreensAhead(): Promise<void> {
  // While the app is being changed, each script is made when it is first wanted.
  if (__DEV__) return;
  const list = await fetch('/assets/screens.json');
  const addresses: string[] = await list.json();
  for (const address of addresses) {
    const script = await fetch(address, { priority: 'low' });
    await script.arrayBuffer();
  }
}
