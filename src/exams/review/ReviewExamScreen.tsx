/*
 * Lists the questions of a finished exam under its title and score, with buttons to retry or go
 * on. The hook supplies the result, its request and the actions, so this screen only chooses what
 * to show: a spinner, the list, or the state of the request. Pressing a row passes its index to
 * the hook, which opens that question.
 */
import { AppText, type Theme, useStyledTheme } from 'design-system';
import { FlatList, StyleSheet, View } from 'react-native';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { t } from '#/texts/t';
import { AwaitedContent } from '#/widgets/AwaitedContent';
import { PageSpinner } from '#/widgets/PageSpinner';
import { column } from '../content/column';
import { FooterButton, FooterRow } from '../content/FooterRow';
import { ExamReviewItem } from './ExamReviewItem';
import { useReviewExam } from './useReviewExam';

/** How each question of a quiz was answered. */
export function ReviewExamScreen({ route }: ScreenProps<'ReviewExam'>) {
  const styles = useStyledTheme(createReviewExamScreenStyles);
  const review = useReviewExam(route.params);
  const { result } = review;

  // The footer is held back only while loading. When no result came it stands below
  // AwaitedContent, so a failed request still leaves the user a way to retry the exam or move on.
  if (review.request.isLoading) return <PageSpinner />;
  return (
    <>
      {result ? (
        <FlatList
          data={result.questions ?? []}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item, index }) => (
            <ExamReviewItem question={item} itemIndex={index} onPress={review.openQuestion} />
          )}
          ListHeaderComponent={
            <View style={styles.head}>
              <AppText role="heading" variant="Headline_sm">
                {result.title}
              </AppText>
              <AppText color="secondary">
                {t('exam.answersCount2', {
                  n: result.count_right_answer ?? '',
                  m: result.question_count ?? '',
                })}
              </AppText>
            </View>
          }
          contentContainerStyle={styles.list}
        />
      ) : (
        <AwaitedContent {...review.request} />
      )}
      <FooterRow>
        <FooterButton
          title={t('exam.retryExam')}
          appearance="outline"
          inProgress={review.isRetrying}
          onPress={review.retry}
        />
        <FooterButton
          title={t('exam.nextLesson')}
          iconLeft="ArrowLeft2"
          onPress={review.goToNextLesson}
        />
      </FooterRow>
    </>
  );
}

/**
 * The gap separates the header from the first row, too; the header's own margin adds to it, so the
 * title stands further from the questions than they do from one another.
 */
const createReviewExamScreenStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    list: {
      ...column,
      gap: spacing.sds_12,
      paddingHorizontal: spacing.sds_16,
      paddingVertical: spacing.sds_20,
    },
    head: { gap: spacing.sds_4, marginBottom: spacing.sds_4 },
  });
