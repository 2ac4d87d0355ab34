/*
 * Ties the discussion screens to the params they need and to their headers; each screen's module
 * is imported only when its `load` is called.
 */
import type { Routes } from '#/core/navigation/RouteTable';

export const discussionRoutes = {
  Comments: { load: () => import('./comments/CommentsScreen'), needs: ['productId'] },
  Questions: {
    load: () => import('./question-list/QuestionsScreen'),
    needs: ['productId'],
    header: { titleKey: 'access.tabNames.faq', textAlign: 'center' },
  },
  SingleQuestion: {
    load: () => import('./question-list/SingleQuestionScreen'),
    needs: ['question'],
    header: { titleKey: 'access.tabNames.faq', textAlign: 'center' },
  },
} satisfies Routes;
