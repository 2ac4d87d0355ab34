import { use, useSyncExternalStore } from 'react';
import { OfflineContext } from './OfflineContext';
import type { LessonDownload } from './queue/downloadLesson';
import { useOfflineData } from './useOfflineData';

/** Whether a lesson is on the device. One that failed is as good as one that was never asked for. */
export type LessonCacheStatus =
  | { status: 'queue' | 'failed' | 'cached' | 'not-cached' }
  | { status: 'downloading'; task: LessonDownload };

/** The downloads of one course, whose id comes as a text. */
export function useOfflineProductStatus(productId: string) {
  const { files } = use(OfflineContext);
  const { queue, active, failed } = useSyncExternalStore(files.subscribe, files.get);
  const lessons = useOfflineData((db) => db.getProduct(productId)?.lessons);

  return {
    getLessonCacheStatus(lessonId: number): LessonCacheStatus {
      const isThis = (task: { productId: string; lessonId: number }) =>
        task.productId === productId && task.lessonId === lessonId;
      if (lessons?.[lessonId]) return { status: 'cached' };
      if (failed.some(isThis)) return { status: 'failed' };
      const running = active.find(isThis);
      if (running) return { status: 'downloading', task: running.download };
      return { status: queue.some(isThis) ? 'queue' : 'not-cached' };
    },
  };
}
