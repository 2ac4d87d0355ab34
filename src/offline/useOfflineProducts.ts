import { useMemo } from 'react';
import type { Course } from '#/core/records/Course';
import { useOfflineData } from './useOfflineData';

export interface DownloadedCourse {
  product: Course;
  /** In ascending order. */
  lessonIds: number[];
}

/** The signed-in person's downloaded courses, in ascending order of their ids. */
export function useOfflineProducts() {
  const records = useOfflineData((db) => db.getProducts());
  const items = useMemo(
    () =>
      records.map(
        ({ product, lessons }): DownloadedCourse => ({
          product,
          lessonIds: Object.keys(lessons).map(Number),
        }),
      ),
    [records],
  );
  return { items };
}
