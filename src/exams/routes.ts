import type { RouteTable } from '#/core/navigation/RouteTable';

export const examRoutes: RouteTable<'Exam'> = {
  Exam: {
    load: async () => (await import('./exam/ExamScreen')).ExamScreen,
    needs: ['examId', 'course', 'step'],
  },
};
