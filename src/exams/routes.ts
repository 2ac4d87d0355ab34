/*
 * Describes the exam and certificate routes for the navigation. Each screen's module is imported
 * only when its load function is called, and satisfies checks the table against Routes while
 * keeping the exact route names for its type.
 */
import type { Routes } from '#/core/navigation/RouteTable';

export const examRoutes = {
  Exam: {
    load: () => import('./exam/ExamScreen'),
    isPersonal: true,
    needs: ['examId', 'course', 'step'],
  },
  ReviewExam: {
    load: () => import('./review/ReviewExamScreen'),
    isPersonal: true,
    needs: ['examId', 'course', 'step'],
    header: { titleKey: 'exam.reviewExamHeader' },
  },
  ReviewQuestion: {
    load: () => import('./review/ReviewQuestionScreen'),
    isPersonal: true,
    needs: ['resultData'],
    header: { titleKey: 'exam.questionDetail' },
  },
  Certificate: {
    load: () => import('./certificate/CertificateDetailScreen'),
    isPersonal: true,
    needs: ['certId'],
  },
  CertificateList: {
    load: () => import('./certificate-list/CertificatesScreen'),
    isPersonal: true,
  },
} satisfies Routes;
