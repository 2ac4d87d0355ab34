import type { RouteTable } from '#/core/navigation/RouteTable';

export const noteRoutes: RouteTable<'Notes'> = {
  Notes: {
    load: async () => (await import('./NotesScreen')).NotesScreen,
    needs: ['course'],
    header: { titleKey: 'access.note' },
  },
};
