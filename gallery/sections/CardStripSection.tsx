/*
 * Feeds the same hundred sample cards to two kinds of horizontal list, and shows a third list in
 * its loading state. The selected tab is held here, while a filter or "see all" press is merely
 * reported through `inform`.
 */
import { useState } from 'react';
import { HorizontalProductsList } from '#/catalogue/sections/HorizontalProductsList';
import { ProductSectionList } from '#/catalogue/sections/ProductSectionList';
import { SKELETON_ITEMS } from '#/catalogue/sections/skeletonItems';
import { CardSurroundings, inform } from '../CardSurroundings';
import { sampleCard } from '../sampleCard';

/**
 * Built once at load, so the lists get the same array on every render. Ids run from 1 to 100.
 */
const courses = Array.from({ length: 100 }, (_, index) =>
  sampleCard(index + 1, { title_short: `آموزش ${index + 1}` }),
);
/**
 * A name is both key and label in the segment; the filters use its index as id.
 */
const TABS = ['همه', 'برنامه‌نویسی', 'هوش مصنوعی', 'زبان', 'طراحی گرافیکی', 'علوم ریاضی'];

/** A hundred cards, to see that a fling stays smooth. */
export function CardStripSection() {
  const [tab, setTab] = useState('همه');
  return (
    <CardSurroundings>
      <ProductSectionList
        title="محبوب‌ترین آموزش‌ها"
        listItems={courses}
        onClickSeeAll={() => inform('see all')}
        segment={{
          items: TABS.map((name) => ({ key: name, label: name })),
          value: tab,
          onChange: setTab,
        }}
      />
      <HorizontalProductsList
        title="آموزش‌های مدرس"
        data={courses}
        filters={TABS.map((title, id) => ({ id, title }))}
        onSelectFilter={(id) => inform(`filter ${id}`)}
      />
      <ProductSectionList title="در راه" isLoading listItems={SKELETON_ITEMS} />
    </CardSurroundings>
  );
}
