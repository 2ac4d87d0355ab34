import type { RouteTable } from '#/core/navigation/RouteTable';
import { forSignedIn } from '#/sign-in/forSignedIn';

export const noteRoutes: RouteTable<'Notes'> = {
  Notes: {
    load: async () => forSignedIn((await import('./NotesScreen')).NotesScreen),
    needs: ['course'],
    header: { titleKey: 'access.note' },
  },
};
