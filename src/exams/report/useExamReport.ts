import { useState } from 'react';
import { isAccepted } from '#/core/http/isAccepted';
import { showInfoMessage } from '#/core/messages';
import { useAction } from '#/core/requests/useAction';
import { useLatestCallback } from '#/core/useLatestCallback';
import { examApi } from '../examApi';
import { examProblemsTitleArr, OTHER_PROBLEM } from './examProblemsTitleArr';

export interface ExamReportOptions {
  examId: number;
  /** -1 when no question is asked. */
  questionId: number;
  onClose: () => void;
}

const NOTHING = { problemId: -1, text: '' };

export function useExamReport({ examId, questionId, onClose }: ExamReportOptions) {
  const [problem, setProblem] = useState(NOTHING);
  const readProblem = useLatestCallback(() => problem);
  const { problemId, text } = problem;
  const isOther = problemId === OTHER_PROBLEM;
  const reason = isOther
    ? text.trim()
    : examProblemsTitleArr.find(({ id }) => id === problemId)?.title;

  function close() {
    setProblem(NOTHING);
    onClose();
  }

  const { run: sendReport, isRunning: isSending } = useAction(async () => {
    if (!reason) return;
    const reply = await examApi
      .report({ exam_id: examId, question_id: questionId, reason })
      .fetch();
    if (!isAccepted(reply)) return;
    showInfoMessage(reply.message);
    // The user may be writing the next one already.
    if (readProblem() === problem) close();
  });

  return {
    problemId,
    isOther,
    text,
    choose: (id: number) => id !== problemId && setProblem({ problemId: id, text: '' }),
    write: (value: string) => setProblem({ problemId: OTHER_PROBLEM, text: value }),
    canSend: Boolean(reason),
    isSending,
    sendReport,
    close,
  };
}
