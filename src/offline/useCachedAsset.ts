import { use, useEffect, useState } from 'react';
import { getProductPngImage } from '#/core/product/getProductPngImage';
import type { Product } from '#/core/records/Product';
import { useViewAddress } from '#/platform/useViewAddress';
import { OfflineContext } from './OfflineContext';
import { useOfflineData } from './useOfflineData';

/** The address of a course's cover. That of a downloaded course is kept on the device and shown from there. */
export function useCachedAsset(product: Product): string | undefined {
  const { cacheAsset } = use(OfflineContext);
  const productId = String(product.id);
  const url = getProductPngImage(product);
  const stored = useOfflineData((db) => db.getProduct(productId));
  // One that is kept only now must not take the place of the same picture in view.
  const [cover] = useState(stored?.cover);
  const file = cover?.url === url ? cover?.uri : undefined;
  const address = useViewAddress(file);

  const isMissing = stored !== null && stored.cover?.url !== url;
  useEffect(() => {
    if (isMissing && url) {
      cacheAsset(productId, url).catch((error) => console.warn('cache failed', error));
    }
  }, [isMissing, productId, url]);

  return file ? address : url;
}
