import { useState } from 'react';
import type { HomeCards } from '#/catalogue/homeApi';
import { ProductSectionList } from '#/catalogue/sections/ProductSectionList';
import { useCategorySegment } from '#/catalogue/sections/useCategorySegment';
import { useInfiniteProductSectionCards } from '#/catalogue/sections/useInfiniteProductSectionCards';
import { useSeeAll } from '#/catalogue/sections/useSeeAll';
import { t } from '#/texts/t';

const KEY = 'waitForPublishProduct';

export const ComingSection = () => <ProductSectionList {...useComingSection()} />;

/** The platform names the section and its tabs itself, with the first page of each list. */
function useComingSection() {
  const [names, setNames] = useState<HomeCards>();
  const tabs = Object.entries(names?.categories ?? {}).map(([name, id]) => ({ id, name }));
  const { segment, chosenId, chosenCategory } = useCategorySegment(KEY, tabs);
  const { list, pages } = useInfiniteProductSectionCards(KEY, { category_id: chosenId });

  // Another tab's list is named once it is there: until then the bar keeps its tabs.
  const newest = pages[0]?.status ? pages[0].data : undefined;
  if (!list.isLoading && newest !== names) setNames(newest);

  return {
    ...list,
    title: names?.title?.trim() || t('home.comingCourses'),
    segment,
    onClickSeeAll: useSeeAll({ publishStatus: 'not_published', category: chosenCategory }),
  };
}
