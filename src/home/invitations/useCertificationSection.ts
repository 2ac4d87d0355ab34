/*
 * Gives the handler that opens the courses with a certificate.
 */
import { useSeeAll } from '#/catalogue/sections/useSeeAll';

export const useCertificationSection = () => ({
  onViewCoursesPress: useSeeAll({ certificateType: 'with' }),
});
