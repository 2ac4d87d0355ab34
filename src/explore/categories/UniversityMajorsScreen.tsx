/*
 * Shows the entries of UNIVERSITY_MAJORS as a screen, in a grid set to scroll.
 */
import { UniversityMajorsGrid } from '#/catalogue/categories/UniversityMajorsGrid';
import { UNIVERSITY_MAJORS } from '#/catalogue/categories/universityMajors';

export function UniversityMajorsScreen() {
  return <UniversityMajorsGrid majors={UNIVERSITY_MAJORS} scrollable />;
}
