import { AppImage, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, TouchableOpacity, useWindowDimensions } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import type { Banner } from '#/catalogue/homeApi';
import { useAppConfig } from '#/core/appConfig/useAppConfig';
import { asLink } from '#/platform/asLink';
import { isKeyFocus } from '#/platform/isKeyFocus';
import { useIsListening } from '#/platform/useIsListening';
import { t } from '#/texts/t';
import { distanceOf, neighbourOffset } from './carousel';
import { findBannerAddress } from './findBannerAddress';

interface HomeSlideItemProps {
  banner: Banner;
  page: number;
  pageCount: number;
  progress: SharedValue<number>;
  onPress: (banner: Banner) => void;
  /** Of keys, also while it stands out of sight; none when they have left. */
  onReach: (page?: number) => void;
  look?: SlideLook;
}

interface SlideLook {
  frontScale: number;
  neighbourScale: number;
  /** How far the neighbours are pulled in behind the page in front. */
  offset?: number;
  resizeMode: 'cover' | 'contain';
}

const LOOK: SlideLook = { frontScale: 0.92, neighbourScale: 0.86, resizeMode: 'cover' };

export function HomeSlideItem({
  banner,
  page,
  pageCount,
  progress,
  onPress,
  onReach,
  look = LOOK,
}: HomeSlideItemProps) {
  const { width } = useWindowDimensions();
  const { freeMode } = useAppConfig();
  const styles = useStyledTheme(createHomeSlideItemStyles);
  const { frontScale, neighbourScale, offset = neighbourOffset(width) } = look;
  const step = width - offset;
  const isListening = useIsListening();

  const place = useAnimatedStyle(() => {
    const distance = distanceOf(page, progress.get(), pageCount);
    const scale = interpolate(Math.abs(distance), [0, 1], [frontScale, neighbourScale], 'clamp');
    // A screen reader passes over what isn't on the screen: for it, all others wait behind the neighbours.
    const shift = isListening ? Math.max(-1, Math.min(distance, 1)) : distance;
    return {
      zIndex: pageCount - Math.round(Math.abs(distance)),
      // The next page comes from the left.
      transform: [{ translateX: -shift * step }, { scale }],
    };
  });

  return (
    <Animated.View style={[StyleSheet.absoluteFill, place]}>
      <TouchableOpacity
        activeOpacity={0.75}
        {...asLink(() => (freeMode ? undefined : findBannerAddress(banner)))}
        aria-label={t('home.banner', { n: page + 1 })}
        onPress={() => onPress(banner)}
        onFocus={(event) => {
          if (isKeyFocus(event)) onReach(page);
        }}
        onBlur={() => onReach()}
        style={styles.slide}
      >
        <AppImage source={banner.file} resizeMode={look.resizeMode} style={styles.picture} />
      </TouchableOpacity>
    </Animated.View>
  );
}

const createHomeSlideItemStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    // A rim in the colour of the page parts the front from its neighbours.
    slide: {
      flex: 1,
      padding: spacing.sds_4,
      borderRadius: radius.rounded24,
      backgroundColor: color.bg.primary,
    },
    picture: { flex: 1, borderRadius: radius.rounded16, backgroundColor: color.bg.tertiary },
  });
