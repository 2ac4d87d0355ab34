import { useFocusEffect } from '@react-navigation/native';
import { takeOverBackButton } from 'design-system/foundation';
import { useCallback, useRef, useState } from 'react';
import type { Course } from '#/core/records/Course';
import type { PreviewStep } from '#/core/records/PreviewCollection';
import { useLatestCallback } from '#/core/useLatestCallback';
import { isSameVideo } from '#/player/isSameVideo';
import type { PlayerHandle, PlayerUrl } from '#/player/PlayerContext';

interface PageVideo {
  url: PlayerUrl | null;
  subtitle?: string;
  /** Each return of the teaser gets a player of its own, which waits to be pressed. */
  playerKey: number;
}

interface PreviewPanel {
  isOpen: boolean;
  lessons: readonly PreviewStep[];
  activeIndex: number;
}

/** The panel slides in before its lesson starts. */
const OPENING_DELAY = 350;
const SWITCHING_DELAY = 200;

/** What the player of a course's page plays: the teaser, or a lesson that visitors may try. */
export function usePageVideo(course: Course, isCovered: boolean) {
  const playerRef = useRef<PlayerHandle>(null);
  const playTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [video, setVideo] = useState<PageVideo>({ url: null, playerKey: 0 });
  const [panel, setPanel] = useState<PreviewPanel>({ isOpen: false, lessons: [], activeIndex: 0 });

  const [shownCourse, setShownCourse] = useState<Course | null>(null);
  if (course !== shownCourse) {
    setShownCourse(course);
    const url = getTeaser(course);
    // Under a new record the player would start the same teaser again.
    if (!panel.isOpen && !isSameVideo(url, video.url)) {
      setVideo({ url, playerKey: video.playerKey + 1 });
    }
  }

  function play(lesson: PreviewStep, delay: number) {
    const { online_link: hdUrl = '', online_link_480: sdUrl = '', subtitle } = lesson;
    setVideo({ ...video, url: { hdUrl, sdUrl }, subtitle });
    clearTimeout(playTimer.current);
    playTimer.current = setTimeout(() => playerRef.current?.play(), delay);
  }

  function pause() {
    clearTimeout(playTimer.current);
    playerRef.current?.pause();
  }

  function closePanel() {
    setPanel({ ...panel, isOpen: false });
    pause();
  }

  useFocusEffect(useLatestCallback(() => pause));

  const onBackButton = useLatestCallback(closePanel);
  const { isOpen } = panel;
  // What covers the page has the button to itself.
  const takesBackButton = isOpen && !isCovered;
  useFocusEffect(
    useCallback(() => {
      if (takesBackButton) return takeOverBackButton(onBackButton);
    }, [takesBackButton, onBackButton]),
  );

  return {
    ...video,
    playerRef,
    panel,
    playPreview(lesson: PreviewStep, lessons: readonly PreviewStep[]) {
      const activeIndex = Math.max(
        0,
        lessons.findIndex(({ id }) => id === lesson.id),
      );
      setPanel({ isOpen: true, lessons, activeIndex });
      play(lesson, OPENING_DELAY);
    },
    switchPreview(lesson: PreviewStep, activeIndex: number) {
      setPanel({ ...panel, activeIndex });
      play(lesson, SWITCHING_DELAY);
    },
    closePanel,
  };
}

/** An unpublished course shows its cover alone. */
function getTeaser({ product: { status, cover_video } }: Course): PlayerUrl | null {
  if (status !== 'published' || !cover_video) return null;
  return { sdUrl: cover_video['480'], hdUrl: cover_video['720'] };
}
