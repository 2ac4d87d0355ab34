/*
 * Runs useSteadyCourse with outlivesLoss on through an equal copy, a null and a course with other
 * progress, and checks by identity which record comes back.
 */
import { renderHook } from '@testing-library/react-native';
import type { Course } from '#/core/records/Course';
import { useSteadyCourse } from './useSteadyCourse';

/**
 * Builds new objects on each call, so toBe can tell a kept record from an equal copy.
 */
const aCourse = (watch_percent?: number): Course => ({
  product: { id: 25 },
  user: {},
  original_lessons: [{ steps: [{ id: 1, type: 'lesson', watch_percent, info: {} }] }],
});

test('a page is given another course only when that says something else', async () => {
  const first = aCourse();
  const { result, rerender } = await renderHook(
    (course: Course | null) => useSteadyCourse(course, true),
    {
      initialProps: first,
    },
  );
  await rerender(aCourse());
  expect(result.current).toBe(first);

  await rerender(null);
  expect(result.current).toBe(first);

  const watched = aCourse(50);
  await rerender(watched);
  expect(result.current).toBe(watched);
});
