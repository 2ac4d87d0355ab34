/*
 * Lays out a word list as one tinted panel inside a TextPage, under an introductory line. For an
 * item it stacks the numbered Persian term, the English one if there is one, and the definition,
 * which LessonText draws as HTML or plain text.
 */
import { AppText, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import type { GlossaryTerm } from '#/core/records/CourseStep';
import { t } from '#/texts/t';
import { DirectedText } from './DirectedText';
import { LessonText } from './LessonText';
import { TextPage } from './TextPage';

/**
 * An empty list leaves the introduction without a panel, as an empty box with padding would still
 * show. Numbers come from the place in the list, so the item at index 2 reads "3." before its
 * term; a missing Persian term leaves the bare number.
 */
export function Glossary({ items }: { items: GlossaryTerm[] }) {
  const styles = useStyledTheme(createGlossaryStyles);
  return (
    <TextPage intro={t('access.glossaryDescription')}>
      {items.length > 0 && (
        <View style={styles.panel}>
          {items.map(({ term_in_persian = '', term_in_english, definition }, index) => (
            <View key={String(index)}>
              <DirectedText variant="Title_md_demibold">
                {`${index + 1}. ${term_in_persian}`}
              </DirectedText>
              {!!term_in_english && (
                <AppText variant="Headline_xxsm" color="secondary" style={styles.english}>
                  {`${t('access.enMean')}: `}
                  <AppText variant="Title_sm" forcePersianNumbers={false}>
                    {term_in_english}
                  </AppText>
                </AppText>
              )}
              <LessonText color="secondary">{definition}</LessonText>
            </View>
          ))}
        </View>
      )}
    </TextPage>
  );
}

const createGlossaryStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    panel: {
      gap: spacing.sds_24,
      padding: spacing.sds_16,
      borderRadius: radius.rounded8,
      backgroundColor: color.bg.brandLight,
    },
    english: { marginVertical: spacing.sds_4 },
  });
