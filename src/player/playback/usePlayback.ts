import { use, useEffect, useRef, useState } from 'react';
import type { PlayerQuality, PlayerSpeed } from '#/core/playerOptions';
import { useVideo, type VideoInfo, type VideoSource } from '#/platform/video';
import { type PlaybackState, PlayerContext } from '../PlayerContext';
import { getUrlBasedOnConnection } from './getUrlBasedOnConnection';
import { usePlayerConfig } from './usePlayerConfig';

interface PlaybackOptions {
  connected: boolean;
  isMuted: boolean;
  /** A video that `isRunning` was started before, perhaps by a headset. */
  onPlay: (isRunning: boolean) => void;
  onPause: () => void;
  /** Seconds, as everything that the player tells. */
  onProgress?: (time: number, duration: number) => void;
  onEnd: (duration: number) => void;
  onLoad?: (info: VideoInfo) => void;
}

/** How long the viewer looks at a spinner before a word is said. */
const PATIENCE = 20_000;

/** Plays the video of the context: picks its file and knows the place in it, in milliseconds. */
export function usePlayback({ connected, isMuted, onPlay, onPause, ...events }: PlaybackOptions) {
  const { url, startFrom = 0, autoPlay, isCovered } = use(PlayerContext);
  const { selectedQuality, selectedSpeed, changeConfig } = usePlayerConfig();
  const uri = getUrlBasedOnConnection(url, selectedQuality, connected);

  const [source, setSource] = useState<VideoSource | null>(null);
  const [stream, setStream] = useState<'ready' | 'waiting' | 'failed'>('ready');
  const [state, setState] = useState<PlaybackState>('idle');
  const [aspectRatio, setAspectRatio] = useState(16 / 9);
  const [duration, setDuration] = useState(0);
  const [pos, setPos] = useState(0);
  const posRef = useRef(0);
  const hasMoved = useRef(false);
  const isLoaded = useRef(false);

  const video = useVideo({
    // A film costs its viewer data: it is asked for at the first play.
    source: state === 'idle' ? null : source,
    isPlaying: state === 'play' && !isCovered,
    isMuted,
    rate: selectedSpeed / 100,
    onBuffer: (isBuffering) => setStream(isBuffering ? 'waiting' : 'ready'),
    onError() {
      // A loader that lost its connection may say so once that is back; what moved gets another try.
      if (hasMoved.current && uri) load();
      else setStream('failed');
      hasMoved.current = false;
    },
    onPlayingChange: (isPlaying) => (isPlaying ? play(true) : pause()),
    onLoad(info) {
      isLoaded.current = true;
      const { width, height } = info.naturalSize;
      if (width > 0 && height > 0) setAspectRatio(width / height);
      setDuration(Math.round(info.duration) * 1000);
      events.onLoad?.(info);
    },
    onProgress(time) {
      // The video before may still tell where it was: a retry of this one would start there.
      if (!isLoaded.current) return;
      hasMoved.current = true;
      moveTo(Math.round(time * 1000));
      events.onProgress?.(time, duration / 1000);
    },
    onEnd() {
      // Another quality of what has ended loads at the end, and ends there again.
      if (state === 'end') return;
      setState('end');
      if (connected) moveTo(duration);
      else seek(0);
      events.onEnd(duration / 1000);
    },
  });

  function moveTo(time: number) {
    posRef.current = time;
    setPos(time);
  }

  function seek(time: number) {
    const target = Math.max(0, Math.min(time, duration || Number.POSITIVE_INFINITY));
    moveTo(target);
    video.seek(target / 1000);
  }

  const load = () => setSource(uri ? { uri, startPosition: posRef.current } : null);

  function play(isRunning = false) {
    // Before the first play it may have been moved to another place.
    if ((state === 'idle' || stream === 'failed') && uri) load();
    if (state === 'end' && duration > 0 && posRef.current >= duration) seek(0);
    start(isRunning);
  }

  function start(isRunning = false) {
    setState('play');
    onPlay(isRunning);
  }

  function pause() {
    // What never played can't be paused; else the next video would start by itself.
    if (state !== 'play') return;
    setState('pause');
    onPause();
  }

  function changeQuality(id: PlayerQuality) {
    if (source) moveTo(Math.round(video.getTime() * 1000));
    changeConfig({ selectedQuality: id });
  }

  useEffect(() => {
    isLoaded.current = false;
    hasMoved.current = false;
    moveTo(startFrom);
    setDuration(0);
    load();
    if (url && (autoPlay ?? (uri && state === 'pause'))) start();
  }, [url]);

  // Another file of the same video, or a connection that came back: it goes on from where it was.
  // A connection that is lost takes nothing away from what has been loaded.
  useEffect(() => {
    if (uri && (uri !== source?.uri || stream !== 'ready')) load();
  }, [uri]);

  useEffect(() => {
    if (stream !== 'waiting' || state !== 'play') return;
    const timer = setTimeout(() => setStream('failed'), PATIENCE);
    return () => clearTimeout(timer);
  }, [stream, state, source]);

  const hasVideo = Boolean(url?.sdUrl || url?.hdUrl);
  const isCutOff = !connected && !uri && (stream !== 'ready' || duration === 0);
  const isMissing = stream === 'failed' || !hasVideo;
  const trouble = isCutOff ? 'offline' : isMissing ? 'failed' : null;

  return {
    hasVideo,
    picture: video.picture,
    state,
    /** Why nothing plays, when waiting won't help. */
    trouble: state === 'idle' ? null : trouble,
    buffering: stream === 'waiting',
    aspectRatio,
    duration,
    pos,
    posRef,
    play,
    pause,
    seek,
    selectedQuality,
    changeQuality,
    selectedSpeed,
    changeSpeed: (speed: PlayerSpeed) => changeConfig({ selectedSpeed: speed }),
  };
}
