import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { canStudy } from '#/catalogue/cards/courseFacts';
import { courseApi } from '#/core/api/courseApi';
import { useAuth } from '#/core/auth/useAuth';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { isFreeVideo } from '#/core/product/productTraits';
import { useNoteVisit } from '#/core/product/useNoteVisit';
import { type Course, courseOfReply } from '#/core/records/Course';
import { useAwaited } from '#/core/requests/useAwaited';

/** A course that is for sale. Whoever may study it already is led on to its lessons. */
export function useStorefrontCourse(productId: number | string) {
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const [course = null, { mutate, ...request }] = useAwaited(
    courseApi.product(productId),
    courseOfReply,
  );
  useNoteVisit(course?.product.id);
  const [comments] = useAwaited(
    // A link may hold another key than the id, which the page of comments asks with.
    courseApi.comments(course?.product.id ?? productId, { page: 1, limit: 5 }),
    ({ pagination }) => pagination,
    // Another try begins without the course: whoever reads comments meanwhile keeps their tab.
    { keepPreviousData: true },
  );

  // A subscription may have been bought from this very page.
  const { isSubscriptionActive } = useAuth();
  const isOpen = course && canStudy({ ...course.product, ...course.user }, isSubscriptionActive);
  const openId = isOpen ? course.product.id : 0;
  const isVideo = Boolean(course && isFreeVideo(course));
  useEffect(() => {
    if (!isFocused) return;
    // Under the key that this page asked with, its course is there.
    if (isVideo) navigation.giveWayTo('FreeCourse', { slug: String(productId) });
    else if (openId) navigation.giveWayTo('ProductAccess', { productId: openId });
  }, [isFocused, isVideo, openId]);

  return {
    course,
    commentsCount: comments?.total ?? 0,
    /** A refresh that fails counts too. The server may have refused, or sent no course. */
    failure: request.failure ?? request.renewalFailure,
    reload: request.reload,
    /** Shows a course as the user has changed it, until the server's own is there. */
    changeCourse: (changed: Course) => mutate({ ...changed, status: true }, { revalidate: true }),
  };
}
