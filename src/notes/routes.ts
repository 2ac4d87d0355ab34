import type { Routes } from '#/core/navigation/RouteTable';
import { forSignedIn } from '#/sign-in/forSignedIn';

export const noteRoutes = {
  Notes: {
    load: async () => forSignedIn((await import('./NotesScreen')).NotesScreen),
    needs: ['course'],
    header: { titleKey: 'access.note' },
  },
} satisfies Routes;
