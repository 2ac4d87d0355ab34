import {
  type ExploreFilters,
  type ExploreParams,
  type ExploreProductType,
  type ExploreSort,
  searchFor,
} from '#/core/records/ExploreParams';
import { extractURL } from './extractURL';

type SitePage = ['Explore', ExploreParams] | ['ProductInfo', { productId: string }];

/** The page of the app that shows what a page of the web site does, if there is one. */
export function findSitePage(address: string): SitePage | undefined {
  const link = extractURL(address);
  if (link.isExternal) return undefined;
  return link.screen === 'Explore'
    ? findSearch(link.queryParams)
    : ['ProductInfo', { productId: link.pathParams.slug }];
}

/** The site's search page takes the same parameters as the search call of the server. */
function findSearch(query: Record<string, string>) {
  const { category_id, sort, type, publish_status, cost } = query;
  const filters: Partial<ExploreFilters> = {};
  if (category_id) {
    filters.categories = category_id
      .split(',')
      .map((id, index) => ({ id: Number(id), name: `دسته بندی ${index + 1}` }));
  }
  if (type) filters.productType = type.split(',') as ExploreProductType[];
  if (publish_status) filters.publishStatus = publish_status as ExploreFilters['publishStatus'];
  if (cost) filters.costType = cost as ExploreFilters['costType'];
  return searchFor(filters, (sort || 'newest') as ExploreSort);
}
