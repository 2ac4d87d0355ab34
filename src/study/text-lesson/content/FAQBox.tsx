/*
 * Draws a bordered box with a question, a row that holds the toggle button and an optional badge,
 * and the answer while the box stands open. Whether it is open is state of the box itself, so
 * several boxes on a page open and close independently. The answer goes through LessonText, which
 * takes HTML or plain text, while the question is drawn as plain text.
 */
import { AppButton, type Theme, useStyledTheme } from 'design-system';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { DirectedText } from './DirectedText';
import { LessonText } from './LessonText';

export interface FAQBoxProps {
  question?: string;
  answer?: string;
  /** How it starts. */
  isOpen: boolean;
  /** Where plain texts stand; as they read without it. */
  textAlign?: 'right';
  /** Stands opposite the button. */
  badge?: ReactNode;
}

/** A question whose answer opens under it. */
export function FAQBox({ question, answer, isOpen, textAlign, badge }: FAQBoxProps) {
  const styles = useStyledTheme(createFAQBoxStyles);
  // The prop gives the first value and no more: changing isOpen on a mounted box neither opens nor
  // closes it.
  const [isShownOpen, setIsShownOpen] = useState(isOpen);
  // Undefined without textAlign, and spreading undefined adds no prop, so DirectedText keeps its
  // own alignment. An answer in HTML isn't affected either way, since LessonText passes these
  // props on to plain texts alone.
  const align = textAlign && { textAlign };
  return (
    <View style={styles.box}>
      <DirectedText variant="Title_md_demibold" {...align}>
        {question}
      </DirectedText>
      <View style={styles.footer}>
        <AppButton
          title={t(isShownOpen ? 'access.closeAnswer' : 'access.watchAnswer')}
          appearance="textAction"
          size="md"
          iconLeft={isShownOpen ? 'ArrowUp2' : 'ArrowDown2'}
          onPress={() => setIsShownOpen(!isShownOpen)}
        />
        {badge}
      </View>
      {isShownOpen && (
        <View style={styles.answer}>
          <LessonText {...align}>{answer}</LessonText>
        </View>
      )}
    </View>
  );
}

const createFAQBoxStyles = ({ border, color, radius, spacing }: Theme) =>
  StyleSheet.create({
    box: {
      gap: spacing.sds_8,
      padding: spacing.sds_12,
      borderWidth: border.border_size_1,
      borderColor: color.border.default,
      borderRadius: radius.rounded8,
    },
    footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    answer: {
      padding: spacing.sds_12,
      borderRadius: radius.rounded8,
      backgroundColor: color.bg.brandLight,
    },
  });
