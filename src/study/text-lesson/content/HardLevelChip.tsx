/*
 * Draws a small chip with three rising bars and, for a known difficulty word, a label beside them.
 * The word is looked up in a table that gives the number of filled bars, the key of the label and
 * the names of the colours. The theme then turns those names into real colours, so the table
 * itself doesn't depend on the theme.
 */
import { AppText, type Theme, useStyledTheme, useTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import Svg, { Rect } from 'react-native-svg';
import { type PlainTextKey, t } from '#/texts/t';

interface HardLevel {
  /** Bars of the picture that are filled. */
  bars: number;
  /**
   * Left out for a word that the table lacks; the chip then shows its bars alone.
   */
  label?: PlainTextKey;
  /**
   * A key of the theme's background colours.
   */
  color: 'accentLight' | 'warningLight' | 'dangerLight';
  /**
   * A key of the theme's text colours; the bars are painted with it as well.
   */
  textColor: 'onAccentLight' | 'onWarningLight' | 'onDangerLight';
}

/**
 * Shared by two words of the table and by the fallback for unknown ones.
 */
const hard: HardLevel = {
  bars: 3,
  label: 'access.hardness.professional',
  color: 'dangerLight',
  textColor: 'onDangerLight',
};

/** By the platform's own words. */
const levels: Partial<Record<string, HardLevel>> = {
  آسان: {
    bars: 1,
    label: 'access.hardness.beginner',
    color: 'accentLight',
    textColor: 'onAccentLight',
  },
  متوسط: {
    bars: 2,
    label: 'access.hardness.intermediate',
    color: 'warningLight',
    textColor: 'onWarningLight',
  },
  سخت: hard,
  دشوار: hard,
};

export function HardLevelChip({ hardLevel = '' }: { hardLevel?: string }) {
  const styles = useStyledTheme(createHardLevelChipStyles);
  const { color } = useTheme();
  // An unknown or missing word looks like the hardest level but goes without a label, so the chip
  // doesn't put a name to it. The spread makes a copy, which leaves the shared object with its
  // label.
  const level = levels[hardLevel] ?? { ...hard, label: undefined };
  const fill = color.text[level.textColor];
  // Bar 1 starts at y 9 and is 4 high, bar 3 starts at y 1 and is 12 high: y plus height is 13 for
  // each, which puts them on one base line. Bars beyond the level are faded, not left out.
  return (
    <View style={[styles.chip, { backgroundColor: color.bg[level.color] }]}>
      <Svg width={14} height={14} viewBox="0 0 14 14" aria-hidden>
        {[1, 2, 3].map((bar) => (
          <Rect
            key={bar}
            x={bar * 4 - 3}
            y={13 - bar * 4}
            width={3}
            height={bar * 4}
            rx={1}
            fill={fill}
            fillOpacity={bar <= level.bars ? 1 : 0.3}
          />
        ))}
      </Svg>
      {level.label && (
        <AppText variant="Body_sm" color={fill} style={styles.label}>
          {t(level.label)}
        </AppText>
      )}
    </View>
  );
}

const createHardLevelChipStyles = ({ radius, spacing }: Theme) =>
  StyleSheet.create({
    chip: {
      minHeight: 22,
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_4,
      paddingHorizontal: spacing.sds_6,
      borderRadius: radius.rounded2,
    },
    label: { lineHeight: 20 },
  });
