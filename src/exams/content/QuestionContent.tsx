/*
 * Shows a question beside a plate with its number and, if there is one, the explanation in a
 * tinted box below. Both texts are HTML and go through RenderExam.
 */
import { AppText, commonStyles, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { Plate } from '#/widgets/Plate';
import { RenderExam } from './RenderExam';

interface QuestionContentProps {
  /** Its place in the exam, from 1. */
  number?: number;
  /**
   * May be missing: RenderExam then draws empty content, and the plate still appears.
   */
  question?: string;
  /** What explains the answer. */
  description?: string;
}

export function QuestionContent({ number, question, description }: QuestionContentProps) {
  const styles = useStyledTheme(createQuestionContentStyles);
  // The double negation makes a missing or empty description a plain false, so neither the box nor
  // its margin appears.
  return (
    <>
      <View style={styles.question}>
        <Plate size={32} color="brandLight">
          <AppText variant="Headline_sm" color="brand">
            {number}
          </AppText>
        </Plate>
        <View style={commonStyles.flex1}>
          <RenderExam content={question} fontFamily="demibold" />
        </View>
      </View>
      {!!description && (
        <View style={styles.description}>
          <RenderExam content={description} lineHeight={28} textWeight="400" />
        </View>
      )}
    </>
  );
}

/**
 * Alignment to the start keeps the plate at the top when the question runs over several lines.
 */
const createQuestionContentStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    question: {
      flexDirection: 'row-reverse',
      alignItems: 'flex-start',
      gap: spacing.sds_8,
      marginBottom: spacing.sds_20,
    },
    description: {
      marginBottom: spacing.sds_16,
      padding: spacing.sds_16,
      borderRadius: radius.rounded8,
      backgroundColor: color.bg.secondary,
    },
  });
