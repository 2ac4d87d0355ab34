/*
 * Shows the user's recently viewed courses; useOwnList supplies the list and a see-all that opens
 * Products with listType 'recent'.
 */
import { ProductSectionList } from '#/catalogue/sections/ProductSectionList';
import { useOwnList } from '#/catalogue/sections/useOwnList';
import { t } from '#/texts/t';

export const LastViewedSection = () => (
  <ProductSectionList title={t('home.lastViewed')} isHiddenWhenEmpty {...useLastViewedSection()} />
);

const useLastViewedSection = () => useOwnList('userRecentViewProduct', { listType: 'recent' });
