/*
 * Registers the notes screen, whose module is imported only when `load` is called.
 */
import type { Routes } from '#/core/navigation/RouteTable';

export const noteRoutes = {
  Notes: {
    load: () => import('./NotesScreen'),
    isPersonal: true,
    needs: ['course'],
    header: { titleKey: 'access.note' },
  },
} satisfies Routes;
