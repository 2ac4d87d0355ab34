/*
 * Fills the shared invitation with the picture and texts for an account that has no courses.
 */
import { InvitationToLearn } from '#/catalogue/sections/InvitationToLearn';
import { t } from '#/texts/t';
import { NoCoursePicture } from '../pictures/NoCoursePicture';

export const MyCoursesEmptyState = () => (
  <InvitationToLearn
    image={<NoCoursePicture />}
    title={t('myCourses.emptyTitle')}
    description={t('myCourses.emptyDescription')}
  />
);
