import { useFocusEffect } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { RootParams } from '#/core/navigation/routeParams';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { lessonsOf } from '#/core/product/lessonsOf';
import { isTextStep } from '#/core/product/steps';
import type { CourseStep, LessonStep } from '#/core/records/CourseStep';
import type { PlayerHandle, PlayerUrl } from '#/player/PlayerContext';
import type { CollapsibleTabViewHandle } from '#/widgets/AppCollapsibleTabView';
import { createLessonProgress } from '../progress/LessonProgress';
import { findLessonToContinue, getStartPosition } from './lessonChoice';
import { useBoughtCourse } from './useBoughtCourse';

export const TabNames = { Topics: 'topics', Notes: 'notes', Faq: 'faq', More: 'more' } as const;

interface ChosenLesson {
  step: LessonStep;
  url: PlayerUrl;
  /** Milliseconds. */
  startFrom: number;
  autoPlay: boolean;
}

export function useProductAccess({ productId, videoLesson }: RootParams['ProductAccess']) {
  const navigation = useAppNavigation();
  const { course, failure, reload, raiseWatchPercent } = useBoughtCourse(productId);
  const [progress] = useState(createLessonProgress);
  const playerRef = useRef<PlayerHandle>(null);
  const tabView = useRef<CollapsibleTabViewHandle>(null);
  const [focusedTab, setFocusedTab] = useState<string>(TabNames.Topics);
  const [fullScreen, setFullScreen] = useState(false);

  /** The lesson in the player; without one the page shows the course's cover. */
  const [chosen, setChosen] = useState<ChosenLesson | null>(null);
  const nextLesson = course && findLessonToContinue(course, progress.getWatchPercent);

  function choose(step: LessonStep, startFrom: number, autoPlay = true) {
    const { online_link: hdUrl, online_link_480: sdUrl } = step.info ?? {};
    setChosen({ step, url: { hdUrl, sdUrl }, startFrom, autoPlay });
  }

  const continueLesson = (step: LessonStep, autoPlay?: boolean) =>
    choose(step, getStartPosition(step, progress.getWatchPercent(step)), autoPlay);

  const [routed, setRouted] = useState<typeof videoLesson>();
  if (course && videoLesson && !isSameWish(videoLesson, routed)) {
    setRouted(videoLesson);
    // The page that sent it may know less of the lesson than this one.
    const known = lessonsOf(course).find(({ id }) => id === videoLesson.step.id);
    continueLesson(known ?? videoLesson.step, videoLesson.autoPlay ?? false);
  }

  function closeLesson() {
    setChosen(null);
    progress.clearPlayer();
  }

  function openStep(step: CourseStep) {
    if (!course) return;
    if (step.type === 'lesson') {
      continueLesson(step);
      tabView.current?.scrollTo();
    } else if (isTextStep(step)) {
      closeLesson();
      navigation.navigate('TextLesson', { course, step });
    } else if (step.type === 'exam') {
      closeLesson();
      navigation.navigate('Exam', { examId: step.id, examTitle: step.name ?? '', course, step });
    }
  }

  /** Goes on by itself after a lesson's end: a lesson starts at its beginning, an exam waits. */
  function openNextStep(step: CourseStep) {
    if (step.type === 'lesson') {
      choose(step, 0);
      tabView.current?.scrollTo();
    } else if (isTextStep(step)) {
      openStep(step);
    }
  }

  useFocusEffect(() => () => playerRef.current?.pause());

  return {
    course,
    failure,
    reload,
    progress,
    playerRef,
    tabView,
    focusedTab,
    setFocusedTab,
    fullScreen,
    setFullScreen,
    chosen,
    nextLesson,
    currentStep: chosen?.step ?? nextLesson ?? course?.original_lessons?.[0]?.steps?.[0],
    openStep,
    openNextStep,
    raiseWatchPercent(lessonId: number, percent: number) {
      progress.raiseWatchPercent(lessonId, percent);
      raiseWatchPercent(lessonId, percent);
    },
    goBack() {
      if (navigation.canGoBack()) navigation.goBack();
      else navigation.replace('Splash');
    },
  };
}

type VideoLesson = NonNullable<RootParams['ProductAccess']['videoLesson']>;

const isSameWish = (one: VideoLesson, other?: VideoLesson) =>
  one.step.id === other?.step.id && one.autoPlay === other.autoPlay;
