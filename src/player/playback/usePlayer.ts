import { use, useEffect, useRef, useState } from 'react';
import { useCartActions } from '#/cart/CartContext';
import { DOUBLE_PRESS } from '#/core/doublePress';
import { CoveredContext } from '#/core/navigation/CoveredContext';
import { storage } from '#/core/storage';
import { useConnectionStatus } from '#/core/useConnectionStatus';
import type { VideoInfo } from '#/platform/video';
import { PlayerContext, type PlayerHandle } from '../PlayerContext';
import { findSubtitle } from './parseSubtitle';
import { useFullScreen } from './useFullScreen';
import { useNextStep } from './useNextStep';
import { useOverlay } from './useOverlay';
import { usePlayback } from './usePlayback';
import { useSubtitle } from './useSubtitle';
import { useTapSeek } from './useTapSeek';

/** What a player tells its screen; times are in seconds. */
export interface PlayerEvents {
  onNextStepPress?: () => void;
  /** Once a second while it plays. */
  onProgress?: (time: number, duration: number) => void;
  onEnd?: (time: number, duration: number) => void;
  onLoad?: (info: VideoInfo) => void;
  /** May come more than once for one press. */
  onPlay?: () => void;
}

export type PlayerMenuName = 'speed' | 'quality';

export type PlayerState = ReturnType<typeof usePlayer>;

const SKIP = 10_000;

/** Everything that the player's layers show and do. Times are in milliseconds. */
export function usePlayer(events: PlayerEvents, hasNextStep: boolean) {
  const { url, subtitle, course } = use(PlayerContext);
  const { connected } = useConnectionStatus();
  const { setIsPlaying } = useCartActions();
  const { fullScreen, setFullScreen } = useFullScreen();
  // Whoever watches in full screen doesn't see the page.
  const isCovered = use(CoveredContext) && !fullScreen;
  const { displayOverlay, showOverlay, hideOverlay, holdOverlay } = useOverlay();
  const nextStep = useNextStep({
    openNextStep: () => events.onNextStepPress?.(),
    connected,
    isCovered,
  });
  const [mute, setMute] = useState(false);
  const [showSubtitle, setShowSubtitle] = useState(false);
  const [menu, setMenu] = useState<PlayerMenuName | null>(null);
  const cues = useSubtitle(subtitle, connected);

  const playback = usePlayback({
    connected,
    isCovered,
    isMuted: mute,
    onLoad: events.onLoad,
    onProgress: events.onProgress,
    onPlay(isRunning) {
      nextStep.cancelNextStep();
      events.onPlay?.();
      if (!isRunning) showOverlay();
      setIsPlaying(true);
    },
    onPause() {
      showOverlay();
      setIsPlaying(false);
    },
    onEnd(duration) {
      if (hasNextStep) nextStep.offerNextStep();
      events.onEnd?.(duration, duration);
      storage.addWatchedVideo();
      setIsPlaying(false);
    },
  });

  const startedAt = useRef(0);
  useEffect(() => {
    if (playback.state === 'play') startedAt.current = performance.now();
  }, [playback.state]);

  // A screen that is replaced takes its player along in the middle of a video.
  useEffect(() => () => setIsPlaying(false), [setIsPlaying]);
  // What follows the video before is no longer next.
  useEffect(nextStep.cancelNextStep, [url]);

  const skip = (time: number) => playback.seek(playback.getFilm().pos + time);
  const skipAndPlay = (time: number) => {
    skip(time);
    playback.play();
  };
  const taps = useTapSeek(showOverlay, skip);

  const handle: PlayerHandle = {
    getCurrentVideoTime: () => playback.getFilm().pos,
    getCurrentState: () => playback.getFilm().state,
    isPlaying: () => playback.getFilm().state === 'play',
    isRunning: () => playback.getFilm().state === 'play' || nextStep.timeRemain !== null,
    play: () => playback.play(),
    pause() {
      // The countdown must not start a video behind another screen.
      nextStep.cancelNextStep();
      playback.pause();
    },
    goOn() {
      if (playback.getFilm().state === 'end') nextStep.offerNextStep();
      else playback.play();
    },
    seek: (seconds) => playback.seek(seconds * 1000),
  };

  return {
    ...playback,
    ...nextStep,
    ...taps,
    handle,
    hasPicture:
      course?.product.attribute_type === 'course' || course?.product.attribute_type === 'video',
    connected,
    displayOverlay,
    showOverlay,
    holdOverlay,
    fullScreen,
    toggleFullScreen() {
      if (fullScreen) hideOverlay();
      setFullScreen(!fullScreen);
    },
    mute,
    onMute() {
      setMute(!mute);
      showOverlay();
    },
    hasSubtitle: cues.length > 0,
    currentSubtitle: showSubtitle ? findSubtitle(cues, playback.pos) : '',
    showSubtitle,
    toggleSubtitle() {
      setShowSubtitle(!showSubtitle);
      showOverlay();
    },
    menu,
    openMenu(kind: PlayerMenuName) {
      setMenu(kind);
      showOverlay();
    },
    closeMenu: () => setMenu(null),
    onPlay: () => playback.play(),
    onPause() {
      // The second press of a hasty finger meets this button where the first one met "play".
      if (performance.now() - startedAt.current >= DOUBLE_PRESS) playback.pause();
    },
    onBackward: () => skipAndPlay(-SKIP),
    onForward: () => skipAndPlay(SKIP),
  };
}
