import { useState } from 'react';
import { useParentCategories } from '../categories/useParentCategories';
import { useExplore } from '../ExploreScreenContext';
import { pickedChips } from '../exploreState';
import { noTicks, subjectsOf, tickAll, tickSubject, ticksFromChips } from './categoryTicks';

/** The choice in the category picker. It outlasts the picker's closing, and counts once confirmed. */
export function useCategorySearch(visible: boolean, onClose: () => void) {
  const { filters, pickFilters } = useExplore();
  const { categories } = useParentCategories();
  const [ticks, setTicks] = useState(noTicks);
  const [wasVisible, setWasVisible] = useState(false);

  if (visible !== wasVisible) {
    setWasVisible(visible);
    if (visible) setTicks(ticksFromChips(categories, pickedChips(filters, 'category')) ?? ticks);
    else setTicks({ ...ticks, isAllTicked: false });
  }

  const selectedCategory = categories.find(({ id }) => id === ticks.parentId);
  const subjects = selectedCategory ? subjectsOf(selectedCategory) : [];

  return {
    selectedCategory,
    subjects,
    isAllTicked: ticks.isAllTicked,
    isTicked: (id: number) => ticks.ticked.some((subject) => subject.id === id),
    openCategory: (parentId: number) => setTicks({ ...ticks, parentId }),
    tickAll: (isTicked: boolean) => setTicks(tickAll(ticks, subjects, isTicked)),
    tickSubject: (subject: (typeof subjects)[number], isTicked: boolean) =>
      setTicks(tickSubject(ticks, subject, isTicked)),
    handleSubmit() {
      pickFilters('category', ticks.ticked);
      // From here on the chips hold the choice: they may be taken back before the picker opens again.
      setTicks(noTicks);
      onClose();
    },
    /** From the subjects back to the categories, without what was ticked. */
    handleClickBack() {
      if (selectedCategory) setTicks(noTicks);
      else onClose();
    },
  };
}
