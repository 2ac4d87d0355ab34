import { myCourseSortOptions } from '#/core/product/myCourseOptions';
import { t } from '#/texts/t';

/** "atc" are the certificates that were taken, "ntc" the courses that still lead to one. */
export type CertificateMode = 'atc' | 'ntc';

export const certificateModeOptions: { key: CertificateMode; title: string }[] = [
  { key: 'atc', title: t('certificate.modeTaken') },
  { key: 'ntc', title: t('certificate.modeInProgress') },
];

type SortOption = (typeof myCourseSortOptions)[number];
export type CertificateSortKey = SortOption['key'];

const certificateNtcSortOptions: readonly SortOption[] = myCourseSortOptions;
/** A certificate has no progress any more. */
const certificateAtcSortOptions = certificateNtcSortOptions.filter(
  ({ order }) => order.sort === 'order',
);

export const getCertificateSortOptions = (mode: CertificateMode) =>
  mode === 'atc' ? certificateAtcSortOptions : certificateNtcSortOptions;

export const getCertificateSort = (mode: CertificateMode, key: CertificateSortKey) => {
  const options = getCertificateSortOptions(mode);
  return options.find((option) => option.key === key) ?? options[0];
};
