/*
 * Runs the sample exams and keeps the certificates. An ExamSitting holds one account's answers to
 * one exam: start opens it, answer records a choice and moves on, and toExam and toResult turn
 * that state into plain records. Certificates live apart in a shared list, so a reset doesn't take
 * one away. Passing issues none by itself; issueCertificate has to be called, and it leaves the
 * check of isPassed to its caller.
 */
import type { Account } from './accounts';
import { type ExamQuestion, questionsOf } from './data/examQuestions';
import type { Product } from './data/records';
import { remember } from './state';

interface IssuedCertificate {
  id: string;
  productId: number;
  accountId: number;
}

const certificates = remember((): IssuedCertificate[] => [
  { id: 'sv1001s7k2', productId: 1001, accountId: 1 },
]);

export const certificatesOf = (account: Account) =>
  certificates.value.filter(({ accountId }) => accountId === account.id);

export const findCertificate = (id: string | undefined) =>
  certificates.value.find((certificate) => certificate.id === id);

/** "git-for-beginners" is the course "Git for Beginners". */
export const englishTitleOf = ({ slug = '' }: Product) =>
  slug.replace(/(^|-)(\w+)/g, (_, dash: string, word: string) => {
    // The first word has no dash before it and so gets its capital even if small: the-art-of-war
    // becomes "The Art of War".
    const isSmall = dash && /^(a|for|from|of|the|to|with)$/.test(word);
    return `${dash && ' '}${isSmall ? word : word.charAt(0).toUpperCase() + word.slice(1)}`;
  });

/** One for each course, however often it is asked for. */
export function issueCertificate(account: Account, productId: number): IssuedCertificate {
  const issued = certificatesOf(account).find((one) => one.productId === productId);
  if (issued) return issued;
  // The count keeps ids apart as long as no certificate is removed. With one in the list, course
  // 1002 for account 1 gives sv1002a1x2.
  const id = `sv${productId}a${account.id}x${certificates.value.length + 1}`;
  const certificate = { id, productId, accountId: account.id };
  certificates.value.unshift(certificate);
  return certificate;
}

/** The end of an exam's id tells its place in the course: the last step is the final exam. */
const FINAL_EXAM = 955;
/**
 * In percent, compared with a rounded score: 25 right of 42 is 59.52, which rounds to 60 and
 * passes.
 */
const PASS_MARK = 60;

/** How an account stands in an exam. */
export class ExamSitting {
  readonly isFinal: boolean;
  readonly questions: ExamQuestion[];
  /** The question that is asked, from 0; none before the start and after the end. */
  private current: number | null = null;
  /** The chosen option of each question, by the question's id. */
  private answers: Record<number, number> = {};

  constructor(
    private readonly account: Account,
    readonly product: Product,
    examId: number,
  ) {
    this.isFinal = examId % 1000 === FINAL_EXAM;
    this.questions = questionsOf(product, examId, this.isFinal);
  }

  get title() {
    const course = this.product.ext_title_short;
    return this.isFinal ? `آزمون پایانی ${course}` : `آزمون فصل، ${course}`;
  }

  get isOver() {
    // Looks at the answers, not at the place, so going back in a finished exam leaves it over.
    return this.questions.every(({ id }) => id in this.answers);
  }

  get rightAnswers() {
    return this.questions.filter(({ id, rightId }) => this.answers[id] === rightId).length;
  }

  get score() {
    return Math.round((this.rightAnswers / this.questions.length) * 100);
  }

  get isPassed() {
    return this.isFinal && this.isOver && this.score >= PASS_MARK;
  }

  start() {
    // Starting again keeps the place, even the one past the last question; only reset allows a new
    // try from the beginning.
    this.current ??= 0;
  }

  reset() {
    this.current = null;
    this.answers = {};
  }

  /** A repeated answer counts anew: the reply to the first may have been lost on its way. */
  answer(questionId: number, optionId: number) {
    const place = this.questions.findIndex(({ id }) => id === questionId);
    const question = this.questions[place];
    // An unknown question or an exam that hasn't started records nothing, and the caller gets
    // undefined.
    if (!question || this.current === null) return;
    this.answers[questionId] = optionId;
    // Set from the answered question rather than counted up, so a repeated answer doesn't skip
    // one.
    this.current = place + 1;
    return question;
  }

  goBackFrom(number: number) {
    if (number < 2) return;
    // Numbers count from 1 and current from 0: going back from question 3 sets 1, the second
    // question. Its earlier answer stays until it is replaced.
    this.current = number - 2;
  }

  toExam() {
    const { current } = this;
    const certificate = certificatesOf(this.account).find(
      ({ productId }) => this.isFinal && productId === this.product.id,
    );
    const exam = {
      title: this.title,
      question_count: this.questions.length,
      time_minute: this.isFinal ? this.questions.length * 2 : 0,
      min_point: this.isFinal ? PASS_MARK : 0,
      certificate_id: certificate?.id,
    };
    // After the last answer current equals the number of questions, so nothing is found here and
    // the result below is reached.
    const question = current === null ? undefined : this.questions[current];
    if (question) {
      return {
        ...exam,
        number: Number(current) + 1,
        question: question.question,
        answers: question.options.map((option) => ({ ...option, exam_question_id: question.id })),
      };
    }
    if (!this.isOver) return exam;
    const result = this.isFinal
      ? { final_score: this.score }
      : { count_right_answer: this.rightAnswers };
    return { ...exam, ...result, exam_result: 'done' };
  }

  /**
   * Marks the right option of each question, answered or not; a question without an answer has no
   * option marked as the user's.
   */
  toResult() {
    return {
      title: this.title,
      count_right_answer: this.rightAnswers,
      question_count: this.questions.length,
      questions: this.questions.map(({ id, question, description, options, rightId }) => ({
        question,
        description,
        answers: options.map((option) => ({
          answer: option.answer,
          user_answer: this.answers[id] === option.id,
          right_answer: option.id === rightId,
        })),
      })),
    };
  }
}
