/*
 * Gathers what the parts of the course page share: the handle of the tab view, the full-screen
 * flag and the state of the page's video.
 */
import { use, useRef, useState } from 'react';
import { CoveredContext } from '#/core/navigation/CoveredContext';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import type { Course } from '#/core/records/Course';
import type { PreviewStep } from '#/core/records/PreviewCollection';
import type { CollapsibleTabViewHandle } from '#/widgets/AppCollapsibleTabView';
import { usePageVideo } from './preview/usePageVideo';

export function useProductInfo(course: Course) {
  const navigation = useAppNavigation();
  const tabView = useRef<CollapsibleTabViewHandle>(null);
  const [isFullScreen, setIsFullScreen] = useState(false);
  // The hook's playPreview is taken out of the rest, because the page returns its own under the
  // same name, which scrolls the tabs first.
  const { playPreview, ...video } = usePageVideo(course, use(CoveredContext));

  return {
    tabView,
    isFullScreen,
    setIsFullScreen,
    ...video,
    playPreview(lesson: PreviewStep, lessons: readonly PreviewStep[]) {
      tabView.current?.scrollTo();
      playPreview(lesson, lessons);
    },
    // While the video panel is open, going back closes it and the page stays.
    goBack() {
      if (video.panel.isOpen) video.closePanel();
      else navigation.leave();
    },
  };
}
