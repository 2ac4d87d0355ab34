import { showSnack } from 'design-system';
import { use } from 'react';
import { showErrorMessage } from '#/core/messages';
import type { LessonStep } from '#/core/records/CourseStep';
import { useAction } from '#/core/requests/useAction';
import { t } from '#/texts/t';
import { OfflineContext } from './OfflineContext';

/** Deletes a lesson from the device, and says so. The result tells whether that went well. */
export function useRemoveLesson(productId: string) {
  const { removeLesson } = use(OfflineContext);
  return useAction(
    async ({ id, name, online_title }: LessonStep) => {
      await removeLesson(productId, id);
      showSnack(t('profile.lessonDeletedToast', { title: name || online_title || '' }));
      return true;
    },
    { onError: () => showErrorMessage(t('errors.default')) },
  );
}
