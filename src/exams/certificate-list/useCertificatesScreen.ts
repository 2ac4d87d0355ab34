/*
 * Works out what the certificate list shows and does. Small summary requests first tell how much
 * there is of each kind; from them come the starting mode and the overview. After that one query
 * goes to the list of the current mode, or to both lists in the combined view. The results are
 * merged into tagged rows, with one request state over whatever has not loaded.
 */
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import type { Certificate } from '#/core/records/Certificate';
import type { ProductCard } from '#/core/records/ProductCard';
import { useWantedPage } from '#/core/requests/useWantedPage';
import { useSheets } from '#/widgets/sheets/useSheets';
import {
  type CertificateMode,
  type CertificateSortKey,
  getCertificateSort,
} from './certificateOptions';
import { CERTIFICATES_PAGE_LIMIT, getOverview } from './certificateOverview';
import {
  useAtcCertificatesList,
  useNtcCertificatesList,
  usePendingCertificatesPresence,
} from './useCertificateLists';

export type CertificateRow =
  { kind: 'atc'; item: Certificate } | { kind: 'ntc'; item: ProductCard };

const NEWEST_FIRST = { sort: 'order', direction: 'desc' };
/** Only its total counts. */
const SUMMARY = { page: 1, limit: 1, ...NEWEST_FIRST };

interface Choice {
  /** None until the platform has said what there is. */
  chosenMode?: CertificateMode;
  /**
   * Sorting is remembered per mode, so a switch to the other list and back keeps both choices.
   */
  sortKeys: Record<CertificateMode, CertificateSortKey>;
}

export function useCertificatesScreen() {
  const navigation = useAppNavigation();
  const [{ chosenMode, sortKeys, page }, want] = useWantedPage<Choice>({
    sortKeys: { atc: 'newest', ntc: 'study' },
  });
  const sheets = useSheets<'mode' | 'sort'>();

  const taken = useAtcCertificatesList(SUMMARY);
  const presence = usePendingCertificatesPresence();
  const hasPending = presence.hasPendingCertificates;
  // Asked in a second step, since it depends on the answer of the presence check.
  const inProgress = useNtcCertificatesList(hasPending ? SUMMARY : null);
  // Without pending courses the third summary is never requested, so waiting for it would never
  // end.
  const summariesLoaded = taken.loaded && presence.loaded && (!hasPending || inProgress.loaded);

  // Decided once: what changes later must not take away the list that the user is in.
  if (summariesLoaded && !chosenMode) {
    // This runs while rendering, and the test on chosenMode stops it from being repeated. With 0
    // certificates and pending courses the mode becomes 'ntc'; with 2 certificates it is 'atc'.
    want({ chosenMode: taken.totalCount === 0 && hasPending ? 'ntc' : 'atc' });
  }
  const mode = chosenMode ?? 'atc';

  const overview = getOverview(
    {
      taken: taken.totalCount,
      hasPending,
      inProgress: hasPending ? inProgress.totalCount : 0,
    },
    mode,
  );
  const { isAccountEmpty, showCombined } = overview;
  // Null holds the lists back until the summaries are in, and for good when the account is empty.
  // The combined view asks for page 1 of both kinds, newest first, whatever page and sort key are
  // set.
  const query =
    summariesLoaded && !isAccountEmpty
      ? {
          page: showCombined ? 1 : page,
          limit: CERTIFICATES_PAGE_LIMIT,
          ...(showCombined ? NEWEST_FIRST : getCertificateSort(mode, sortKeys[mode])?.order),
        }
      : null;
  const turnTo = (next: number) => want({ page: next });
  const atc = useAtcCertificatesList(showCombined || mode === 'atc' ? query : null, turnTo);
  const ntc = useNtcCertificatesList(
    hasPending && (showCombined || mode === 'ntc') ? query : null,
    turnTo,
  );
  // Paging follows this list. If page is 3 and totalPages has dropped to 2, page 2 is wanted
  // instead; a totalPages of 0 changes nothing.
  const list = mode === 'atc' ? atc : ntc;

  const summaries = hasPending ? [taken, presence, inProgress] : [taken, presence];
  const lists = isAccountEmpty ? [] : showCombined ? [atc, ntc] : [list];
  // Lists count as missing only after the summaries, because their query is null before that.
  const missing = [...summaries, ...(summariesLoaded ? lists : [])].filter(({ loaded }) => !loaded);

  // The last page goes with the only course on it, once that has led to its certificate.
  if (list.totalPages > 0 && page > list.totalPages) want({ page: list.totalPages });

  const rows: CertificateRow[] = [
    ...(showCombined || mode === 'atc' ? atc.certificates : []).map(
      (item) => ({ kind: 'atc', item }) as const,
    ),
    ...(showCombined || mode === 'ntc' ? ntc.products : []).map(
      (item) => ({ kind: 'ntc', item }) as const,
    ),
  ];

  return {
    ...overview,
    showControls: summariesLoaded && (overview.showModeFilter || overview.showSort),
    mode,
    sortKey: sortKeys[mode],
    rows,
    shownPage: list.shownQuery?.page,
    pager: { ...list.pager, totalPages: showCombined ? 1 : list.totalPages },
    request: {
      /** Nothing can be told yet. */
      isLoading: missing.length > 0,
      failure: missing.find(({ request }) => request.failure)?.request.failure,
      // Repeats the failed requests alone; those still under way are left to finish.
      reload() {
        for (const { request } of missing) if (request.failure) request.reload();
      },
    },
    isPageLoading: list.isPageLoading,

    onSelectMode: (next: CertificateMode) => want({ chosenMode: next }),
    // The copy keeps the other mode's key, as the new object replaces the whole record.
    onSelectSort: (key: CertificateSortKey) => want({ sortKeys: { ...sortKeys, [mode]: key } }),
    onViewCertificate: (certId: number | string) => navigation.navigate('Certificate', { certId }),
    onContinueLearning: (productId: number) => navigation.navigate('ProductAccess', { productId }),
    onGoBack: navigation.goBack,

    sheets,
  };
}
