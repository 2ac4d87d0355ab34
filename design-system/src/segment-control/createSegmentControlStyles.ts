/*
 * Builds the styles of a segment control from the theme. The size picks a height and two text
 * styles, the variant picks four colours, and `rtl` reverses the strip. The selected, pressed and
 * disabled segment styles hold just what they change, because the component lays them over the
 * base segment.
 */
import { StyleSheet } from 'react-native';
import type { Theme } from '../theme/theme';
import { typography } from '../theme/typography';

const { Title_xsm, Headline_xxsm, Title_md_demibold, Body_xxsm, Body_sm, Body_md } = typography;

/** The selected label is the lighter one. */
const sizeStyles = {
  sm: { height: 24, label: Title_xsm, selectedLabel: Body_xxsm },
  md: { height: 28, label: Headline_xxsm, selectedLabel: Body_sm },
  lg: { height: 32, label: Title_md_demibold, selectedLabel: Body_md },
  xlg: { height: 40, label: Title_md_demibold, selectedLabel: Body_md },
  xxlg: { height: 48, label: Title_md_demibold, selectedLabel: Body_md },
};

export type SegmentSize = keyof typeof sizeStyles;
/**
 * Listed by hand, unlike the sizes: a name added here needs an entry in `colorsOf`, or the lookup
 * by variant no longer compiles.
 */
export type SegmentVariant = 'default' | 'primary' | 'dark' | 'brand';

export function createSegmentControlStyles(
  theme: Theme,
  size: SegmentSize,
  variant: SegmentVariant,
  rtl: boolean,
) {
  const { spacing, radius, shadow, color } = theme;
  const { height, label, selectedLabel } = sizeStyles[size];
  const colors = colorsOf(theme)[variant];

  // The component uses either `label` or `selectedLabel`, so both carry a full text style, while
  // `disabledLabel` is laid over one of them and sets the colour alone. The height is a minimum,
  // to which the strip adds its padding.
  return StyleSheet.create({
    strip: {
      flexDirection: rtl ? 'row-reverse' : 'row',
      alignItems: 'center',
      gap: spacing.sds_4,
      padding: spacing.sds_2,
      backgroundColor: colors.strip,
      borderRadius: radius.rounded4,
    },
    segment: {
      flex: 1,
      minHeight: height,
      justifyContent: 'center',
      paddingHorizontal: spacing.sds_8,
      borderRadius: radius.rounded4,
    },
    selectedSegment: { backgroundColor: colors.selected, ...shadow['shadow-primary-sm'] },
    pressedSegment: { opacity: 0.8 },
    disabledSegment: { opacity: 0.5 },
    label: { ...label, color: colors.label },
    selectedLabel: { ...selectedLabel, color: colors.selectedLabel },
    disabledLabel: { color: color.text.disable },
  });
}

/**
 * In `brand` both labels have the same colour, so the selected segment is told by its background,
 * its shadow and its text style.
 */
const colorsOf = ({ color: { bg, text } }: Theme) => ({
  default: {
    strip: bg.secondary,
    label: text.secondary,
    selected: bg.primary,
    selectedLabel: text.brand,
  },
  primary: {
    strip: bg.brandLight,
    label: text.brand,
    selected: bg.brand,
    selectedLabel: text.onBrand,
  },
  dark: {
    strip: bg.secondary,
    label: text.secondary,
    selected: bg.inversePrimary,
    selectedLabel: text.onInverse,
  },
  brand: {
    strip: bg.brandLight,
    label: text.primary,
    selected: bg.primary,
    selectedLabel: text.primary,
  },
});
