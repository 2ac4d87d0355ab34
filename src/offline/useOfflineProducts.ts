import { createContext, useContext } from 'react';
import type { Course } from '#/core/records/Course';

export interface DownloadedCourse {
  product: Course | null;
  lessonIds: number[];
}

interface OfflineProducts {
  items: DownloadedCourse[];
  /** Removes the course's records and files from the device. */
  removeCourse(productId: string): Promise<void>;
}

/** Without a provider nothing is downloaded. */
export const OfflineProductsContext = createContext<OfflineProducts>({
  items: [],
  removeCourse: async () => {
    throw new Error('not implemented');
  },
});

export const useOfflineProducts = () => useContext(OfflineProductsContext);
