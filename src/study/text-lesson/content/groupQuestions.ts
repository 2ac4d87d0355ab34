import type { InterviewQuestion } from '#/core/records/CourseStep';

/** The questions by category; both keep the order in which they come. */
export function groupQuestions(questions: InterviewQuestion[]) {
  const groups = new Map<string, InterviewQuestion[]>();
  for (const question of questions) {
    const { category = '' } = question;
    groups.set(category, [...(groups.get(category) ?? []), question]);
  }
  return [...groups].map(([category, grouped]) => ({ category, questions: grouped }));
}
