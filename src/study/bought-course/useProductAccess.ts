/*
 * Holds the state of the study page: the lesson in the player with its file and position, the
 * focused tab and the full screen. A lesson gets there through choose, whether it was pressed,
 * followed another, came with the route or has to change its file. Text and exam steps have pages
 * of their own. The links are fixed when a lesson is chosen, so later changes to the course reach
 * the player only when hasOtherFile notices them and the effect chooses again.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import type { RootParams } from '#/core/navigation/routeParams';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { lessonsOf } from '#/core/product/lessonsOf';
import { isTextStep } from '#/core/product/steps';
import { getWatchPercent } from '#/core/product/watchedLessons';
import type { Course } from '#/core/records/Course';
import type { CourseStep, LessonStep } from '#/core/records/CourseStep';
import { useConnectionStatus } from '#/core/useConnectionStatus';
import type { PlayerHandle, PlayerUrl } from '#/player/PlayerContext';
import type { CollapsibleTabViewHandle } from '#/widgets/AppCollapsibleTabView';
import { getStartPosition } from '../progress/getStartPosition';
import { useLessonToContinue } from '../progress/lessonProgress';

export const TabNames = { Topics: 'topics', Notes: 'notes', Faq: 'faq', More: 'more' } as const;

interface ChosenLesson {
  step: LessonStep;
  url: PlayerUrl;
  /** Milliseconds. */
  startFrom: number;
  autoPlay?: boolean;
}

export interface ProductAccessOptions extends Pick<RootParams['ProductAccess'], 'videoLesson'> {
  course: Course;
}

export function useProductAccess({ course, videoLesson }: ProductAccessOptions) {
  const navigation = useAppNavigation();
  const nextLesson = useLessonToContinue(course);
  const { connected } = useConnectionStatus();
  const playerRef = useRef<PlayerHandle>(null);
  const tabView = useRef<CollapsibleTabViewHandle>(null);
  const [focusedTab, setFocusedTab] = useState<string>(TabNames.Topics);
  const [fullScreen, setFullScreen] = useState(false);
  /** The lesson in the player; without one the page shows the course's cover. */
  const [chosen, setChosen] = useState<ChosenLesson | null>(null);

  const choose = (step: LessonStep, startFrom: number, autoPlay?: boolean) =>
    setChosen({ step, url: linksOf(step), startFrom, autoPlay });

  const continueLesson = (step: LessonStep, autoPlay?: boolean) =>
    choose(step, getStartPosition(step, getWatchPercent(course.product.id, step)), autoPlay);

  const findLesson = (id?: number) => lessonsOf(course).find((lesson) => lesson.id === id);

  // Remembers the route's last wish that was carried out. It is set during render, so React
  // renders again at once, and the comparison below then matches and ends the loop.
  const [routed, setRouted] = useState<typeof videoLesson>();
  if (videoLesson && !isSameWish(videoLesson, routed)) {
    setRouted(videoLesson);
    // The page that sent it may not know of the lesson's file.
    continueLesson(findLesson(videoLesson.step.id) ?? videoLesson.step, videoLesson.autoPlay);
  }

  // The lesson in the player as the course has it now. It is undefined for a lesson that the
  // course doesn't list, and then no file is swapped.
  const inPlayer = findLesson(chosen?.step.id);
  const links = inPlayer && linksOf(inPlayer);
  /** The file that plays was deleted, or the one that came meanwhile has to stand in for the platform's. */
  const hasOtherFile =
    chosen &&
    links &&
    (lacksFileOf(links, chosen.url) || (!connected && lacksFileOf(chosen.url, links)));
  // Choosing again copies the present links into chosen, which turns hasOtherFile back to false,
  // so one change of file leads to one swap.
  useEffect(() => {
    const player = playerRef.current;
    if (!hasOtherFile || !player) return;
    // The lesson goes on with the other file, or waits as it did.
    choose(inPlayer, player.getCurrentVideoTime(), player.isPlaying());
  }, [hasOtherFile]);

  // A lesson goes on where it was left. Text and exams clear chosen first, so the cover is back in
  // place of the player when the user returns.
  function openStep(step: CourseStep) {
    if (step.type === 'lesson') {
      tabView.current?.scrollTo();
      continueLesson(step, true);
    } else if (isTextStep(step)) {
      setChosen(null);
      navigation.navigate('TextLesson', { course, step });
    } else if (step.type === 'exam') {
      setChosen(null);
      navigation.navigate('Exam', { examId: step.id, examTitle: step.name ?? '', course, step });
    }
  }

  /** Goes on by itself after a lesson's end: a lesson starts at its beginning, an exam waits. */
  function openNextStep(step: CourseStep) {
    if (step.type === 'lesson') {
      tabView.current?.scrollTo();
      choose(step, 0, true);
    } else if (isTextStep(step)) {
      openStep(step);
    }
  }

  // The effect does nothing on focus. Its cleanup pauses the player when the page loses focus or
  // unmounts, and the empty dependencies keep that from happening at other renders.
  useFocusEffect(useCallback(() => () => playerRef.current?.pause(), []));

  // With no lesson playing or to go on with, currentStep is the first step of the first chapter,
  // of whatever type, or undefined in a course without any.
  return {
    playerRef,
    tabView,
    focusedTab,
    setFocusedTab,
    fullScreen,
    setFullScreen,
    chosen,
    nextLesson,
    currentStep: chosen?.step ?? nextLesson ?? course.original_lessons?.[0]?.steps?.[0],
    openStep,
    openNextStep,
    goBack: navigation.leave,
  };
}

const linksOf = ({ info = {} }: LessonStep): PlayerUrl => ({
  hdUrl: info.online_link,
  sdUrl: info.online_link_480,
});

/**
 * True when the second argument names a local file that the first doesn't have; web addresses
 * don't count. The order of arguments gives the meaning: with the present links first it finds a
 * deleted file, with chosen.url first a file that has come since.
 */
const lacksFileOf = (links: PlayerUrl, { hdUrl, sdUrl }: PlayerUrl) =>
  [hdUrl, sdUrl].some(
    (address) => address?.startsWith('file:') && !Object.values(links).includes(address),
  );

type VideoLesson = NonNullable<RootParams['ProductAccess']['videoLesson']>;

/**
 * Compares by content, because a route can bring an equal wish in a new object. Before the first
 * wish other is undefined and the answer is false.
 */
const isSameWish = (one: VideoLesson, other?: VideoLesson) =>
  one.step.id === other?.step.id && one.autoPlay === other.autoPlay;
