import type { RouteTable } from '#/core/navigation/RouteTable';

export const offlineRoutes: RouteTable<'MyDownloads' | 'DownloadedLessons'> = {
  MyDownloads: { load: async () => (await import('./courses/DownloadsScreen')).DownloadsScreen },
  DownloadedLessons: {
    load: async () => (await import('./lessons/DownloadedLessonsScreen')).DownloadedLessonsScreen,
  },
};
