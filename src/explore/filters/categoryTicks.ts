import type { Category } from '#/core/records/Category';
import type { PickedFilterChip } from '../exploreState';

/** What is ticked in the category picker, before it is confirmed. */
export interface CategoryTicks {
  /** The category whose subjects are shown; without one the categories themselves are. */
  parentId?: number;
  ticked: readonly PickedFilterChip[];
  /** The row that stands for all subjects is ticked. Ticking each of them doesn't tick it. */
  isAllTicked: boolean;
}

export const noTicks: CategoryTicks = { ticked: [], isAllTicked: false };

export const subjectsOf = ({ childs = [] }: Category): PickedFilterChip[] =>
  childs.map(({ id, name = '' }) => ({ type: 'category', id, title: name }));

/** Opens the picker where the first chosen category stands; null when that is in no category. */
export function ticksFromChips(
  categories: readonly Category[],
  chips: readonly PickedFilterChip[],
): CategoryTicks | null {
  const [first] = chips;
  const parent = categories.find(({ childs }) => childs?.some(({ id }) => id === first?.id));
  if (!parent) return null;
  return {
    parentId: parent.id,
    ticked: chips,
    isAllTicked: chips.length === parent.childs?.length,
  };
}

export const tickSubject = (
  ticks: CategoryTicks,
  subject: PickedFilterChip,
  isTicked: boolean,
): CategoryTicks =>
  isTicked
    ? { ...ticks, ticked: [...ticks.ticked, subject] }
    : { ...ticks, isAllTicked: false, ticked: ticks.ticked.filter(({ id }) => id !== subject.id) };

export const tickAll = (
  ticks: CategoryTicks,
  subjects: readonly PickedFilterChip[],
  isTicked: boolean,
): CategoryTicks => ({ ...ticks, isAllTicked: isTicked, ticked: isTicked ? subjects : [] });
