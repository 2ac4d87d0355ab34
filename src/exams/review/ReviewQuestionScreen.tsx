/*
 * Steps through the questions of a result that arrives whole in the route parameters, so nothing
 * is requested here. The position in state picks the question, and the two buttons move it by one.
 * Since the scroll view is keyed by position, each step mounts a new one that begins at the top.
 */
import { AppButton, type Theme, useStyledTheme } from 'design-system';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { t } from '#/texts/t';
import { column } from '../content/column';
import { ExamSelect } from '../content/ExamSelect';
import { FooterRow } from '../content/FooterRow';
import { QuestionContent } from '../content/QuestionContent';
import { getAnswerResult } from './answerResults';

/** A question with its answers marked, and the way to its neighbours. */
export function ReviewQuestionScreen({ route: { params } }: ScreenProps<'ReviewQuestion'>) {
  const styles = useStyledTheme(createReviewQuestionScreenStyles);
  // The parameter gives only the starting place. Later steps change this state and not the route,
  // so going back leaves the screen at once instead of retracing the questions seen.
  const [position, setPosition] = useState(params.questionIndex ?? 0);
  const { questions = [] } = params.resultData;
  // The empty object keeps destructuring from failing when there is no question at this position.
  // With three questions, next is disabled at position 2; with none, 0 <= 0 and 0 >= -1 disable
  // both buttons.
  const { question, description, answers = [] } = questions[position] ?? {};

  return (
    <>
      <ScrollView key={position} contentContainerStyle={styles.content}>
        <QuestionContent number={position + 1} question={question} description={description} />
        <View role="radiogroup" style={styles.answers}>
          {answers.map((answer, id) => (
            <ExamSelect
              key={String(id)}
              answer={{ id, answer: answer.answer }}
              selected={Boolean(answer.user_answer)}
              disableSelectMode
              answerResult={getAnswerResult(answer)}
            />
          ))}
        </View>
      </ScrollView>
      <FooterRow>
        <View style={styles.buttons}>
          <AppButton
            title={t('exam.prevQuestion')}
            appearance="text"
            iconRight="ArrowRight2"
            size="xlg"
            disabled={position <= 0}
            onPress={() => setPosition(position - 1)}
          />
          <AppButton
            title={t('exam.nextQuestion')}
            appearance="text"
            iconLeft="ArrowLeft2"
            size="xlg"
            disabled={position >= questions.length - 1}
            onPress={() => setPosition(position + 1)}
          />
        </View>
      </FooterRow>
    </>
  );
}

/**
 * row-reverse puts the previous button at the right and the next one at the left in a
 * left-to-right layout, matching their arrows.
 */
const createReviewQuestionScreenStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    content: { ...column, paddingHorizontal: spacing.sds_16, paddingVertical: spacing.sds_24 },
    answers: { gap: spacing.sds_8 },
    buttons: { flex: 1, flexDirection: 'row-reverse', justifyContent: 'space-between' },
  });
