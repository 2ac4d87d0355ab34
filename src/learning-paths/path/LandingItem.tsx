/*
 * Draws one related landing as a card over two empty, offset layers, so that it looks like a pile,
 * and opens that landing's own page on a press. One destination serves both the surrounding link
 * and the button, so the two can't drift apart. The height depends on the window and is shared by
 * the three layers, while their offsets, widths and colours come from the themed styles.
 */
import { AppImage } from 'design-system';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { type Destination, useAppNavigation } from '#/core/navigation/useAppNavigation';
import { getLandingImageUrl } from '#/core/product/getLandingImageUrl';
import { formatPrice } from '#/core/product/price';
import { t } from '#/texts/t';
import { Link } from '#/widgets/links/Link';
import { AppButton } from '#/widgets/older-kit/AppButton';
import { NativeAppText } from '#/widgets/older-kit/NativeAppText';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme } from '#/widgets/older-kit/theme/useTheme';
import type { Landing } from './howToLearnApi';

/** What a card shows of a figure that may grow beyond it. */
const upTo = (limit: number, count = 0) =>
  count > limit ? `+${formatPrice(limit)}` : formatPrice(count);

/** Another path, on a stack of cards. */
export function LandingItem({ landing }: { landing: Landing }) {
  const navigation = useAppNavigation();
  const styles = useStyledTheme(createLandingItemStyles);
  // Windows of 390 or narrower get the taller card, 140 against 123. The layers are absolute and
  // so give the link no height of their own; it is set to 150 or 133 instead, which covers the
  // card's top offset of 8 and leaves 2 below it.
  const height = useWindowDimensions().width > 390 ? 123 : 140;
  // A tuple of route name and params: Link takes it whole, and the button spreads it into
  // `navigate`.
  const page: Destination = ['HowToLearn', { slug: landing.slug ?? '' }];
  // Figures are capped before they are put into the text: 1200 against a limit of 999 becomes a
  // plus sign and the formatted 999, exactly 999 stays plain, and a missing figure counts as 0.
  return (
    <Link to={page} style={{ height: height + 10 }}>
      <View style={[styles.layer, styles.lowest, { height }]} />
      <View style={[styles.layer, styles.middle, { height }]} />
      <View style={[styles.card, { height }]}>
        <AppImage
          source={getLandingImageUrl(landing)}
          placeholder={require('#/assets/images/default_landing.png')}
          resizeMode="cover"
          style={styles.picture}
        />
        <View style={styles.texts}>
          <NativeAppText variant="Caption04" numberOfLines={2} style={styles.title}>
            {landing.title}
          </NativeAppText>
          <View style={styles.figures}>
            <NativeAppText variant="Caption01" forcePersianNumbers>
              {t('howToLearn.hoursOfCourseN', { hours: upTo(999, landing.count_product) })}
            </NativeAppText>
            <NativeAppText variant="Caption01" forcePersianNumbers>
              {t('howToLearn.studentCont', { count: upTo(999_999, landing.count_students) })}
            </NativeAppText>
          </View>
          <AppButton
            title={t('howToLearn.showAllRelatedLandings')}
            iconLeft="arrow-left"
            variant="text"
            onPress={() => navigation.navigate(...page)}
            style={styles.button}
          />
        </View>
      </View>
    </Link>
  );
}

const createLandingItemStyles = ({ name, color, palette, radii, spacing }: AppTheme) => {
  // Only the two lower layers pick their shade by theme name; the top card takes colours that the
  // theme already resolves.
  const isNight = name === 'dark';
  // `as const` keeps 'absolute' a literal type; widened to string, it would not be accepted as a
  // `position`. The top card spreads this object because its view doesn't use `styles.layer`.
  const card = { position: 'absolute', borderRadius: radii.sizeRadiiLg } as const;
  return StyleSheet.create({
    layer: card,
    lowest: {
      top: 0,
      left: 0,
      width: '96%',
      backgroundColor: isNight ? palette.primary08 : palette.primary02,
    },
    middle: {
      top: 4,
      left: 4,
      width: '97%',
      backgroundColor: isNight ? palette.primary09 : palette.primary01,
    },
    card: {
      ...card,
      top: 8,
      right: 8,
      width: '98%',
      flexDirection: 'row-reverse',
      gap: spacing.sizeSpacing3,
      padding: spacing.sizeSpacing3,
      borderWidth: 1,
      borderColor: color.border,
      backgroundColor: color.background,
    },
    picture: { width: 112, height: 63, borderRadius: radii.sizeRadiiMd },
    texts: { flex: 1 },
    title: { minHeight: 36 },
    figures: { flexDirection: 'row-reverse', gap: spacing.sizeSpacing4 },
    button: { marginTop: 'auto', alignSelf: 'flex-end', paddingHorizontal: 0, height: 32 },
  });
};
