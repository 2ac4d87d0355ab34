import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { DOUBLE_PRESS } from '#/core/doublePress';
import type { RootParams } from '#/core/navigation/routeParams';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { lessonsOf } from '#/core/product/lessonsOf';
import type { LessonStep } from '#/core/records/CourseStep';
import { useDelayedCallback } from '#/core/useDelayedCallback';
import { useSheets } from '#/widgets/sheets/useSheets';
import { useOfflineData } from '../useOfflineData';
import { useOfflineProduct } from '../useOfflineProduct';
import { useRemoveLesson } from '../useRemoveLesson';

export function useDownloadedLessonsScreen(params: RootParams['DownloadedLessons']) {
  const navigation = useAppNavigation();
  const productId = String(params.productId);
  const { data: course, isLoading, error, reload } = useOfflineProduct(productId);
  const stored = useOfflineData((db) => db.getProduct(productId)?.lessons);
  const [hadDownloads] = useState(stored !== undefined);
  const sheets = useSheets<'options' | 'deletion'>();
  const { run: removeLesson } = useRemoveLesson(productId);
  const [deletedId, setDeletedId] = useState<number>();
  // The second press would meet the next lesson, which has moved up.
  const allowNextDeletion = useDelayedCallback(() => setDeletedId(undefined), DOUBLE_PRESS);

  // Nothing is left to see here, wherever the last lesson was deleted. "Delete all" comes to its end first.
  const isEmptied = hadDownloads && !stored;
  const isLeft = isEmptied && sheets.sheet !== 'deletion';
  useFocusEffect(
    useCallback(() => {
      if (isLeft) navigation.goBack();
    }, [isLeft, navigation]),
  );

  const all = course ? lessonsOf(course) : [];
  const lessons = hadDownloads ? all.filter(({ id }) => stored?.[id]) : all;

  return {
    productId,
    title: course?.product.title || params.courseTitle,
    lessons,
    // On the way back, what the platform says of the course is of no interest.
    request: {
      isLoading: isLoading && !isEmptied,
      failure: isEmptied ? undefined : error,
      reload,
    },
    goBack: navigation.goBack,

    sheets,
    goToCourse() {
      sheets.close();
      navigation.navigate('ProductAccess', { productId });
    },
    openLesson: (step: LessonStep) =>
      navigation.navigate('ProductAccess', { productId, videoLesson: { step, autoPlay: true } }),
    /** The lesson that is on its way off the device; no other one is deleted meanwhile. */
    deletedId,
    async deleteLesson(lesson: LessonStep) {
      if (deletedId !== undefined) return;
      setDeletedId(lesson.id);
      await removeLesson(lesson);
      allowNextDeletion();
    },
  };
}
