/*
 * Ties three route names to screens that are imported only when their load function runs; the
 * lessons screen also needs a productId.
 */
import type { Routes } from '#/core/navigation/RouteTable';

export const offlineRoutes = {
  DownloadManagement: {
    load: () => import('./settings/DownloadManagementScreen'),
    header: { titleKey: 'profile.downloadManagement' },
  },
  MyDownloads: { load: () => import('./courses/DownloadsScreen') },
  DownloadedLessons: {
    load: () => import('./lessons/DownloadedLessonsScreen'),
    needs: ['productId'],
  },
} satisfies Routes;
