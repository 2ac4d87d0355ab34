/*
 * Runs exams and hands out certificates. Each account has one sitting per exam, made at the first
 * call that names the exam and kept in a shared map, so starting, answering, going back, retrying
 * and reading the result all work on the same object. The handlers mostly turn texts from the path
 * and query into numbers and leave the state to ExamSitting. A certificate is issued only once the
 * sitting counts as passed.
 */
import { getFullName } from '../../src/core/getFullName';
import type { Account } from '../accounts';
import { type Call, type CallTable, existing, refused, signedIn } from '../call';
import { findProduct } from '../data/products';
import type { Product } from '../data/records';
import { ExamSitting, englishTitleOf, findCertificate, issueCertificate } from '../exams';
import { profileOf } from '../profiles';
import { remember } from '../state';

const sittings = remember(() => new Map<string, ExamSitting>());

/**
 * Finds the sitting of this account for this exam, or makes and stores it. Even a call that only
 * reads, such as the result, can therefore create one.
 */
const sittingOf = ({ params, account }: Call & { account: Account }): ExamSitting => {
  // The account id is part of the key, so two people taking the same exam do not share answers.
  const key = `${account.id} ${params.examId}`;
  const examId = Number(params.examId);
  // An exam id holds its product id in front of the last three digits: 1001002 / 1000 rounds down
  // to 1001.
  const product = existing(findProduct(Math.floor(examId / 1000)), 'آزمون');
  const sitting = sittings.value.get(key) ?? new ExamSitting(account, product, examId);
  sittings.value.set(key, sitting);
  return sitting;
};

const titleOf = (product: Product, lang = 'fa') =>
  lang === 'en' ? englishTitleOf(product) : product.title;

/**
 * Keyed by the profile's gender as text; a value other than 1 or 2, or none, is sent as "other".
 */
const genders: Record<string, string> = { 1: 'male', 2: 'female' };

export const examCalls: CallTable = {
  'POST v1/user/exams/report': signedIn(({ query }) =>
    query.reason
      ? { message: 'گزارش شما ثبت شد. ممنون که کمک می‌کنید.' }
      : refused('دلیل گزارش را بنویسید.'),
  ),

  'GET v1/user/exams/certificate/show/:certId': signedIn(({ params, query }) => {
    // The course is reached through the certificate; an unknown certificate passes undefined on to
    // the product lookup.
    const product = findProduct(findCertificate(params.certId)?.productId);
    return { data: { product_name: titleOf(existing(product, 'گواهینامه'), query.lang) } };
  }),

  'GET v1/user/exams/:examId': signedIn((call) => {
    const sitting = sittingOf(call);
    // Without "start" the exam is only shown. The query holds text, so even "0" starts it.
    if (call.query.start) sitting.start();
    return { data: sitting.toExam() };
  }),

  'POST v1/user/exams/:examId/questions/:questionId/answers': signedIn((call) => {
    const sitting = sittingOf(call);
    const question = sitting.answer(Number(call.params.questionId), Number(call.query.answer_id));
    // An answer that yields no question is refused; otherwise the right answer would be read from
    // undefined.
    if (!question) return refused('این پرسش در آزمون شما نیست.');
    const { rightId, description } = question;
    // The right answer and its explanation are sent at once for an ordinary exam, but held back in
    // a final one, where an empty object is returned.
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

  'GET v1/user/exams/:examId/preCertificate': signedIn((call) => {
    const { product } = sittingOf(call);
    const { first_name, last_name, first_name_en, last_name_en, gender } = profileOf(call.account);
    return {
      data: {
        gender: genders[String(gender)] ?? 'other',
        first_name,
        last_name,
        first_name_en,
        last_name_en,
        instructors: product.instructors.map(getFullName),
        product_name: titleOf(product, call.query.lang),
      },
    };
  }),

  'POST v1/user/exams/:examId/certificate/generate': signedIn((call) => {
    const sitting = sittingOf(call);
    // This check must stay ahead of issueCertificate, which would otherwise run for someone who
    // has not passed.
    if (!sitting.isPassed) return refused('اول باید در آزمون پایانی قبول شوید.');
    return { data: { hash: issueCertificate(call.account, sitting.product.id).id } };
  }),

  'GET v1/user/exams/:examId/result': signedIn((call) => ({ data: sittingOf(call).toResult() })),
};
