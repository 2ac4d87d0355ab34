import { navigationRef } from '#/core/navigation/navigationRef';
import {
  defaultFilter,
  type ExploreFilters,
  type ExploreParams,
  type ExploreProductType,
  type ExploreSort,
} from '#/core/records/ExploreParams';
import { openUrl } from '#/platform/openUrl';
import { extractURL } from './extractURL';

/** Opens an address in the app where it has the page, else in the system unless told not to. */
export function openExternalUrl(address?: string, doNotOpenExternal = false) {
  if (!address) return;
  const link = extractURL(address);

  if (link.isExternal) {
    if (!doNotOpenExternal) openUrl(address).catch(console.warn);
  } else if (link.screen === 'Explore') {
    navigationRef.navigate('Explore', toExploreParams(link.queryParams), { pop: true });
  } else {
    navigationRef.navigate('ProductInfo', { productId: link.pathParams.slug }, { pop: true });
  }
}

/** The site's search page takes the same parameters as the search call of the server. */
function toExploreParams(query: Record<string, string>): ExploreParams {
  const { category_id, sort, type, publish_status, cost } = query;
  const filters = { ...defaultFilter };
  if (category_id) {
    filters.categories = category_id
      .split(',')
      .map((id, index) => ({ id: Number(id), name: `دسته بندی ${index + 1}` }));
  }
  if (type) filters.productType = type.split(',') as ExploreProductType[];
  if (publish_status) filters.publishStatus = publish_status as ExploreFilters['publishStatus'];
  if (cost) filters.costType = cost as ExploreFilters['costType'];
  return { startWithSearch: false, sortBy: (sort || 'newest') as ExploreSort, filters };
}
