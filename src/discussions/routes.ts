import type { Routes } from '#/core/navigation/RouteTable';

export const discussionRoutes = {
  Comments: {
    load: async () => (await import('./comments/CommentsScreen')).CommentsScreen,
    needs: ['productId'],
  },
  Questions: {
    load: async () => (await import('./question-list/QuestionsScreen')).QuestionsScreen,
    needs: ['productId'],
    header: { titleKey: 'access.tabNames.faq', textAlign: 'center' },
  },
  SingleQuestion: {
    load: async () => (await import('./question-list/SingleQuestionScreen')).SingleQuestionScreen,
    needs: ['question'],
    header: { titleKey: 'access.tabNames.faq', textAlign: 'center' },
  },
} satisfies Routes;
