declare global {
  /** The bundler's own loader of the scripts that screens have for themselves. */
  var __loadBundleAsync: (path: string) => Promise<void>;
}

/**
 * What several screens share is a script of its own, which the page only names: Home stands without it,
 * and the first other screen brings it along.
 */
export function loadSharedScriptLater() {
  const address = document.querySelector<HTMLLinkElement>('#shared-script')?.getAttribute('href');
  if (!address) return;
  const load = globalThis.__loadBundleAsync;
  globalThis.__loadBundleAsync = async (path) => {
    await load(address);
    await load(path);
  };
}
