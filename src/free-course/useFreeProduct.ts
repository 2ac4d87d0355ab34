/*
 * Gathers what the page of a free course works with: its record, the player, the tabs and the
 * request to watch first. A new record sets videoPlayed and the player's url during rendering.
 * When the video starts, a logged-in viewer who doesn't have the course yet is registered; success
 * sets videoPlayed and refreshes the record. The blocks read videoPlayed, askToWatch and playerRef
 * from the context returned here.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { courseApi } from '#/core/api/courseApi';
import { useAuth } from '#/core/auth/useAuth';
import { useNoteVisit } from '#/core/product/useNoteVisit';
import { useAction } from '#/core/requests/useAction';
import { useAwaited } from '#/core/requests/useAwaited';
import { isSameVideo } from '#/player/isSameVideo';
import type { PlayerHandle, PlayerUrl } from '#/player/PlayerContext';
import { useSheets } from '#/widgets/sheets/useSheets';
import { useReadingTabs } from '#/widgets/tab-view/useReadingTabs';
import type { WatcherRight } from './FreeCourseContext';
import { findKeyMoment } from './video/findKeyMoment';
import { getPlayerUrl } from './video/getPlayerUrl';

/** The blocks of the page that have a tab, in their order. */
const BLOCKS = ['moments', 'files', 'related', 'comments'] as const;
export type Block = (typeof BLOCKS)[number];

export function useFreeProduct(slug: string) {
  const { isLoggedIn } = useAuth();
  const [course, request] = useAwaited(courseApi.product(slug), (reply) => reply.product && reply);
  // The page plays the first lesson; with no lessons, lesson is undefined and the uses below fall
  // back.
  const { product, user, lessons: [lesson] = [] } = course ?? {};
  useNoteVisit(product?.id);
  const { has_pdf, has_file, has_reference } = product?.course_content ?? {};
  const hasFiles = Boolean(has_pdf || has_file || has_reference);

  const playerRef = useRef<PlayerHandle>(null);
  const [fullScreen, setFullScreen] = useState(false);
  const [url, setUrl] = useState<PlayerUrl | null>(null);
  const [activeKeyMomentIndex, setActiveKeyMomentIndex] = useState(0);
  const [videoPlayed, setVideoPlayed] = useState(false);
  /** What the user wanted to do before watching. */
  const { sheet: wanted, open: askToWatch, close: stopAsking } = useSheets<WatcherRight>();
  const blocks = BLOCKS.filter((block) => hasFiles || block !== 'files');
  const tabs = useReadingTabs<Block>(blocks, { room: 50, reads: 'first ahead' });

  const [shownCourse, setShownCourse] = useState<typeof course>();
  // State is set while rendering, so React renders again before it shows values of the old record.
  // Without noting the new course here, the condition would stay true and the renders would not
  // end.
  if (course !== shownCourse) {
    setShownCourse(course);
    // A record without a user leaves videoPlayed as it was.
    if (user) setVideoPlayed(user.is_buy === true);
    const newUrl = lesson ? getPlayerUrl(lesson) : null;
    // Under a new record the player would start the same video again.
    if (!isSameVideo(newUrl, url)) setUrl(newUrl);
  }

  const { run: register } = useAction(
    async (productId: number) => {
      // If this rejects, the two steps below are skipped: videoPlayed stays as it was, and the
      // record isn't refreshed.
      await courseApi.register(productId).fetch();
      setVideoPlayed(true);
      await request.mutate();
    },
    // The next start of the video tries again.
    { onError: null },
  );
  // Does nothing for a guest, before the record has come, or for a viewer who has the course, so
  // callers needn't check.
  function registerViewer() {
    if (isLoggedIn && product && user && !user.is_buy) register(product.id);
  }

  // The inner function is the effect's clean-up, so the video pauses when the screen loses focus.
  // The callback must stay the same between renders: a new one would run the clean-up and pause a
  // playing video.
  useFocusEffect(useCallback(() => () => playerRef.current?.pause(), []));

  function showPlayer() {
    if (!playerRef.current?.isPlaying()) playerRef.current?.play();
    tabs.scroll.ref.current?.scrollTo({ y: 0, animated: true });
  }

  return {
    product,
    request,
    user,
    lesson,
    hasFiles,
    blocks,
    tabs,
    player: { playerRef, url, subtitle: lesson?.subtitle, fullScreen, setFullScreen },
    handlePlay() {
      // The player tells of one start twice; the second time it is playing already.
      if (!playerRef.current?.isPlaying()) registerViewer();
    },
    activeKeyMomentIndex,
    handleProgress(time: number) {
      // Needs ?? because 0 is a valid place: with || the first key moment could not replace a
      // later one.
      setActiveKeyMomentIndex((now) => findKeyMoment(lesson?.sections ?? [], time) ?? now);
    },
    playKeyMoment(index: number) {
      setActiveKeyMomentIndex(index);
      playerRef.current?.seek(lesson?.sections?.[index]?.start_seconds ?? 0);
      showPlayer();
    },
    /** For the blocks. */
    context: { videoPlayed, askToWatch, playerRef },
    wanted,
    stopAsking,
    watchNow() {
      // The registration check must come before showPlayer. A waiting player registers through
      // handlePlay once it starts, but one that is already playing gives no new start.
      stopAsking();
      // The video may be playing already, for a viewer whose registration has failed.
      if (playerRef.current?.isPlaying()) registerViewer();
      showPlayer();
    },
  };
}
