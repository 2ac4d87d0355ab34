/*
 * Fixes the measures and the button texts of the shared `PageSelector`, and draws nothing when
 * there is no second page to go to.
 */
import { PageSelector, type PageSelectorProps } from 'design-system/foundation';
import { t } from '#/texts/t';

interface PaginationProps extends PageSelectorProps {
  size?: keyof typeof sizes;
}

const gaps = { gap: 6, pageGap: 2 };

const sizes = {
  sm: { page: 28, corner: 6, text: 'Body_sm', ellipsis: 16, ellipsisBox: 16, arrow: 32, ...gaps },
  md: { page: 36, corner: 4, text: 'Body_md', ellipsis: 16, ellipsisBox: 20, arrow: 40, ...gaps },
  lg: { page: 36, corner: 4, text: 'Body_md', ellipsis: 20, ellipsisBox: 20, arrow: 40, ...gaps },
} as const;

/** The page selector under a numbered list of several pages; the list owns the page. */
export function Pagination({
  size = 'sm',
  prevBtnText = t('common.previous'),
  nextBtnText = t('common.next'),
  ...props
}: PaginationProps) {
  // No pages at all (0) hides it just as a single page does.
  if (props.totalPages <= 1) return null;
  // `measures` follows the spread, so `size` alone decides it.
  return <PageSelector {...props} {...{ prevBtnText, nextBtnText }} measures={sizes[size]} />;
}
