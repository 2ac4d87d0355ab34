import type { Routes } from '#/core/navigation/RouteTable';
import { forSignedIn } from '#/sign-in/forSignedIn';

export const studyRoutes = {
  ProductAccess: {
    load: async () => (await import('./bought-course/ProductAccessScreen')).ProductAccessScreen,
    needs: ['productId'],
  },
  TextLesson: {
    load: async () =>
      forSignedIn((await import('./text-lesson/TextLessonScreen')).TextLessonScreen),
    needs: ['course', 'step'],
  },
  AboutCourse: {
    load: async () => (await import('./more/AboutCoursScreen')).AboutCoursScreen,
    needs: ['course'],
    header: { titleKey: 'access.aboutCourse2' },
  },
  AttachedFiles: {
    load: async () => forSignedIn((await import('./more/AttachedFilesScreen')).AttachedFilesScreen),
    needs: ['course'],
    header: { titleKey: 'profile.attachedFiles' },
  },
} satisfies Routes;
