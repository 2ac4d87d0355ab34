import { type Theme, useStyledTheme } from 'design-system';
import { Pressable, StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { ProductImage } from '#/widgets/ProductImage';
import { PlayerButton } from './PlayerButton';

interface PlayerCoverProps {
  coverImage?: string;
  /** With it, the cover waits for the first press; else touches go through to the player. */
  onPlay?: () => void;
  /** Dims the picture, which then starts the video wherever it is pressed. */
  isShaded?: boolean;
}

/** The picture of a video that has not started, and of a recording that has none. */
export function PlayerCover({ coverImage, onPlay, isShaded = false }: PlayerCoverProps) {
  const styles = useStyledTheme(createPlayerCoverStyles);
  return (
    <View style={[styles.layer, !onPlay && styles.untouchable]}>
      <View style={styles.card}>
        <ProductImage uri={coverImage} style={StyleSheet.absoluteFill} />
        {onPlay && isShaded && (
          // The button in the middle is there for screen readers and keyboards.
          <Pressable accessible={false} tabIndex={-1} onPress={onPlay} style={styles.shade} />
        )}
        {onPlay && (
          <PlayerButton
            icon="PlaySharpFill"
            label={t('player.play')}
            size={24}
            onPress={onPlay}
            style={styles.play}
          />
        )}
      </View>
    </View>
  );
}

const createPlayerCoverStyles = ({ color, radius, size, spacing }: Theme) =>
  StyleSheet.create({
    layer: {
      ...StyleSheet.absoluteFill,
      paddingTop: spacing.sds_24,
      paddingHorizontal: spacing.sds_16,
      paddingBottom: spacing.sds_8,
      backgroundColor: color.bg.brandLight,
    },
    untouchable: { pointerEvents: 'none' },
    card: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: radius.rounded12,
      overflow: 'hidden',
    },
    shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.2)' },
    play: {
      width: size.sds_56,
      height: size.sds_56,
      borderRadius: radius.full,
      backgroundColor: 'rgba(64, 67, 71, 0.7)',
    },
  });
