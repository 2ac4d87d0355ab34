/*
 * Holds the report form for one question: which rules it must pass, what is sent and what happens
 * on arrival. The chosen title is itself the reason, except for OTHER_PROBLEM, where the user's
 * own text takes its place.
 */
import { required } from '#/core/forms/required';
import type { FormRules } from '#/core/forms/useForm';
import { showInfoMessage } from '#/core/messages';
import { deliver } from '#/core/unsent/deliver';
import { useUnsentForm } from '#/core/unsent/useUnsentForm';
import { examApi } from '../examApi';
import { OTHER_PROBLEM } from './examProblemsTitleArr';

interface ReportedQuestion {
  examId: number;
  /** -1 when no question is asked. */
  questionId: number;
}

export interface ExamReportOptions extends ReportedQuestion {
  onClose: () => void;
}

const EMPTY = { problem: '', text: '' };

const examReportRules: FormRules<typeof EMPTY> = {
  problem: required,
  // Trimming first makes a text of mere blanks count as empty. For the other problems the text is
  // not looked at, so it cannot block sending.
  text: (text, { problem }) => (problem === OTHER_PROBLEM ? required(text.trim()) : undefined),
};

/** Under which a report is kept until the platform has accepted it. */
export const reportPurposeOf = ({ examId, questionId }: ReportedQuestion) =>
  `report of question ${questionId} in exam ${examId}`;

export function useExamReport({ onClose, ...question }: ExamReportOptions) {
  const form = useUnsentForm(reportPurposeOf(question), {
    empty: EMPTY,
    rules: examReportRules,
    submit({ problem, text }) {
      const reason = problem === OTHER_PROBLEM ? text.trim() : problem;
      const { examId: exam_id, questionId: question_id } = question;
      const call = examApi.report({ exam_id, question_id, reason });
      return deliver(call, ({ message }) => showInfoMessage(message));
    },
    onArrived: onClose,
  });

  return {
    form,
    // Choosing a ready-made problem drops the written text, so going back to OTHER_PROBLEM starts
    // with an empty field.
    choose(problem: string) {
      form.setValue('problem', problem);
      if (problem !== OTHER_PROBLEM) form.setValue('text', '');
    },
  };
}
