import { useState } from 'react';
import { ProductSectionList } from '#/catalogue/sections/ProductSectionList';
import { ALL_KEY, createSegmentItems } from '#/catalogue/sections/segment';
import { useInfiniteProductSectionCards } from '#/catalogue/sections/useInfiniteProductSectionCards';
import { usePersistentCategoryKey } from '#/catalogue/sections/usePersistentCategoryKey';
import { useSeeAll } from '#/catalogue/sections/useSeeAll';
import { t } from '#/texts/t';

export const ComingSection = () => <ProductSectionList {...useComingSection()} />;

/** The platform names the section and its tabs itself, with the first page of each list. */
function useComingSection() {
  const [value, onChange] = usePersistentCategoryKey('waitForPublishProduct');
  const category_id = value === ALL_KEY ? undefined : Number(value);
  const {
    list,
    pages: [firstPage],
  } = useInfiniteProductSectionCards('waitForPublishProduct', { category_id });

  // Another tab's list is named once it is there: until then the bar keeps its tabs.
  const names = firstPage?.status ? firstPage.data : undefined;
  const [shownNames, setShownNames] = useState(names);
  if (!list.isLoading && names !== shownNames) setShownNames(names);

  const { title, categories = {} } = shownNames ?? {};
  const tabs = Object.entries(categories).map(([name, id]) => ({ id, name }));
  const onClickSeeAll = useSeeAll({
    publishStatus: 'not_published',
    category: tabs.find(({ id }) => String(id) === value),
  });
  return {
    ...list,
    title: title?.trim() || t('home.comingCourses'),
    segment: { items: createSegmentItems(tabs), value, onChange },
    onClickSeeAll,
  };
}
