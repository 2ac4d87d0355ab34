import type { Routes } from '#/core/navigation/RouteTable';
import { forSignedIn } from '#/sign-in/forSignedIn';

export const examRoutes = {
  Exam: {
    load: async () => forSignedIn((await import('./exam/ExamScreen')).ExamScreen),
    needs: ['examId', 'course', 'step'],
  },
  ReviewExam: {
    load: async () => forSignedIn((await import('./review/ReviewExamScreen')).ReviewExamScreen),
    needs: ['examId', 'course', 'step'],
    header: { titleKey: 'exam.reviewExamHeader' },
  },
  ReviewQuestion: {
    load: async () =>
      forSignedIn((await import('./review/ReviewQuestionScreen')).ReviewQuestionScreen),
    needs: ['resultData'],
    header: { titleKey: 'exam.questionDetail' },
  },
  Certificate: {
    load: async () =>
      forSignedIn((await import('./certificate/CertificateDetailScreen')).CertificateDetailScreen),
    needs: ['certId'],
  },
  CertificateList: {
    load: async () =>
      forSignedIn((await import('./certificate-list/CertificatesScreen')).CertificatesScreen),
  },
} satisfies Routes;
