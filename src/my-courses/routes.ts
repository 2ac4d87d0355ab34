import type { Routes } from '#/core/navigation/RouteTable';
import { forSignedIn } from '#/sign-in/forSignedIn';

export const myCourseRoutes = {
  Folder: {
    load: async () => forSignedIn((await import('./folder/FolderDetailScreen')).FolderDetailScreen),
    needs: ['id'],
  },
  AddCoursesToFolder: {
    load: async () =>
      forSignedIn(
        (await import('./add-courses/AddCoursesToFolderScreen')).AddCoursesToFolderScreen,
      ),
    needs: ['folderId'],
  },
  Favorite: {
    load: async () => forSignedIn((await import('./favorites/FavoritesScreen')).FavoritesScreen),
  },
} satisfies Routes;
