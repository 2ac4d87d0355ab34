/*
 * Wraps the shared page selector with one of two sets of measures, picked by `size`, and passes
 * the other props on.
 */
import { radius, spacing } from '../theme/measures';
import { PageSelector, type PageSelectorMeasures, type PageSelectorProps } from './PageSelector';

const gaps = { gap: spacing.sds_10, pageGap: spacing.sds_4 };

const sizes = {
  sm: {
    page: 32,
    corner: radius.rounded6,
    text: 'Body_sm',
    ellipsis: 16,
    ellipsisBox: 16,
    arrow: 32,
    ...gaps,
  },
  lg: {
    page: 40,
    corner: radius.rounded4,
    text: 'Body_md',
    ellipsis: 20,
    ellipsisBox: 20,
    arrow: 40,
    ...gaps,
  },
} as const satisfies Record<string, PageSelectorMeasures>;

interface PaginationProps extends PageSelectorProps {
  size?: keyof typeof sizes;
}

/**
 * The two named props come after the spread, so they win over anything of the same name in
 * `props`.
 */
export const Pagination = ({ size = 'sm', maxVisiblePages = 7, ...props }: PaginationProps) => (
  <PageSelector {...props} maxVisiblePages={maxVisiblePages} measures={sizes[size]} />
);
