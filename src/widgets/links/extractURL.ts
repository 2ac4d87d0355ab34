type Texts = Record<string, string>;

type ExtractedURL =
  | { isExternal: true }
  | { isExternal: false; screen: 'Explore'; pathParams: Texts; queryParams: Texts }
  | { isExternal: false; screen: 'ProductInfo'; pathParams: { slug: string }; queryParams: Texts };

/** Tells the web addresses of the search and of a course from all others, whatever their host. */
export function extractURL(address: string): ExtractedURL {
  if (!URL.canParse(address)) return { isExternal: true };
  const queryParams = Object.fromEntries(new URL(address).searchParams);

  if (/\/explore\/?[^/]+/.test(address)) {
    return { isExternal: false, screen: 'Explore', pathParams: {}, queryParams };
  }
  const slug = address.match(/\/courses\/([^/?#]+)/)?.[1];
  return slug
    ? { isExternal: false, screen: 'ProductInfo', pathParams: { slug }, queryParams }
    : { isExternal: true };
}
