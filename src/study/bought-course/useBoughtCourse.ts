import { courseApi } from '#/core/api/courseApi';
import { courseOfReply } from '#/core/records/Course';
import { useRequest } from '#/core/requests/useRequest';
import { raiseWatchPercent } from '../progress/raiseWatchPercent';

interface Failure {
  message?: string;
  /** No reply came. */
  request?: boolean;
}

export function useBoughtCourse(productId: number | string) {
  const { data: reply, error, mutate } = useRequest(courseApi.product(productId));
  const course = courseOfReply(reply);
  const failure: Failure | undefined = error ?? (course ? undefined : reply);
  return {
    course,
    failure,
    reload: () => mutate(undefined, { revalidate: true }),
    raiseWatchPercent: (lessonId: number, percent: number) =>
      mutate((current) => current && raiseWatchPercent(current, lessonId, percent), {
        revalidate: false,
      }),
  };
}
