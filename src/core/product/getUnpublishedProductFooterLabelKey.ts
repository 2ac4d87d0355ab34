const NEARLY_PUBLISHED = ['editing', 'quality_inspection', 'publishing'];

/** The text key that tells how far an unpublished product is. */
export function getUnpublishedProductFooterLabelKey(status: string | null | undefined) {
  if (!status || status === 'published') return null;
  return NEARLY_PUBLISHED.includes(status) ? 'course.comingSoon' : 'course.status.publishing';
}
