import type { RouteTable } from '#/core/navigation/RouteTable';

export const myCourseRoutes: RouteTable<'Folder' | 'AddCoursesToFolder' | 'Favorite'> = {
  Folder: {
    load: async () => (await import('./folder/FolderDetailScreen')).FolderDetailScreen,
    needs: ['id'],
  },
  AddCoursesToFolder: {
    load: async () =>
      (await import('./add-courses/AddCoursesToFolderScreen')).AddCoursesToFolderScreen,
    needs: ['folderId'],
  },
  Favorite: { load: async () => (await import('./favorites/FavoritesScreen')).FavoritesScreen },
};
