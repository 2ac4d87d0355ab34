import { use, useState } from 'react';
import { showErrorMessage } from '#/core/messages';
import type { Course } from '#/core/records/Course';
import type { LessonStep } from '#/core/records/CourseStep';
import { useConnectionStatus } from '#/core/useConnectionStatus';
import { OfflineContext } from '#/offline/OfflineContext';
import { useOfflineProductStatus } from '#/offline/useOfflineProductStatus';
import { useOfflineSettings } from '#/offline/useOfflineSettings';
import { t } from '#/texts/t';

export function useDownloadButton(course: Course, lesson: LessonStep) {
  const productId = String(course.product.id);
  const { addToDownloadQueue, cancelDownloadQueue } = use(OfflineContext);
  const { getLessonCacheStatus } = useOfflineProductStatus(productId);
  const { settings } = useOfflineSettings();
  const { connected, connectionWifi } = useConnectionStatus();
  /** Mounted with the first press: a course has many rows. */
  const [sheet, setSheet] = useState<'none' | 'open' | 'closed'>('none');

  return {
    productId,
    download: getLessonCacheStatus(lesson.id),
    connected,
    sheet,
    openSheet: () => setSheet('open'),
    closeSheet: () => setSheet('closed'),
    handleCancelDownload: () => cancelDownloadQueue(lesson.id),
    handleDownload() {
      if (connectionWifi || !settings.wifiOnly) addToDownloadQueue(course, lesson);
      else showErrorMessage(t('errors.noAvailableWiFiConnections'));
    },
  };
}
