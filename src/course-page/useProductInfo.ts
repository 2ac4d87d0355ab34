import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { canStudy } from '#/catalogue/cards/courseFacts';
import { courseApi } from '#/core/api/courseApi';
import { useAuth } from '#/core/auth/useAuth';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { isFreeVideo } from '#/core/product/productTraits';
import { useNoteVisit } from '#/core/product/useNoteVisit';
import { type Course, courseOfReply } from '#/core/records/Course';
import type { PreviewStep } from '#/core/records/PreviewCollection';
import { useAwaited } from '#/core/requests/useAwaited';
import { useRequest } from '#/core/requests/useRequest';
import type { CollapsibleTabViewHandle } from '#/widgets/AppCollapsibleTabView';
import { usePageVideo } from './preview/usePageVideo';

export const TabNames = { Info: 'productInfo', Comments: 'rates' };

export function useProductInfo(productId: number | string) {
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const [course = null, { mutate, ...request }] = useAwaited(
    courseApi.product(productId),
    courseOfReply,
  );
  useNoteVisit(course?.product.id);
  // A link may hold another key than the id, which the page of comments asks with.
  const { data: comments } = useRequest(
    courseApi.comments(course?.product.id ?? productId, { page: 1, limit: 5 }),
  );

  const tabView = useRef<CollapsibleTabViewHandle>(null);
  const [chosenTab, setChosenTab] = useState({ course, key: TabNames.Info });
  const [isFullScreen, setIsFullScreen] = useState(false);
  const { playPreview, ...video } = usePageVideo(course);

  // A subscription may have been bought from this very page.
  const { isSubscriptionActive } = useAuth();
  const isOpen = course && canStudy({ ...course.product, ...course.user }, isSubscriptionActive);
  const openId = isOpen ? course.product.id : 0;
  const isVideo = Boolean(course && isFreeVideo(course));
  useEffect(() => {
    if (!isFocused) return;
    // Under the key that this page asked with, its course is there already.
    if (isVideo) navigation.replace('FreeCourse', { slug: String(productId) });
    else if (openId) navigation.replace('ProductAccess', { productId: openId });
  }, [isFocused, isVideo, openId]);

  function goBack() {
    if (video.panel.isOpen) video.closePanel();
    else if (navigation.canGoBack()) navigation.goBack();
    else navigation.replace('Splash');
  }

  return {
    course,
    /** Comments are on published courses only. */
    commentsCount: course?.product.status === 'published' ? (comments?.pagination?.total ?? 0) : 0,
    /** A refresh that fails counts too. The server may have refused, or sent no course. */
    failure: request.failure ?? request.renewalFailure,
    reload: request.reload,
    /** Shows a course as the user has changed it, until the server's own is there. */
    changeCourse: (changed: Course) => mutate({ ...changed, status: true }, { revalidate: true }),
    tabView,
    /** The tab to open on when the page comes back from an error; another course starts anew. */
    focusedTab: chosenTab.course === course ? chosenTab.key : TabNames.Info,
    setFocusedTab: (key: string) => setChosenTab({ course, key }),
    isFullScreen,
    setIsFullScreen,
    ...video,
    playPreview(lesson: PreviewStep, lessons: readonly PreviewStep[]) {
      tabView.current?.scrollTo();
      playPreview(lesson, lessons);
    },
    goBack,
  };
}
