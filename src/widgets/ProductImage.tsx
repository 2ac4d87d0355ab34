import { AppImage } from 'design-system';
import { useFailedPicture } from 'design-system/foundation';
import { Image } from 'expo-image';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isSvgImageUrl } from '#/core/product/imageUrl';

interface ProductImageProps {
  uri?: string | null;
  /** Width by height: the picture spans its parent and takes the height that this gives. */
  aspectRatio?: number;
  resizeMode?: 'cover' | 'contain';
  style?: StyleProp<ViewStyle>;
}

/** A product's cover: a photograph, or a vector drawing on a grey ground. */
export function ProductImage({ uri, aspectRatio, resizeMode = 'cover', style }: ProductImageProps) {
  const { hasFailed, reportFailure } = useFailedPicture(uri);
  if (!isSvgImageUrl(uri)) {
    return (
      <AppImage source={uri} aspectRatio={aspectRatio} resizeMode={resizeMode} style={style} />
    );
  }
  return (
    <View style={[styles.box, aspectRatio ? { aspectRatio } : styles.fullHeight, style]}>
      {!hasFailed && (
        // The key lets the drawing of an earlier address go at once.
        <Image
          key={uri}
          source={uri}
          accessibilityLabel=""
          contentFit={resizeMode}
          onError={reportFailure}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', overflow: 'hidden', backgroundColor: '#F3F3F3' },
  fullHeight: { height: '100%' },
});
