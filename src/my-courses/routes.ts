/*
 * Tells the navigation how to load these personal screens, which are imported when `load` is
 * called, and which parameters some of them need.
 */
import type { Routes } from '#/core/navigation/RouteTable';

export const myCourseRoutes = {
  Folder: { load: () => import('./folder/FolderDetailScreen'), isPersonal: true, needs: ['id'] },
  AddCoursesToFolder: {
    load: () => import('./add-courses/AddCoursesToFolderScreen'),
    isPersonal: true,
    needs: ['folderId'],
  },
  Favorite: { load: () => import('./favorites/FavoritesScreen'), isPersonal: true },
} satisfies Routes;
