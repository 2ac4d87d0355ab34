/*
 * Loads the first page of a course's comments and decides what happens when someone wants to write
 * one. Writing opens the survey sheet once the shared context says that the video was played;
 * before that the context is told to ask for watching instead. While the sheet is visible the
 * player is paused, through the same handle that the context carries.
 */
import { use, useEffect } from 'react';
import { courseApi } from '#/core/api/courseApi';
import { useAuth } from '#/core/auth/useAuth';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import type { Product } from '#/core/records/Product';
import { useAwaited } from '#/core/requests/useAwaited';
import { wholeList } from '#/core/requests/wholeList';
import { useSurveySheet } from '#/discussions/survey/useSurveySheet';
import { usePausedPlayer } from '#/player/usePausedPlayer';
import { FreeCourseContext } from '../FreeCourseContext';

/**
 * Both the page size and the bound for hasMore: a total of 30 offers no further list, 31 does.
 */
const SHOWN = 30;

export function useComments({ id, rating }: Product, ownRate?: number) {
  const { isLoggedIn } = useAuth();
  const navigation = useAppNavigation();
  const { videoPlayed, askToWatch, playerRef } = use(FreeCourseContext);
  const { openSurvey, survey } = useSurveySheet(id, ownRate);
  const { pausePlayer, resumePlayerIfNeeded } = usePausedPlayer(playerRef);
  useEffect(() => {
    // Also runs after the first render, so a hidden sheet calls for a resume without a pause
    // before it.
    if (survey.visible) pausePlayer();
    else resumePlayerIfNeeded();
  }, [survey.visible]);
  // New with each visit; then nothing changes above the eyes of someone who reads them.
  const [reply] = useAwaited(courseApi.comments(id, { page: 1, limit: SHOWN }), wholeList, {
    revalidateOnFocus: false,
    revalidateOnReconnect: false,
  });

  return {
    isLoggedIn,
    comments: reply?.data ?? [],
    hasMore: (reply?.pagination?.total ?? 0) > SHOWN,
    openAll: () => navigation.navigate('Comments', { productId: id, productRate: rating?.rate }),
    write() {
      if (videoPlayed) openSurvey();
      else askToWatch('comment');
    },
    survey,
  };
}
