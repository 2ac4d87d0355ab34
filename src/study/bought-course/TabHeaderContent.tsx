/*
 * Fills the head of the course page with the video player when there is a lesson, and otherwise
 * with the cover in a box of 16 to 9. Both get the same cached image.
 */
import { StyleSheet, View } from 'react-native';
import type { LessonStep } from '#/core/records/CourseStep';
import { useCachedAsset } from '#/offline/useCachedAsset';
import { PlayerCover } from '#/player/controls/PlayerCover';
import { LessonVideoPlayer, type LessonVideoPlayerProps } from '../lesson-player/LessonVideoPlayer';

interface TabHeaderContentProps extends Omit<LessonVideoPlayerProps, 'step' | 'coverImage'> {
  /** The lesson in the player; without one the cover shows. */
  lesson?: LessonStep;
  /** Starts the lesson that the cover offers. */
  onPlay?: () => void;
}

export function TabHeaderContent({ lesson, onPlay, ...player }: TabHeaderContentProps) {
  const { product } = player.course;
  // Called before the early return, so the hook runs with and without a lesson.
  const coverImage = useCachedAsset(product);
  if (lesson) return <LessonVideoPlayer step={lesson} coverImage={coverImage} {...player} />;
  // A text or exam course gets no onPlay on its cover, even when the page passes one.
  const isPlayable = product.attribute_type !== 'text' && product.attribute_type !== 'exam';
  return (
    <View style={styles.cover}>
      <PlayerCover isShaded coverImage={coverImage} onPlay={isPlayable ? onPlay : undefined} />
    </View>
  );
}

const styles = StyleSheet.create({ cover: { width: '100%', aspectRatio: 16 / 9 } });
