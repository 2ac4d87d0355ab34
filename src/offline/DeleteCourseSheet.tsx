/*
 * Asks for confirmation, removes a course through `OfflineContext` and reports the outcome. While
 * the removal runs, both buttons are disabled and closing is ignored, so the sheet stays until the
 * outcome is known.
 */
import { showSnack } from 'design-system';
import { use } from 'react';
import { showErrorMessage } from '#/core/messages';
import { useAction } from '#/core/requests/useAction';
import { t } from '#/texts/t';
import { ConfirmationSheet } from '#/widgets/sheets/ConfirmationSheet';
import { OfflineContext } from './OfflineContext';

interface DeleteCourseSheetProps {
  visible: boolean;
  productId: string;
  /** The course's. */
  title: string;
  onClose: () => void;
}

/** Asks before all lessons of a course go from the device. */
export function DeleteCourseSheet({ visible, productId, title, onClose }: DeleteCourseSheetProps) {
  const { removeCourse } = use(OfflineContext);
  const { run: deleteCourse, isRunning: isDeleting } = useAction(
    async () => {
      // The toast must wait for the removal: if that throws, `onError` shows the error and neither
      // the toast nor the `true` below is reached.
      await removeCourse(productId);
      showSnack(t('profile.courseVideosDeletedToast', { title }));
      return true;
    },
    { onError: () => showErrorMessage(t('errors.default')) },
  );

  // Only dismissal by the user goes through here. `confirm` calls `onClose` itself.
  const close = () => {
    if (!isDeleting) onClose();
  };
  const confirm = async () => {
    // The `true` at the end of the action is the sign of success. Without it the sheet stays open,
    // and the user can try again or decline.
    if (await deleteCourse()) onClose();
  };

  return (
    <ConfirmationSheet
      visible={visible}
      title={t('profile.deleteAllLessons')}
      description={t('profile.deleteCourseConfirmDesc', { title })}
      acceptButton={{
        title: t('profile.deleteConfirmButton'),
        inProgress: isDeleting,
        disabled: isDeleting,
        onPress: confirm,
      }}
      rejectButton={{ title: t('common.no'), disabled: isDeleting, onPress: close }}
    />
  );
}
