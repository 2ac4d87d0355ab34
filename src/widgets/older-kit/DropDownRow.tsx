/*
 * Draws one question whose answer unfolds below it. The row keeps no state of its own: a press
 * calls `onPress`, and the `isOpen` that the owner passes back decides the chevron, the look of
 * the head and whether the answer is mounted at all. With `renderAsHtml` the question is first
 * read as a plain paragraph and falls back to `HtmlContent` when that gives undefined, while an
 * open answer goes to `HtmlContent` directly.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { HtmlContent } from '../HtmlContent';
import { readPlainParagraph } from '../html/readPlainParagraph';
import { Icon } from './Icon';
import { NativeAppText } from './NativeAppText';
import type { AppTheme } from './theme/appTheme';
import { useStyledTheme } from './theme/useTheme';

/** Both in plain text or both HTML fragments. */
export interface FaqItem {
  question?: string;
  answer?: string;
}

interface DropDownRowProps {
  item: FaqItem;
  /**
   * Stands before a question in plain text. With `renderAsHtml` it is left out, even when the
   * question could be read as a plain paragraph. 0 is drawn too, as only undefined counts as
   * missing.
   */
  number?: number;
  renderAsHtml: boolean;
  hasIcon: boolean;
  isOpen: boolean;
  onPress: () => void;
}

export function DropDownRow({
  item,
  number,
  renderAsHtml,
  hasIcon,
  isOpen,
  onPress,
}: DropDownRowProps) {
  const styles = useStyledTheme(createDropDownRowStyles);
  // Undefined selects the HTML branch below, so a plain item without a question needs the empty
  // string to stay out of it.
  const { question = '', answer } = item;
  // A long list must not open with one web page for each question.
  const plainQuestion = renderAsHtml ? readPlainParagraph(question) : question;
  return (
    <View style={styles.row}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        onPress={onPress}
        style={[styles.head, isOpen && styles.openHead]}
      >
        {plainQuestion === undefined ? (
          // The press belongs to the row, not to the page inside it.
          <View style={styles.htmlQuestion}>
            <HtmlContent content={question} />
          </View>
        ) : (
          <View style={styles.question}>
            {!renderAsHtml && number !== undefined && (
              <NativeAppText forcePersianNumbers>{` .${number}`}</NativeAppText>
            )}
            <NativeAppText forcePersianNumbers style={styles.questionText}>
              {`\u200F${plainQuestion}`}
            </NativeAppText>
          </View>
        )}
        {hasIcon && <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={16} />}
      </Pressable>
      {isOpen &&
        (renderAsHtml ? (
          <View style={styles.htmlAnswer}>
            <HtmlContent content={answer} cssClassName="dropDownContent" />
          </View>
        ) : (
          <NativeAppText
            forcePersianNumbers
            variant="Caption01"
            color="body2"
            style={styles.answer}
          >
            {answer}
          </NativeAppText>
        ))}
    </View>
  );
}

/**
 * The row does not clip what it holds, so the open head repeats the top radii to keep its
 * background within the rounded border. The negative margin of `htmlQuestion` lets the page reach
 * into the space beside it.
 */
const createDropDownRowStyles = ({ color, radii, spacing }: AppTheme) =>
  StyleSheet.create({
    row: {
      marginVertical: spacing.sizeSpacing1,
      borderWidth: 1,
      borderColor: color.questions.border,
      borderRadius: radii.sizeRadiiLg,
    },
    head: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingVertical: spacing.sizeSpacing5,
      paddingHorizontal: spacing.sizeSpacing4,
    },
    openHead: {
      borderBottomWidth: 1,
      borderColor: color.questions.border,
      borderTopLeftRadius: radii.sizeRadiiLg,
      borderTopRightRadius: radii.sizeRadiiLg,
      backgroundColor: color.lightBG,
    },
    htmlQuestion: { flex: 1, marginRight: -spacing.sizeSpacing5, pointerEvents: 'none' },
    question: { flex: 1, flexDirection: 'row-reverse' },
    questionText: { flex: 1 },
    htmlAnswer: {
      paddingVertical: spacing.sizeSpacing3,
      paddingHorizontal: spacing.sizeSpacing1,
    },
    answer: { paddingVertical: spacing.sizeSpacing3, paddingHorizontal: spacing.sizeSpacing4 },
  });
