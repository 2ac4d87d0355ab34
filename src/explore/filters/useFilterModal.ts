import { useEffect, useState } from 'react';
import { useExplore } from '../ExploreScreenContext';

/** The picker that lies over the filters. */
type FilterPicker = 'categories' | 'instructors';

/** The modal is there before the picker that a link may ask for at once. */
const PICKER_DELAY = 10;

export function useFilterModal(openCategoryFilter: boolean | undefined) {
  const { layers, search } = useExplore();
  const [picker, setPicker] = useState<FilterPicker | null>(null);

  useEffect(() => {
    if (!openCategoryFilter) return;
    layers.open('filter');
    const timer = setTimeout(() => setPicker('categories'), PICKER_DELAY);
    return () => clearTimeout(timer);
  }, [openCategoryFilter]);

  return { isVisible: layers.sheet === 'filter', close: () => search(), picker, setPicker };
}
