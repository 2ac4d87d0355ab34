import { http } from '#/core/http/http';
import { path } from '#/core/http/path';
import type { ExamFullResult } from '#/core/records/ExamFullResult';

export interface ExamAnswerOption {
  id: number;
  /** HTML, as all texts of an exam. */
  answer?: string;
  /** The question that it belongs to. */
  exam_question_id?: number;
}

/** Where the user stands in an exam. The server alone keeps it. */
export interface Exam {
  title?: string;
  /** The question that is asked now, from 1. */
  number?: number;
  question_count?: number;
  /** Missing while no question is asked. */
  question?: string;
  answers?: ExamAnswerOption[];
  /** About how long it takes. Nothing ends an exam when the time is over. */
  time_minute?: number;
  /** The pass mark, from 0 to 100 as the score. */
  min_point?: number;
  final_score?: number;
  count_right_answer?: number;
  /** Anything but an empty value says that the exam is over. */
  exam_result?: unknown;
  /** The certificate that was issued for it. */
  certificate_id?: number | string;
}

export interface ExamAnswerFeedback {
  /** The right option's id. */
  right_answer?: number;
  description?: string;
}

export type CertificateLanguage = 'fa' | 'en';

/** What a certificate will say. */
export interface PreCertificate {
  gender?: 'male' | 'female' | (string & {});
  first_name?: string;
  last_name?: string;
  first_name_en?: string;
  last_name_en?: string;
  instructors?: string | string[];
  product_name?: string;
}

export interface CertificateInfo {
  product_name?: string;
}

interface AnsweredQuestion {
  exam_id: number;
  question_id: number;
}

const answersPath = ({ exam_id, question_id }: AnsweredQuestion) =>
  path`v1/user/exams/${exam_id}/questions/${question_id}/answers`;

/** Exams and the certificates that they lead to. Nothing has a body: all values go into the address. */
export const examApi = {
  getOrUpdateState: (examId: number, params?: { start: 1 }) =>
    http.get<{ data: Exam }>({ url: path`v1/user/exams/${examId}`, params }),
  submitAnswer: ({ answer_id, ...question }: AnsweredQuestion & { answer_id: number }) =>
    http.post<{ data: ExamAnswerFeedback }>({
      url: answersPath(question),
      params: { answer_id: answer_id || undefined },
    }),
  /** From the question of that number to the one before. */
  backStepExam: (examId: number, number: number) =>
    http.get({ url: path`v1/user/exams/${examId}/back/${number}` }),
  retry: (examId: number) => http.post({ url: path`v1/user/exams/${examId}/retry` }),
  getFullResult: (examId: number) =>
    http.get<{ data: ExamFullResult }>({ url: path`v1/user/exams/${examId}/result` }),
  report: (params: AnsweredQuestion & { reason: string }) =>
    http.post({ url: 'v1/user/exams/report', params }),
  answers: (question: AnsweredQuestion) => http.get({ url: answersPath(question) }),

  getPreCertificate: (examId: number, lang: CertificateLanguage) =>
    http.get<{ data: PreCertificate }>({
      url: path`v1/user/exams/${examId}/preCertificate`,
      params: { lang },
    }),
  /** `hash` is the new certificate's id. */
  generateCertificate: (examId: number) =>
    http.post<{ data: { hash?: string } }>({
      url: path`v1/user/exams/${examId}/certificate/generate`,
    }),
  showCertificate: (certId: number | string, lang: CertificateLanguage = 'fa') =>
    http.get<{ data: CertificateInfo }>({
      url: path`v1/user/exams/certificate/show/${certId}`,
      params: { lang },
    }),
};

/** Where a certificate's picture lies, for everybody who knows its id. */
export const getCertificateDownloadUrl = (
  certId: number | string,
  lang: CertificateLanguage = 'fa',
): string =>
  `${http.baseUrl.replace(/\/?$/, '/')}${path`v1/user/exams/certificate/download/${certId}`}?lang=${lang}`;
