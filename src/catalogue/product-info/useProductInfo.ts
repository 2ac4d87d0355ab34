import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { courseApi } from '#/core/api/courseApi';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { type Course, courseOfReply } from '#/core/records/Course';
import type { PreviewStep } from '#/core/records/PreviewCollection';
import { useRequest } from '#/core/requests/useRequest';
import type { CollapsibleTabViewHandle } from '#/widgets/AppCollapsibleTabView';
import { usePageVideo } from './preview/usePageVideo';

export const TabNames = { Info: 'productInfo', Comments: 'rates' } as const;

export function useProductInfo(productId: number | string) {
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const { data: reply, error, mutate } = useRequest(courseApi.product(productId));
  const course = courseOfReply(reply);
  const comments = useRequest(courseApi.comments(productId, { page: 1, limit: 5 }));

  const tabView = useRef<CollapsibleTabViewHandle>(null);
  const [isFullScreen, setIsFullScreen] = useState(false);
  const { playPreview, ...video } = usePageVideo(course);

  const ownedId = course?.user.is_buy ? course.product.id : 0;
  useEffect(() => {
    if (isFocused && ownedId) navigation.replace('ProductAccess', { productId: ownedId });
  }, [isFocused, ownedId]);

  function goBack() {
    if (video.panel.isOpen) video.closePanel();
    else if (navigation.canGoBack()) navigation.goBack();
    else navigation.replace('Splash');
  }

  return {
    course,
    commentsCount: comments.data?.pagination?.total ?? 0,
    hasError: Boolean(error || (reply && !course)),
    error,
    reload: () => mutate(undefined, { revalidate: true }),
    /** Shows a course as the user has changed it, until the server's own is there. */
    changeCourse: (changed: Course) => mutate({ ...changed, status: true }, { revalidate: true }),
    tabView,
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
