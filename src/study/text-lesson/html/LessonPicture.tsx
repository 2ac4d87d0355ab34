/*
 * Draws a picture of a lesson in a rounded frame, with a button to enlarge it if the caller
 * handles that. Its shape comes from the size declared in the tag, or else from the loaded file.
 * In the second case the height changes after the first draw, so the page is told through
 * HoldPlaceContext before the new ratio is set.
 */
import { AppImage, Icon, type Theme, useStyledTheme } from 'design-system';
import { use, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { isSvgImageUrl } from '#/core/product/imageUrl';
import type { HtmlBox } from '#/widgets/html-text/readHtml';
import { HoldPlaceContext } from '../content/HoldPlaceContext';
import { declaredSize } from './declaredSize';

interface LessonPictureProps {
  box: HtmlBox;
  /** Shows the picture by itself. */
  onExpand?: (address: string) => void;
}

export function LessonPicture({ box, onExpand }: LessonPictureProps) {
  const styles = useStyledTheme(createLessonPictureStyles);
  const { src: address = '', alt } = box.attributes;
  // A side that isn't declared counts as 0, so this may be NaN (0 / 0), Infinity (600 / 0) or 0 (0
  // / 400). The next line refuses all three; 600 by 400 passes as 1.5.
  const declaredRatio = declaredSize(box, 'width') / declaredSize(box, 'height');
  const isDeclared = Number.isFinite(declaredRatio) && declaredRatio > 0;
  // Without a declared size, 16 / 9 reserves room until the file has loaded.
  const [ratio, setRatio] = useState(isDeclared ? declaredRatio : 16 / 9);
  const frame = useRef<View>(null);
  // Does nothing where no ReadingScrollView provides it.
  const holdPlace = use(HoldPlaceContext);

  return (
    <View ref={frame} style={styles.frame}>
      <AppImage
        source={address}
        alt={alt}
        aspectRatio={ratio}
        resizeMode="contain"
        onLoad={({ width, height }) => {
          // A declared ratio stays, and an SVG keeps the one it began with. The checks for 0 keep
          // a useless ratio out of the state.
          if (!isDeclared && !isSvgImageUrl(address) && width > 0 && height > 0) {
            // Has to come before setRatio, because the page compares the new height with the one
            // it measures now. In a frame 320 wide, a file of 800 by 400 needs 160 where 16 / 9
            // had taken 180, so the lines below move up by 20.
            holdPlace(frame.current, (frameWidth) => (frameWidth * height) / width);
            setRatio(width / height);
          }
        }}
      />
      {onExpand && (
        <Pressable
          role="button"
          aria-label="expand image"
          hitSlop={8}
          onPress={() => onExpand(address)}
          style={styles.expand}
        >
          <Icon name="ArrowsDiagonalExpandCircle" size={16} color="secondary" />
        </Pressable>
      )}
    </View>
  );
}

const createLessonPictureStyles = ({ border, color, radius, size, spacing }: Theme) =>
  StyleSheet.create({
    frame: {
      marginVertical: spacing.sds_16,
      overflow: 'hidden',
      borderRadius: radius.rounded12,
      backgroundColor: color.bg.secondary,
    },
    expand: {
      position: 'absolute',
      right: spacing.sds_12,
      bottom: spacing.sds_12,
      width: size.sds_32,
      height: size.sds_32,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: border.border_size_1,
      borderColor: color.border.default,
      borderRadius: radius.rounded8,
      backgroundColor: color.bg.primary,
    },
  });
