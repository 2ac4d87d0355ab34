import { useFailedPicture } from 'design-system/foundation';
import { Image } from 'expo-image';
import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface HtmlPictureProps {
  uri: string;
  /** What a screen reader says of it. */
  alt?: string;
  style?: StyleProp<ViewStyle>;
}

/** A picture in its own size, or as wide as the text; nothing in place of one that is missing. */
export function HtmlPicture({ uri, alt = '', style }: HtmlPictureProps) {
  const [size, setSize] = useState({ width: 1600, height: 900 });
  const { hasFailed, reportFailure } = useFailedPicture(uri);
  if (hasFailed) return null;
  return (
    // The limit stands on a view of its own: a phone takes a height from the width before its limit.
    <View style={[{ width: '100%', maxWidth: size.width, alignSelf: 'center' }, style]}>
      <Image
        source={uri}
        accessible={alt !== ''}
        accessibilityLabel={alt}
        onLoad={({ source: { width, height } }) => {
          if (width > 0 && height > 0) setSize({ width, height });
        }}
        onError={reportFailure}
        style={{ width: '100%', aspectRatio: size.width / size.height }}
      />
    </View>
  );
}
