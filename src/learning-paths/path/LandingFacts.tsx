/*
 * Draws rows of figures for a landing, each a tinted plate with a line drawing beside a formatted
 * number and its label. LandingFacts only pairs fields with signs and labels; Fact decides by
 * itself whether its row appears, so the parent needs no conditions.
 */
import { StyleSheet, View } from 'react-native';
import type { LineDrawingName } from '#/assets/lineDrawings';
import { formatPrice } from '#/core/product/price';
import { t } from '#/texts/t';
import { NativeAppText } from '#/widgets/older-kit/NativeAppText';
import { palette } from '#/widgets/older-kit/theme/palette';
import { Plate } from '#/widgets/Plate';
import { LineDrawing } from '#/widgets/pictures/LineDrawing';
import type { Landing } from './howToLearnApi';

/** How much a path holds; what it lacks is left out. */
export const LandingFacts = ({ landing }: { landing: Landing }) => (
  <View style={styles.facts}>
    <Fact sign="book" count={landing.count_product} label={t('instructor.tutorialTitle')} />
    <Fact sign="clock" count={landing.total_time_hour} label={t('howToLearn.hoursOfCourse')} />
    <Fact sign="graduation" count={landing.count_student} label={t('instructor.studentCount')} />
  </View>
);

interface FactProps {
  sign: LineDrawingName;
  count?: number;
  label: string;
}

/**
 * `!!count` turns both undefined and 0 into false, which React draws as nothing. A bare `count &&`
 * would pass a 0 on as a child, and React Native throws for a number outside a Text.
 */
const Fact = ({ sign, count, label }: FactProps) =>
  !!count && (
    <View style={styles.fact}>
      <Plate size={28} color={palette.primary01}>
        <LineDrawing name={sign} size={16} color={palette.primary06} />
      </Plate>
      <NativeAppText forcePersianNumbers>
        {formatPrice(count)} {label}
      </NativeAppText>
    </View>
  );

const styles = StyleSheet.create({
  facts: { gap: 8 },
  fact: { flexDirection: 'row-reverse', alignItems: 'center', gap: 8 },
});
