/*
 * Draws a coloured card with two lines of text, a picture and a button that leads into the
 * catalogue. The kind does two jobs: it picks the look from KINDS and is itself the sort order
 * handed to useSeeAll. A new key in KINDS must therefore also be an order that the search accepts.
 */
import { StyleSheet, View } from 'react-native';
import { useSeeAll } from '#/catalogue/sections/useSeeAll';
import { t } from '#/texts/t';
import { AppButton } from '#/widgets/older-kit/AppButton';
import { NativeAppText } from '#/widgets/older-kit/NativeAppText';
import { palette } from '#/widgets/older-kit/theme/palette';
import { LineDrawing } from '#/widgets/pictures/LineDrawing';

/**
 * The lines are drawn in the order given: the headline comes first for newest and second for
 * most_viewed. Their texts also serve as keys, so the two within a card must differ. They are
 * looked up once, when the module loads, not at each draw. The const assertion keeps variants and
 * picture names as literals, which the components' props can then check.
 */
const KINDS = {
  newest: {
    background: '#FEE5A5',
    lines: [
      { text: t('festival.newest'), variant: 'Headline' },
      { text: t('instructor.tutorials'), variant: 'Body01' },
    ],
    picture: { name: 'leaf', color: '#E8A317' },
  },
  most_viewed: {
    background: '#D4E9FE',
    lines: [
      { text: t('festival.tutorials'), variant: 'Body01' },
      { text: t('festival.mostViewed'), variant: 'Headline' },
    ],
    picture: { name: 'trend', color: '#4BA0EA' },
  },
} as const;

/** Opens the search on the newest or the most viewed paid courses. */
export function CatalogueCard({ kind }: { kind: keyof typeof KINDS }) {
  const openAll = useSeeAll({ sortBy: kind, costType: 'not_free' });
  const { background, lines, picture } = KINDS[kind];
  return (
    <View style={[styles.card, { backgroundColor: background }]}>
      <LineDrawing {...picture} size={112} lineWidth={1.4} />
      <View style={styles.content}>
        {lines.map(({ text, variant }) => (
          <NativeAppText key={text} variant={variant} color={palette.zinc09}>
            {text}
          </NativeAppText>
        ))}
        <AppButton
          title={t('common.view')}
          variant="outline"
          color="secondary"
          onPress={openAll}
          style={styles.button}
          textStyle={styles.buttonText}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
    borderRadius: 8,
  },
  content: { alignItems: 'flex-end' },
  // The card is light by night, too.
  button: { alignSelf: 'flex-end', marginTop: 40, borderColor: palette.zinc10 },
  buttonText: { color: palette.zinc09 },
});
