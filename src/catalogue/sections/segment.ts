/** The tab that narrows a section to no category. */
export const ALL_KEY = 'all';

/** The tabs of a section, and which is chosen. */
export interface Segment {
  /** Each has `ALL_KEY` or a category's id as its key. */
  items: readonly { key: string; label: string }[];
  value: string;
  onChange: (key: string) => void;
}
