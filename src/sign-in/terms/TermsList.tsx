/*
 * Draws text keys as a bulleted list that runs from the right, with a dot before each translated
 * text. The text keys are the React keys of the rows too, so no key may come twice in terms.
 */
import { AppText, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { type PlainTextKey, t } from '#/texts/t';

interface TermsListProps {
  terms: readonly PlainTextKey[];
  bulletSize: number;
}

export function TermsList({ terms, bulletSize }: TermsListProps) {
  const styles = useStyledTheme((theme) => createTermsListStyles(theme, bulletSize));
  return terms.map((key) => (
    <View key={key} style={styles.term}>
      <View style={styles.bullet} />
      <AppText style={styles.text}>{t(key)}</AppText>
    </View>
  ));
}

/**
 * The middle of the dot stays 14 below the top of the row at any size: a bulletSize of 4 gives a
 * margin of 12, and 12 + 2 = 14.
 */
const createTermsListStyles = ({ color, radius, spacing }: Theme, bulletSize: number) =>
  StyleSheet.create({
    term: { flexDirection: 'row-reverse', gap: spacing.sds_8 },
    bullet: {
      width: bulletSize,
      height: bulletSize,
      // Halfway down the first line.
      marginTop: 14 - bulletSize / 2,
      borderRadius: radius.full,
      backgroundColor: color.text.primary,
    },
    text: { flex: 1 },
  });
