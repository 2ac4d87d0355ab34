import { use } from 'react';
import { StyleSheet } from 'react-native';
import { isAudioType } from '#/core/product/productTraits';
import { findNextStep } from '#/core/product/stepOrder';
import { isTextStep } from '#/core/product/steps';
import type { Course } from '#/core/records/Course';
import type { CourseStep, LessonStep } from '#/core/records/CourseStep';
import { storage } from '#/core/storage';
import { Player } from '#/player/Player';
import { PlayerContext } from '#/player/PlayerContext';
import { useWatchTime } from './useWatchTime';

export interface LessonVideoPlayerProps {
  course: Course;
  step: LessonStep;
  coverImage?: string;
  /** Opens the step that follows the lesson. */
  onNextPress: (step: CourseStep) => void;
}

/** Plays a lesson of an owned course, and tells the platform how much of it was watched. */
export function LessonVideoPlayer({
  course,
  step,
  coverImage,
  onNextPress,
}: LessonVideoPlayerProps) {
  const { playerRef } = use(PlayerContext);
  const { product } = course;
  const following = findNextStep(course, step);
  // An exam waits in the list of topics: an offer of it here would lead nowhere.
  const nextStep =
    following?.type === 'lesson' || (following && isTextStep(following)) ? following : null;
  const { onProgress, onEnd } = useWatchTime(product.id, step);

  return (
    <Player
      ref={playerRef}
      coverImage={coverImage}
      audioMode={isAudioType(product.attribute_type)}
      nextStepTitle={nextStep?.name}
      onNextStepPress={() => nextStep && onNextPress(nextStep)}
      onPlay={() => storage.setLastViewedProductId(String(product.id))}
      onProgress={onProgress}
      onEnd={onEnd}
      style={styles.player}
    />
  );
}

// As high as the cover before it, whatever the film: the page must not jump under a finger.
const styles = StyleSheet.create({ player: { aspectRatio: 16 / 9 } });
