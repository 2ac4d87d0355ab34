/*
 * Maps the route names of the study pages to their screens, the params they need and their
 * headers.
 */
import type { Routes } from '#/core/navigation/RouteTable';

export const studyRoutes = {
  ProductAccess: {
    // The import sits in a function, so the screen's module is loaded when load is called and not
    // with this table.
    load: () => import('./bought-course/ProductAccessScreen'),
    needs: ['productId'],
  },
  TextLesson: {
    load: () => import('./text-lesson/TextLessonScreen'),
    isPersonal: true,
    needs: ['course', 'step'],
  },
  AboutCourse: {
    load: () => import('./more/AboutCoursScreen'),
    needs: ['course'],
    header: { titleKey: 'access.aboutCourse2' },
  },
  AttachedFiles: {
    load: () => import('./more/AttachedFilesScreen'),
    isPersonal: true,
    needs: ['course'],
    header: { titleKey: 'profile.attachedFiles' },
  },
} satisfies Routes;
