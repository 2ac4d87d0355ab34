import { t } from '#/texts/t';

/** The tab that narrows a section to no category. */
export const ALL_KEY = 'all';

interface SegmentItem {
  /** `ALL_KEY` or a category's id. */
  key: string;
  label: string;
}

/** The tabs of a section, and which is chosen. */
export interface Segment {
  items: readonly SegmentItem[];
  value: string;
  onChange: (key: string) => void;
}

/** A tab for all, then one for each category. */
export const createSegmentItems = (
  categories: readonly { id: number; name?: string }[],
): SegmentItem[] => [
  { key: ALL_KEY, label: t('common.all') },
  ...categories.map(({ id, name }) => ({ key: String(id), label: name ?? '' })),
];
