import { Image, type ImageSource, type ImageStyle } from 'expo-image';
import { memo } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type Theme, useStyledTheme } from '../theme/theme';
import { useFailedPicture } from './useFailedPicture';

/** A picture that ships with the app, as `require` gives it. */
type LocalPicture = number;

export interface AppImageProps {
  /** An address, a record with one, or a local picture. */
  source?: string | ImageSource | LocalPicture | null;
  /** Width by height: the picture spans its parent and takes the height that this gives. */
  aspectRatio?: number;
  resizeMode?: 'contain' | 'cover';
  /** What a screen reader says of it; nothing of one that only decorates. */
  alt?: string;
  /** Shown in place of a missing or failed picture; null lets through what lies beneath. */
  placeholder?: LocalPicture | null;
  placeholderStyle?: StyleProp<ImageStyle>;
  /** Keeps touches from what lies beneath the picture. */
  zoomable?: boolean;
  /** Tells the size of the picture itself. */
  onLoad?: (size: { width: number; height: number }) => void;
  onError?: () => void;
  style?: StyleProp<ViewStyle>;
}

export const AppImage = memo(function AppImage({
  source,
  aspectRatio,
  resizeMode,
  alt = '',
  placeholder = require('../../assets/images/placeholder.png'),
  placeholderStyle,
  zoomable = false,
  onLoad,
  onError,
  style,
}: AppImageProps) {
  const styles = useStyledTheme(createImageStyles);
  const picture = typeof source === 'string' ? { uri: source } : source;
  const address = typeof picture === 'object' ? picture?.uri?.trim() : picture;

  const { hasFailed, reportFailure } = useFailedPicture(address);
  const isShown = !!address && !hasFailed;
  const isDrawing = typeof address === 'string' && address.toLowerCase().endsWith('.svg');
  const fit = isDrawing ? 'contain' : resizeMode;
  const Box = zoomable ? Pressable : View;

  return (
    <Box style={[styles.container, style, !!aspectRatio && { width: '100%', aspectRatio }]}>
      <Image
        source={isShown ? picture : placeholder}
        accessible={alt !== ''}
        accessibilityLabel={alt}
        recyclingKey={String(address)}
        contentFit={isShown ? fit : 'cover'}
        onLoad={({ source: loaded }) => isShown && onLoad?.(loaded)}
        onError={() => {
          if (isShown) reportFailure();
          onError?.();
        }}
        // A mouse drags the list or page that the picture is part of.
        draggable={false}
        style={[
          styles.image,
          !isShown && placeholder !== null && [styles.placeholder, placeholderStyle],
          aspectRatio ? { aspectRatio } : styles.imageFullHeight,
        ]}
      />
    </Box>
  );
});

const createImageStyles = (theme: Theme) =>
  StyleSheet.create({
    container: { overflow: 'hidden' },
    image: { width: '100%' },
    imageFullHeight: { height: '100%' },
    placeholder: { backgroundColor: theme.color.bg.primary },
  });
