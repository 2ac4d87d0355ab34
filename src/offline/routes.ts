import type { Routes } from '#/core/navigation/RouteTable';

export const offlineRoutes = {
  DownloadManagement: {
    load: async () =>
      (await import('./settings/DownloadManagementScreen')).DownloadManagementScreen,
    header: { titleKey: 'profile.downloadManagement' },
  },
  MyDownloads: { load: async () => (await import('./courses/DownloadsScreen')).DownloadsScreen },
  DownloadedLessons: {
    load: async () => (await import('./lessons/DownloadedLessonsScreen')).DownloadedLessonsScreen,
    needs: ['productId'],
  },
} satisfies Routes;
