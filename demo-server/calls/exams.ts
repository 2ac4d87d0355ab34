import type { Account } from '../accounts';
import { type Call, type CallTable, Refusal, refused, signedIn } from '../call';
import { ExamSitting } from '../exams';

const sittingOf = ({ params, account }: Call & { account: Account }): ExamSitting => {
  const sitting = new ExamSitting(account, Number(params.examId));
  if (!sitting.exists) throw new Refusal(404, 'این آزمون پیدا نشد.');
  return sitting;
};

export const examCalls: CallTable = {
  'POST v1/user/exams/report': signedIn(({ query }) =>
    query.reason
      ? { message: 'گزارش شما ثبت شد. ممنون که کمک می‌کنید.' }
      : refused('دلیل گزارش را بنویسید.'),
  ),

  'GET v1/user/exams/:examId': signedIn((call) => {
    const sitting = sittingOf(call);
    if (call.query.start) sitting.start();
    return { data: sitting.toExam() };
  }),

  'POST v1/user/exams/:examId/questions/:questionId/answers': signedIn((call) => {
    const sitting = sittingOf(call);
    const question = sitting.answer(Number(call.params.questionId), Number(call.query.answer_id));
    if (!question) return refused('این پرسش در آزمون شما نیست.');
    const { rightId, description } = question;
    return { data: sitting.isFinal ? {} : { right_answer: rightId, description } };
  }),

  'GET v1/user/exams/:examId/back/:number': signedIn((call) => {
    sittingOf(call).goBackFrom(Number(call.params.number));
    return {};
  }),

  'POST v1/user/exams/:examId/retry': signedIn((call) => {
    sittingOf(call).reset();
    return {};
  }),

  'GET v1/user/exams/:examId/result': signedIn((call) => ({ data: sittingOf(call).toResult() })),
};
