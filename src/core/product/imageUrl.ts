import { decodeOnce } from '#/core/http/path';

/** An address with every segment of its path percent-encoded exactly once. */
export function encodeImageUrl(address: string): string {
  const url = parseUrl(address);
  if (!url) return address.trim().replaceAll(' ', '%20');
  const path = url.pathname.split('/').map(decodeOnce).map(encodeURIComponent).join('/');
  return url.origin + path + url.search + url.hash;
}

export function isSvgImageUrl(address: string | null | undefined): boolean {
  if (!address) return false;
  const path = parseUrl(address)?.pathname ?? address.trim().split('?')[0] ?? '';
  return path.toLowerCase().endsWith('.svg');
}

/** Null also for addresses without an origin, such as files and inline pictures. */
function parseUrl(address: string): URL | null {
  try {
    const url = new URL(address.trim());
    return url.origin === 'null' ? null : url;
  } catch {
    return null;
  }
}
