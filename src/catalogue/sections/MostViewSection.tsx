import { t } from '#/texts/t';
import { ProductSectionList } from './ProductSectionList';
import { useGeneralSection } from './useGeneralSection';

interface MostViewSectionProps {
  /** Without its tabs the section still follows the one that was chosen on Home. */
  showSegments?: boolean;
}

export function MostViewSection({ showSegments = true }: MostViewSectionProps) {
  const { segment, ...section } = useMostViewSection();
  return (
    <ProductSectionList
      title={t('home.mostViewed')}
      segment={showSegments ? segment : undefined}
      {...section}
    />
  );
}

const useMostViewSection = () =>
  useGeneralSection({
    cardKey: 'mostRateProductMonetary',
    sortBy: 'most_sold',
    costType: 'not_free',
  });
