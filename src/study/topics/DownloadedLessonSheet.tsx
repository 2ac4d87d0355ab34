/*
 * Shows the size of a downloaded lesson and deletes it on request. The uri of the file comes from
 * the offline data, and the size is then asked of the file itself. The deletion runs through
 * useRemoveLesson, whose running state locks both the button and the backdrop.
 */
import {
  AppBottomSheet,
  AppButton,
  AppText,
  Icon,
  type Theme,
  useStyledTheme,
} from 'design-system';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LessonStep } from '#/core/records/CourseStep';
import { formatDownloadedSize } from '#/offline/formatDownloadedSize';
import { useOfflineData } from '#/offline/useOfflineData';
import { useRemoveLesson } from '#/offline/useRemoveLesson';
import { getSize } from '#/platform/files';
import { t } from '#/texts/t';

interface DownloadedLessonSheetProps {
  visible: boolean;
  productId: string;
  lesson: LessonStep;
  onClose: () => void;
}

/** Tells how much room a downloaded lesson takes, and gives it back. */
export function DownloadedLessonSheet({
  visible,
  productId,
  lesson,
  onClose,
}: DownloadedLessonSheetProps) {
  const styles = useStyledTheme(createDownloadedLessonSheetStyles);
  // Undefined while the offline data has no such product or lesson; no size is asked for then.
  const uri = useOfflineData((db) => db.getProduct(productId)?.lessons[lesson.id]?.src.uri);
  const { run: removeLesson, isRunning: isDeleting } = useRemoveLesson(productId);
  // Stays 0 until a size arrives, and keeps its last value if asking fails, as a failure is only
  // logged.
  const [fileSize, setFileSize] = useState(0);
  useEffect(() => {
    if (uri)
      getSize(uri).then(setFileSize, (error) =>
        console.warn('Failed to get lesson file size', error),
      );
  }, [uri]);

  const close = () => {
    // A press on the backdrop counts for nothing during a deletion, so that the sheet is still
    // there to show how it ends.
    if (!isDeleting) onClose();
  };

  return (
    <AppBottomSheet visible={visible} title={t('access.downloaded')} onDropBackPress={close}>
      <AppText variant="Body_lg">{t('access.downloadedLessonOfflineDesc')}</AppText>
      <View style={styles.footer}>
        <View style={styles.size}>
          <Icon name="InfocircleFill" size={20} color="tertiary" />
          <AppText>{formatDownloadedSize(fileSize)}</AppText>
        </View>
        <AppButton
          size="lg"
          variant="danger"
          appearance="textAction"
          title={t('access.deleteDownload')}
          inProgress={isDeleting}
          disabled={isDeleting}
          onPress={async () => {
            // Waits for the removal and closes only if it reports success; otherwise the sheet
            // stays open with the lesson still offered for deletion.
            if (await removeLesson(lesson)) onClose();
          }}
        />
      </View>
    </AppBottomSheet>
  );
}

const createDownloadedLessonSheetStyles = ({ spacing }: Theme) => {
  const row = { flexDirection: 'row-reverse', alignItems: 'center' } as const;
  return StyleSheet.create({
    footer: { ...row, justifyContent: 'space-between', marginTop: spacing.sds_16 },
    size: { ...row, gap: spacing.sds_8 },
  });
};
