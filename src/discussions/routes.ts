import type { RouteTable } from '#/core/navigation/RouteTable';

export const discussionRoutes: RouteTable<'Comments'> = {
  Comments: { load: async () => (await import('./comments/CommentsScreen')).CommentsScreen },
};
