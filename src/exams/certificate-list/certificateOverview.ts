import type { CertificateMode } from './certificateOptions';

export const CERTIFICATES_PAGE_LIMIT = 8;

interface Totals {
  taken: number;
  /** Courses of the user that lead to a certificate exist, whether taken or not. */
  hasPending: boolean;
  inProgress: number;
}

/** How the two lists share the page. */
export function getOverview({ taken, hasPending, inProgress }: Totals, mode: CertificateMode) {
  const hasBoth = taken > 0 && hasPending;
  const fitsOnePage = taken + inProgress <= CERTIFICATES_PAGE_LIMIT;
  const showCombined = hasBoth && fitsOnePage;
  const showModeFilter = hasBoth && !fitsOnePage;
  const total = mode === 'atc' ? taken : inProgress;
  const isAccountEmpty = taken === 0 && !hasPending;
  return {
    isAccountEmpty,
    showCombined,
    showModeFilter,
    showSort: !showCombined && total > CERTIFICATES_PAGE_LIMIT,
  };
}
