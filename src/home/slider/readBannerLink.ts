import type { Banner } from '#/catalogue/homeApi';
import { withoutNulls } from '#/core/http/withoutNulls';
import { ScreenKeys } from '#/core/navigation/ScreenKeys';
import type { Destination } from '#/core/navigation/useAppNavigation';

const APP_LINK = 'app:';

/** A route of the app, an outside address, or null for a route that the app lacks. Throws when unreadable. */
export function readBannerLink({ url }: Banner): Destination | string | null {
  if (url === undefined) throw new Error('The banner has no link');
  if (!url.startsWith(APP_LINK)) return url;

  const { screenKey, params } = JSON.parse(url.slice(APP_LINK.length));
  if (!Object.hasOwn(ScreenKeys, screenKey)) return null;
  return [screenKey, readParams(params ?? {})] as Destination;
}

/** The parameters that are no plain values; the whole records that pages hand one another fit in no link. */
const LISTS = ['categories', 'images', 'instructors', 'productType'];
const RECORDS = ['filters', 'params'];

/** A page would fail over a parameter of another kind than it takes. */
function readParams(params: unknown): object {
  if (kindOf(params) !== 'record') throw new Error("The banner's parameters are no record");
  const known = withoutNulls(params as Record<string, unknown>);
  for (const [name, value] of Object.entries(known)) {
    if (value === undefined) continue;
    const expected = LISTS.includes(name) ? 'list' : RECORDS.includes(name) ? 'record' : 'value';
    if (kindOf(value) !== expected) throw new Error(`The banner's ${name} is no ${expected}`);
    if (expected === 'record') readParams(value);
  }
  return known;
}

const kindOf = (value: unknown) =>
  Array.isArray(value) ? 'list' : typeof value === 'object' ? 'record' : 'value';
