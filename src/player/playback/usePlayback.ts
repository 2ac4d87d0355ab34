import { use, useEffect, useState, useSyncExternalStore } from 'react';
import type { PlayerQuality, PlayerSpeed } from '#/core/playerOptions';
import { useVideo, type VideoInfo } from '#/platform/video';
import { PlayerContext, type PlayerUrl } from '../PlayerContext';
import { createFilm } from './createFilm';
import { getUrlBasedOnConnection } from './getUrlBasedOnConnection';
import { usePlayerConfig } from './usePlayerConfig';
import { useTrouble } from './useTrouble';

interface PlaybackOptions {
  connected: boolean;
  isCovered: boolean;
  isMuted: boolean;
  /** A video that `isRunning` was started before, perhaps by a headset. */
  onPlay: (isRunning: boolean) => void;
  onPause: () => void;
  /** Seconds, as everything that the player tells. */
  onProgress?: (time: number, duration: number) => void;
  onEnd: (duration: number) => void;
  onLoad?: (info: VideoInfo) => void;
}

/** Plays the video of the context: picks its file and knows the place in it, in milliseconds. */
export function usePlayback({
  connected,
  isCovered,
  isMuted,
  onPlay,
  onPause,
  ...events
}: PlaybackOptions) {
  const { url, startFrom = 0, autoPlay } = use(PlayerContext);
  const { selectedQuality, selectedSpeed, changeConfig } = usePlayerConfig();
  const [urlOfWish, setUrlOfWish] = useState<PlayerUrl | null>(null);
  const uri = getUrlBasedOnConnection(url, selectedQuality, connected, url === urlOfWish);
  const isOtherQuality = uri && uri !== (selectedQuality === 0 ? url?.sdUrl : url?.hdUrl);
  const hasVideo = Boolean(url?.sdUrl || url?.hdUrl);

  const [film] = useState(createFilm);
  const shown = useSyncExternalStore(film.subscribe, film.get);
  const trouble = useTrouble(shown, { hasVideo, isCutOff: !connected && !uri });
  const [aspectRatio, setAspectRatio] = useState(16 / 9);

  const video = useVideo({
    source: shown.file?.source ?? null,
    isPlaying: shown.state === 'play' && !isCovered,
    isMuted,
    rate: selectedSpeed / 100,
    onBuffer: (isBuffering) => film.setStream(isBuffering ? 'waiting' : 'ready'),
    onError() {
      const { file, pos } = film.get();
      // A loader that lost its connection may say so once that is back; what moved gets another try.
      if (file && uri && pos !== file.source.startPosition) load();
      else film.setStream('failed');
    },
    onPlayingChange: (isPlaying) => (isPlaying ? start(true) : pause()),
    onLoad(info) {
      const { width, height } = info.naturalSize;
      if (width > 0 && height > 0) setAspectRatio(width / height);
      film.change({ duration: Math.round(info.duration) * 1000 });
      events.onLoad?.(info);
    },
    onProgress(time) {
      film.change({ pos: Math.round(time * 1000) });
      events.onProgress?.(time, film.get().duration / 1000);
    },
    onEnd() {
      const { state, duration } = film.get();
      // Another quality of what has ended loads at the end, and ends there again.
      if (state === 'end') return;
      film.change({ state: 'end', pos: duration });
      if (!connected) seek(0);
      events.onEnd(duration / 1000);
    },
  });

  function seek(time: number) {
    const pos = Math.max(0, Math.min(time, film.get().duration || Number.POSITIVE_INFINITY));
    film.change({ pos });
    video.seek(pos / 1000);
  }

  /** Asks for the file anew, from the place that the film has come to. */
  function load() {
    const source = uri ? { uri, startPosition: film.get().pos } : null;
    film.change({ file: source && { source, stream: 'waiting' } });
  }

  function play() {
    const { state, file, pos, duration } = film.get();
    if (!file || file.stream === 'failed') load();
    if (state === 'end' && duration > 0 && pos >= duration) seek(0);
    start();
  }

  function start(isRunning = false) {
    // Who hears of it may ask whether it was playing already.
    onPlay(isRunning);
    film.change({ state: 'play' });
  }

  function pause() {
    // What never played can't be paused; else the next video would start by itself.
    if (film.get().state !== 'play') return;
    film.change({ state: 'pause' });
    onPause();
  }

  function changeQuality(id: PlayerQuality) {
    if (film.get().file) film.change({ pos: Math.round(video.getTime() * 1000) });
    changeConfig({ selectedQuality: id });
    setUrlOfWish(url);
  }

  useEffect(() => {
    const { state } = film.get();
    film.change({ pos: startFrom, duration: 0 });
    // A film costs its viewer data: it is asked for at the first play.
    if (state !== 'idle') load();
    if (url && (autoPlay ?? (uri && state === 'pause'))) play();
  }, [url]);

  // Another file of the same video, or a connection that came back: it goes on from where it was.
  // A connection that is lost takes nothing away from what has been loaded.
  useEffect(() => {
    const { state, file } = film.get();
    if (state === 'idle' || !uri) return;
    if (file?.source.uri !== uri || file.stream !== 'ready') load();
  }, [uri]);

  return {
    hasVideo,
    picture: video.picture,
    state: shown.state,
    trouble,
    buffering: shown.file?.stream === 'waiting',
    aspectRatio,
    duration: shown.duration,
    pos: shown.pos,
    /** As it is at this moment, drawn or not. */
    getFilm: film.get,
    play,
    /** Starts over with a film that failed, or that is still on its way. */
    retry() {
      load();
      start();
    },
    pause,
    seek,
    /** What plays: a file on the device may have another one than was chosen before. */
    shownQuality: isOtherQuality ? 1 - selectedQuality : selectedQuality,
    changeQuality,
    selectedSpeed,
    changeSpeed: (speed: PlayerSpeed) => changeConfig({ selectedSpeed: speed }),
  };
}
