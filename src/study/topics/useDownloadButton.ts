/*
 * Gathers what the download button of one lesson needs: its cache status, the connection, the
 * state of its sheet and the actions. Starting and cancelling both pass through once and share a
 * single time, so that a press on either holds back the other for a moment.
 */
import { use, useRef, useState } from 'react';
import { DOUBLE_PRESS } from '#/core/doublePress';
import { showErrorMessage } from '#/core/messages';
import type { Course } from '#/core/records/Course';
import type { LessonStep } from '#/core/records/CourseStep';
import { useConnectionStatus } from '#/core/useConnectionStatus';
import { OfflineContext } from '#/offline/OfflineContext';
import { useOfflineProductStatus } from '#/offline/useOfflineProductStatus';
import { useOfflineSettings } from '#/offline/useOfflineSettings';
import { t } from '#/texts/t';

export function useDownloadButton(course: Course, lesson: LessonStep) {
  // The offline data is asked by string, while the course holds its id as a number.
  const productId = String(course.product.id);
  const { addToDownloadQueue, cancelDownloadQueue } = use(OfflineContext);
  const { getLessonCacheStatus } = useOfflineProductStatus(productId);
  const { settings } = useOfflineSettings();
  const { connected, connectionWifi } = useConnectionStatus();
  /** Mounted with the first press: a course has many rows. */
  const [sheet, setSheet] = useState<'none' | 'open' | 'closed'>('none');

  // Minus infinity lets the first press through, however low the clock still stands.
  const lastPress = useRef(-Infinity);
  /** A second press would meet the button that takes the first one back. */
  const once = (act: () => void) => () => {
    const now = performance.now();
    // An ignored press leaves the time as it was, so the wait counts from the last press that
    // acted.
    if (now - lastPress.current < DOUBLE_PRESS) return;
    lastPress.current = now;
    act();
  };

  return {
    productId,
    download: getLessonCacheStatus(lesson.id),
    connected,
    sheet,
    openSheet: () => setSheet('open'),
    closeSheet: () => setSheet('closed'),
    handleCancelDownload: once(() => cancelDownloadQueue(lesson.id)),
    handleDownload: once(() => {
      // On Wi-Fi the setting does not matter; on another connection the lesson is queued only with
      // wifiOnly off, else the message tells why nothing starts.
      if (connectionWifi || !settings.wifiOnly) addToDownloadQueue(course, lesson);
      else showErrorMessage(t('errors.noAvailableWiFiConnections'));
    }),
  };
}
