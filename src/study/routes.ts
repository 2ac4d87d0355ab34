import type { RouteTable } from '#/core/navigation/RouteTable';

export const studyRoutes: RouteTable<'ProductAccess' | 'TextLesson'> = {
  ProductAccess: {
    load: async () => (await import('./bought-course/ProductAccessScreen')).ProductAccessScreen,
  },
  TextLesson: {
    load: async () => (await import('./text-lesson/TextLessonScreen')).TextLessonScreen,
  },
};
