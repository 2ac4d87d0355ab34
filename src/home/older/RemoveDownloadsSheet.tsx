/*
 * Asks before downloads are removed, and leaves both the visibility and the removal itself to the
 * parent. Accepting awaits onRemove and then calls onClose; refusing calls onClose alone.
 */
import { useAction } from '#/core/requests/useAction';
import { t } from '#/texts/t';
import { ConfirmationSheet } from '#/widgets/sheets/ConfirmationSheet';

interface RemoveDownloadsSheetProps {
  visible: boolean;
  /**
   * Must reject when the removal fails, since a promise that resolves closes the sheet.
   */
  onRemove: () => Promise<void>;
  onClose: () => void;
}

export function RemoveDownloadsSheet({ visible, onRemove, onClose }: RemoveDownloadsSheetProps) {
  const { run, isRunning } = useAction(
    async () => {
      await onRemove();
      onClose();
    },
    // The sheet stays open, and the button can be pressed again.
    { onError: console.warn },
  );
  return (
    <ConfirmationSheet
      visible={visible}
      description={t('myCourses.courseRemoveAllDownloadedDataConfirmation')}
      acceptButton={{ title: t('profile.deleteCourse'), inProgress: isRunning, onPress: run }}
      rejectButton={{ title: t('common.no'), onPress: onClose }}
    />
  );
}
