import { WEBSITE_HOST } from '#/core/websiteHost';

/** The whole address of what a text of the server shows or leads to, which may name a place on the web site. */
export function completeAddress(address = ''): string {
  const given = address.trim();
  if (given.startsWith('//')) return `https:${given}`;
  return given.startsWith('/') ? `https://${WEBSITE_HOST}${given}` : given;
}
