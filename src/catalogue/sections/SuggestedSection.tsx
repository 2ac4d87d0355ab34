import { t } from '#/texts/t';
import { ProductSectionList } from './ProductSectionList';
import { useSuggestedSection } from './useSuggestedSection';

export function SuggestedSection() {
  const { shouldRender, list } = useSuggestedSection();
  return shouldRender && <ProductSectionList title={t('home.suggestedForYou')} {...list} />;
}
