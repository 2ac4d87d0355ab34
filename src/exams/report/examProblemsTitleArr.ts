/** The user says it in words of their own. */
export const OTHER_PROBLEM = 'موارد دیگر';

/** What may be wrong with a question. The title is also what the platform is told. */
export const examProblemsTitleArr = [
  { id: 1, title: 'نامفهوم بودن پرسش' },
  { id: 2, title: 'اشتباه بودن پرسش' },
  { id: 3, title: 'اشتباه بودن گزینه‌ها' },
  { id: 4, title: 'تدریس نشده' },
  { id: 5, title: 'گزینه‌های تکراری' },
  { id: 6, title: OTHER_PROBLEM },
];
