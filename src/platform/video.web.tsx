/*
 * Plays a video in the browser through one `video` element that is made by hand, outside React's
 * own tree, and kept for as long as the hook's component is mounted. Options flow in through
 * effects that run in the order they are written: listeners first, then the source, the sound, and
 * last play or pause. What the element does flows back through the callbacks in the options,
 * together with a timer that reports the time while the video is meant to play.
 */
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { toViewAddress } from './files.web';
import { PROGRESS_INTERVAL, steadyTime } from './playbackSteps';
import type { Video, VideoOptions, VideoSource } from './video';

export function useVideo({ isPlaying, isMuted, rate, ...options }: VideoOptions): Video {
  const { source: wanted, ...events } = options;
  const source = useReachableSource(wanted, events.onError);
  const [element] = useState(createElement);
  const lastTime = useRef(0);

  // Without a dependency list this runs after every render, so the handlers hold the newest
  // callbacks and the newest `isPlaying`. It stands before `load`, so that a new source finds them
  // in place.
  useEffect(() => listen(element, isPlaying, events));
  useEffect(() => load(element, source), [element, source]);
  useEffect(() => setSound(element, isMuted, rate), [element, isMuted, rate]);
  // React does not own the element, so its file is let go here when the component leaves.
  useEffect(() => () => load(element, null), [element]);

  const start = useEffectEvent(() => {
    element.play().catch((error: DOMException) => {
      // A page that was never touched may start no sound.
      if (error.name === 'NotAllowedError') events.onPlayingChange(false);
    });
  });
  const reportProgress = useEffectEvent(() => {
    // What waits for data is nowhere new.
    if (element.readyState < HTMLMediaElement.HAVE_FUTURE_DATA) return;
    lastTime.current = steadyTime(lastTime.current, element.currentTime);
    events.onProgress(lastTime.current);
  });
  // A new source stops the element, so `start` must run again after `load`; that is why `source`
  // is a dependency here.
  useEffect(() => {
    if (!isPlaying || !source) return element.pause();
    start();
    const timer = setInterval(reportProgress, PROGRESS_INTERVAL * 1000);
    return () => clearInterval(timer);
  }, [element, isPlaying, source]);

  return {
    picture: <Picture element={element} />,
    seek: (seconds) => seek(element, seconds),
    getTime: () => element.currentTime,
  };
}

/** A page plays a stored file under an address of its own, which takes a moment to get. */
function useReachableSource(source: VideoSource | null, onError: () => void): VideoSource | null {
  const [opened, setOpened] = useState<{ source: VideoSource; reachable: VideoSource }>();
  const fail = useEffectEvent(onError);
  const isStored = source?.uri.startsWith('file:') ?? false;
  useEffect(() => {
    if (!source || !isStored) return;
    // A reply that arrives after the source has changed, or after unmounting, is dropped.
    let isWanted = true;
    toViewAddress(source.uri).then(
      (uri) => isWanted && setOpened({ source, reachable: { ...source, uri } }),
      () => isWanted && fail(),
    );
    return () => {
      isWanted = false;
    };
  }, [source, isStored]);
  if (!isStored) return source;
  // In the render that brings a new source, `opened` may still hold the one before; comparing the
  // records yields null until the right address is there.
  return opened?.source === source ? opened.reachable : null;
}

/** The element outlives its place on the page: full screen takes it elsewhere while it plays. */
function createElement() {
  const element = document.createElement('video');
  element.playsInline = true;
  Object.assign(element.style, { width: '100%', height: '100%', objectFit: 'contain' });
  return element;
}

function Picture({ element }: { element: HTMLVideoElement }) {
  const frame = useRef<HTMLDivElement>(null);
  // `append` moves a node that is already on the page, so a frame mounted elsewhere takes the
  // element over.
  useLayoutEffect(() => frame.current?.append(element), [element]);
  return <div ref={frame} style={{ position: 'absolute', inset: 0 }} />;
}

type VideoEvents = Omit<VideoOptions, 'source' | 'isPlaying' | 'isMuted' | 'rate'>;

function listen(element: HTMLVideoElement, isPlaying: boolean, events: VideoEvents) {
  const tellPlaying = () => {
    // Browsers send a pause event at the natural end as well; that must not pass for a pause by
    // the viewer.
    if (element.ended || element.error) return;
    if (isPlaying || !element.paused) events.onPlayingChange(!element.paused);
  };
  element.onloadedmetadata = () => {
    const { duration, videoWidth: width, videoHeight: height } = element;
    events.onLoad({ duration, naturalSize: { width, height } });
  };
  element.onloadstart = () => events.onBuffer(true);
  element.onwaiting = () => events.onBuffer(true);
  element.oncanplay = () => events.onBuffer(false);
  // An event may come late: what counts is what the element does now.
  element.onplaying = tellPlaying;
  element.onpause = tellPlaying;
  element.onended = () => events.onEnd();
  element.onerror = () => events.onError();
}

function load(element: HTMLVideoElement, source: VideoSource | null) {
  if (source) {
    element.src = source.uri;
    // Milliseconds become seconds: 12345 seeks to 12.345.
    seek(element, source.startPosition / 1000);
  } else if (element.src) {
    // Taking the attribute away leaves the old file loaded until `load()` resets the element.
    element.removeAttribute('src');
    element.load();
  }
}

function setSound(element: HTMLVideoElement, isMuted: boolean, rate: number) {
  element.muted = isMuted;
  // A new file starts at the default rate.
  element.defaultPlaybackRate = rate;
  element.playbackRate = rate;
}

function seek(element: HTMLVideoElement, seconds: number) {
  element.currentTime = seconds;
}
