import { renderHook } from '@testing-library/react-native';
import type { Course } from '#/core/records/Course';
import { useSteadyCourse } from './useSteadyCourse';

const aCourse = (watch_percent?: number, online_link = '1.mp4'): Course => ({
  product: { id: 25 },
  user: {},
  original_lessons: [{ steps: [{ id: 1, type: 'lesson', watch_percent, info: { online_link } }] }],
});

test('a page is given another course only when more than the watched percents differs', async () => {
  const first = aCourse();
  const { result, rerender } = await renderHook(
    (course: Course | null) => useSteadyCourse(course, true),
    {
      initialProps: first,
    },
  );
  await rerender(aCourse(50));
  expect(result.current).toBe(first);

  await rerender(null);
  expect(result.current).toBe(first);

  const downloaded = aCourse(50, 'file:///1.mp4');
  await rerender(downloaded);
  expect(result.current).toBe(downloaded);
});
