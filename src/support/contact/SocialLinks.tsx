/*
 * Draws the socialNetworks table as a wrapping row of tappable icons with captions. Each entry
 * gives its label key for the caption and the React key, its address to linkTo, whose result is
 * spread onto the Pressable, and its colour and sign to the drawing.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';
import { t } from '#/texts/t';
import { useOutsideLink } from '#/widgets/links/useOutsideLink';
import { NativeAppText } from '#/widgets/older-kit/NativeAppText';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme } from '#/widgets/older-kit/theme/useTheme';
import { socialNetworks } from './socialNetworks';

/** Leads to the platform's pages elsewhere. */
export function SocialLinks() {
  const styles = useStyledTheme(createSocialLinksStyles);
  const linkTo = useOutsideLink();
  // The 24-unit field is drawn at 36, so each sign grows by 1.5. With evenodd the inner loops of a
  // sign stay open and show the colour beneath.
  return (
    <View style={styles.links}>
      {socialNetworks.map(({ labelKey, address, color, sign }) => (
        <Pressable key={labelKey} {...linkTo(address)} style={styles.link}>
          <Svg width={36} height={36} viewBox="0 0 24 24" aria-hidden>
            <Rect width={24} height={24} rx={6} fill={color} />
            <Path d={sign} fill="#FFFFFF" fillRule="evenodd" />
          </Svg>
          <NativeAppText variant="Caption01">{t(labelKey)}</NativeAppText>
        </Pressable>
      ))}
    </View>
  );
}

/**
 * Seven links of 80 need 560 in one row, so on a narrower screen they wrap, and rowGap parts the
 * lines.
 */
const createSocialLinksStyles = ({ spacing }: AppTheme) =>
  StyleSheet.create({
    links: {
      flexDirection: 'row-reverse',
      flexWrap: 'wrap',
      justifyContent: 'space-evenly',
      rowGap: spacing.sizeSpacing4,
    },
    link: { alignItems: 'center', width: 80, gap: spacing.sizeSpacing1 },
  });
