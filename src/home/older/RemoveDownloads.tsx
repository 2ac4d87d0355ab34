/*
 * Shows a delete button while the course has an entry in the offline data, and asks in a sheet
 * before the lessons go. The button only opens the sheet; accepting runs the removal, which closes
 * the sheet once it has succeeded.
 */
import { use, useState } from 'react';
import { useAction } from '#/core/requests/useAction';
import { OfflineContext } from '#/offline/OfflineContext';
import { useOfflineData } from '#/offline/useOfflineData';
import { t } from '#/texts/t';
import { AppButton } from '#/widgets/older-kit/AppButton';
import { ConfirmationSheet } from '#/widgets/sheets/ConfirmationSheet';

/** Takes the lessons of a downloaded course off the device, once that is confirmed. */
export function RemoveDownloads({ productId }: { productId: number }) {
  const { removeCourse } = use(OfflineContext);
  // An entry under the course's id is enough: only undefined hides the button, not an empty value.
  const isDownloaded = useOfflineData((db) => db.getLessonIds()[productId] !== undefined);
  // Kept apart from isDownloaded, so the sheet stays mounted and can close by itself after the
  // button has gone.
  const [isAsking, setIsAsking] = useState(false);
  const { run, isRunning } = useAction(
    async () => {
      await removeCourse(String(productId));
      setIsAsking(false);
    },
    // The sheet stays open, and the button can be pressed again.
    { onError: console.warn },
  );
  return (
    <>
      {isDownloaded && (
        <AppButton
          title={t('myCourses.courseRemoveAllDownloadedData')}
          iconRight="trash"
          variant="text"
          onPress={() => setIsAsking(true)}
        />
      )}
      <ConfirmationSheet
        visible={isAsking}
        description={t('myCourses.courseRemoveAllDownloadedDataConfirmation')}
        acceptButton={{ title: t('profile.deleteCourse'), inProgress: isRunning, onPress: run }}
        rejectButton={{ title: t('common.no'), onPress: () => setIsAsking(false) }}
      />
    </>
  );
}
