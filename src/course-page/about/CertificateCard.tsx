/*
 * Draws a static card: a picture of certificates over a striped backdrop, with a title and a
 * description below. The component takes no props; it reads the theme, through the style factory
 * at the end, and its texts. The bands are out of the layout and come first in the picture, so the
 * image is painted over them and they add nothing to the picture's height.
 */
import { AppImage, AppText, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';

/**
 * Width divided by height. It sizes the image and also turns the height limit into a width limit,
 * so both have to use the same number.
 */
const CERTIFICATE_IMAGE_ASPECT_RATIO = 1.6943661971830986;
/**
 * Reached by way of the width: 181 × 1.694… is about 307, so the image grows with the card until
 * it is 307 wide and then stays 181 high.
 */
const MAX_HEIGHT = 181;
/**
 * One band for each value, from the top down; at 31 each the four cover 124. The values serve as
 * React keys too, so no two may be equal.
 */
const BAND_OPACITIES = [0.3, 0.4, 0.5, 0.6];

/** Tells that the course awards a certificate in two languages. */
export function CertificateCard() {
  const styles = useStyledTheme(createCertificateCardStyles);
  return (
    <View style={styles.card}>
      <View style={styles.picture}>
        <View style={styles.bands}>
          {BAND_OPACITIES.map((opacity) => (
            <View key={opacity} style={[styles.band, { opacity }]} />
          ))}
        </View>
        {/* The limit stands on a view of its own: a phone takes a height from the width before it. */}
        <View style={styles.certificates}>
          <AppImage
            source={require('#/assets/images/certificates.svg')}
            aspectRatio={CERTIFICATE_IMAGE_ASPECT_RATIO}
          />
        </View>
      </View>
      <View style={styles.texts}>
        <AppText variant="Headline_sm" color="alwaysDark">
          {t('product.bilingualCertificateTitle')}
        </AppText>
        <AppText color="alwaysDark">{t('product.bilingualCertificateDescription')}</AppText>
      </View>
    </View>
  );
}

/**
 * The background is a literal that doesn't follow the theme, which is why the texts above take
 * "alwaysDark". Change the two together.
 */
const createCertificateCardStyles = ({ border, color, palette, radius, spacing }: Theme) =>
  StyleSheet.create({
    // Paper has one colour, by day and by night.
    card: {
      marginVertical: spacing.sds_24,
      overflow: 'hidden',
      borderWidth: border.border_size_1,
      borderColor: color.border.brandLight,
      borderRadius: radius.rounded12,
      backgroundColor: 'rgb(238, 245, 253)',
    },
    picture: { alignItems: 'center', paddingTop: spacing.sds_24 },
    bands: { position: 'absolute', top: 0, left: 0, right: 0 },
    band: { height: 31, backgroundColor: palette.brand_200 },
    certificates: { width: '100%', maxWidth: MAX_HEIGHT * CERTIFICATE_IMAGE_ASPECT_RATIO },
    texts: {
      gap: spacing.sds_8,
      marginTop: spacing.sds_20,
      paddingHorizontal: spacing.sds_24,
      paddingBottom: spacing.sds_24,
    },
  });
