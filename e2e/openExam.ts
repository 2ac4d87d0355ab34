/*
 * Looks an exam's step up in its course's data and navigates to it.
 */
import type { Page } from '@playwright/test';
import type { Course } from '#/core/records/Course';

/** Opens an exam as the course's page does. */
export async function openExam(page: Page, examId: number) {
  await page.waitForFunction(() => globalThis.appNavigation?.getCurrentRoute()?.name === 'Home');
  await page.evaluate(async (examId) => {
    // An exam's id is its product's with three digits after it: 1014002 gives 1014.
    const productId = Math.floor(examId / 1000);
    const reply = await fetch(`/api/v1/product/${productId}/show`, {
      headers: { Authorization: 'Bearer demo-token-1' },
    });
    const course: Course = await reply.json();
    const steps = course.original_lessons?.flatMap((chapter) => chapter.steps ?? []) ?? [];
    const step = steps.find(({ id }) => id === examId);
    // Without a matching step nothing opens and nothing is thrown.
    if (step) appNavigation.navigate('Exam', { examId, examTitle: step.name ?? '', course, step });
  }, examId);
}
