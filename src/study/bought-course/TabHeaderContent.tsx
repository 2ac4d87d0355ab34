import { StyleSheet, View } from 'react-native';
import { getProductPngImage } from '#/core/product/getProductPngImage';
import type { LessonStep } from '#/core/records/CourseStep';
import { PlayerCover } from '#/player/controls/PlayerCover';
import { LessonVideoPlayer, type LessonVideoPlayerProps } from '../lesson-player/LessonVideoPlayer';

interface TabHeaderContentProps extends Omit<LessonVideoPlayerProps, 'step'> {
  /** The lesson in the player; without one the cover shows. */
  lesson?: LessonStep;
  /** Starts the lesson that the cover offers. */
  onPlay?: () => void;
}

export function TabHeaderContent({ lesson, onPlay, ...player }: TabHeaderContentProps) {
  if (lesson) return <LessonVideoPlayer step={lesson} {...player} />;
  const { product } = player.course;
  const isPlayable = product.attribute_type !== 'text' && product.attribute_type !== 'exam';
  return (
    <View style={styles.cover}>
      <PlayerCover
        coverImage={getProductPngImage(product)}
        onPlay={isPlayable ? onPlay : undefined}
      />
    </View>
  );
}

const styles = StyleSheet.create({ cover: { width: '100%', aspectRatio: 16 / 9 } });
