/*
 * Reads the last viewed product id from storage and loads that course for a logged-in user.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { courseApi } from '#/core/api/courseApi';
import { useAuth } from '#/core/auth/useAuth';
import { useAwaited } from '#/core/requests/useAwaited';
import { storage } from '#/core/storage';

/** The course whose lesson the user played last. */
export function useLatestCourse() {
  const { isLoggedIn, userId } = useAuth();
  const [id, setId] = useState(storage.getLastViewedProductId);
  const readId = useCallback(() => setId(storage.getLastViewedProductId()), []);
  useFocusEffect(
    useCallback(() => {
      readId();
      // As the cleanup, it reads the id once more when the screen loses focus.
      return readId;
    }, [readId]),
  );
  // Another user may have another id, so a change of account reads it again.
  useEffect(readId, [userId]);

  // Logged out or without an id, null stands in place of a request.
  const [course, { isLoading }] = useAwaited(
    isLoggedIn && id ? courseApi.product(id) : null,
    (reply) => reply,
    { revalidateOnReconnect: false },
  );
  return {
    isLastViewedProductIdAvailable: isLoggedIn && Boolean(id),
    myLatestCourseLoading: isLoading,
    myLatestCourseProduct: course?.product ?? null,
    myLatestCourseWatchPercent: course?.user?.watch_times?.total ?? 0,
  };
}
