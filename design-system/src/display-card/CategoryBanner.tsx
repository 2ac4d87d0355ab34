/*
 * Maps the key of a subject to an icon and a hue, and draws both as a coloured band of the height
 * asked for.
 */
import { StyleSheet, View } from 'react-native';
import Icon, { type IconName } from '../icon/Icon';
import type { Hue } from '../theme/hues';
import { useTheme } from '../theme/theme';

/**
 * A new subject needs an entry here; until then it looks like 'academic'.
 */
const BANNERS: Record<string, { icon: IconName; hue: Hue }> = {
  academic: { icon: 'Graduated', hue: 'brand' },
  accessibility: { icon: 'Deaf', hue: 'accent' },
  business: { icon: 'Work', hue: 'warning' },
  'data-science': { icon: 'Database', hue: 'info' },
  design: { icon: 'Painting', hue: 'danger' },
  economics: { icon: 'BarChartVertical', hue: 'success' },
  experimental: { icon: 'Leaves', hue: 'success' },
  'kids-teens': { icon: 'Game', hue: 'warning' },
  language: { icon: 'TranslateLanguage', hue: 'accent' },
  'personal-dev': { icon: 'Brainstorm', hue: 'danger' },
  programming: { icon: 'Code', hue: 'brand' },
  'software-it': { icon: 'ComputerCode', hue: 'info' },
};

interface CategoryBannerProps {
  category?: string;
  height: number;
}

/** A band in the colour of a subject, with its sign running out of the picture. */
export function CategoryBanner({ category = 'academic', height }: CategoryBannerProps) {
  const { color } = useTheme();
  // A category left out becomes 'academic' by the default, and an unknown key ends at the same
  // look by this fallback, so there is always something to draw.
  const { icon, hue } = BANNERS[category] ?? { icon: 'Graduated', hue: 'brand' };

  // The sign is larger than the band, which cuts it off: at a height of 68 it measures 95.2 and
  // loses about 13.6 at the top and at the bottom.
  return (
    <View style={[styles.band, { height, backgroundColor: color.bg[`${hue}LightHover`] }]}>
      <Icon name={icon} size={height * 1.4} color={hue} style={styles.sign} />
    </View>
  );
}

const styles = StyleSheet.create({
  band: { justifyContent: 'center', overflow: 'hidden', borderRadius: 4 },
  sign: { opacity: 0.35 },
});
