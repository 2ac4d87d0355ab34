/*
 * Draws a number over its caption as one two-coloured box. The caller supplies the number, the
 * caption and the colours, and nothing here counts down: a new time has to come in by props.
 */
import { StyleSheet, View } from 'react-native';
import { NativeAppText } from '#/widgets/older-kit/NativeAppText';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme } from '#/widgets/older-kit/theme/useTheme';

/**
 * Kept apart from the time and title, so that one set of colours can serve several units.
 */
export interface TimeHolderColors {
  timeBackColor: string;
  titleBackColor: string;
  timeColor: string;
}

interface TimeHolderProps extends TimeHolderColors {
  /**
   * Drawn as it comes, without rounding or a leading zero, so a caller wants whole numbers here.
   */
  time: number;
  title: string;
}

/** One unit of a countdown. */
export function TimeHolder({
  time,
  title,
  timeBackColor,
  titleBackColor,
  timeColor,
}: TimeHolderProps) {
  const styles = useStyledTheme(createTimeHolderStyles);
  return (
    <View style={styles.holder}>
      <View style={[styles.time, { backgroundColor: timeBackColor }]}>
        <NativeAppText
          forcePersianNumbers
          textAlign="center"
          color={timeColor}
          fontSize={16}
          fontWeight="600"
        >
          {time}
        </NativeAppText>
      </View>
      <View style={[styles.unit, { backgroundColor: titleBackColor }]}>
        <NativeAppText variant="SubCaption01" textAlign="center" style={styles.title}>
          {title}
        </NativeAppText>
      </View>
    </View>
  );
}

/**
 * Only the outer corners are rounded, which lets the two halves meet in a straight edge.
 */
const createTimeHolderStyles = ({ palette }: AppTheme) =>
  StyleSheet.create({
    holder: { minWidth: 60 },
    time: { paddingVertical: 7, borderTopLeftRadius: 8, borderTopRightRadius: 8 },
    unit: { borderBottomLeftRadius: 8, borderBottomRightRadius: 8 },
    title: { color: palette.zinc10 },
  });
