import { AppText, commonStyles, Icon, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { AwaitedContent } from '#/widgets/AwaitedContent';
import { ErrorBoundary } from '#/widgets/ErrorBoundary';
import { useDrawnCount } from '#/widgets/tab-view/useDrawnCount';
import { CommentLoaders } from '../comments/CommentItemLoader';
import { QuestionCard } from './QuestionCard';
import { QuestionSheets } from './QuestionSheets';
import { QuestionsPicture } from './QuestionsPicture';
import { type QATabProps, useQATab } from './useQATab';

/** Where the learners of a course ask, and answer each other. */
export function QATab(props: QATabProps) {
  const tab = useQATab(props);
  const styles = useStyledTheme(createQATabStyles);
  const { questions } = tab;
  const drawnCount = useDrawnCount(questions.length);

  return (
    <View style={styles.tab}>
      {questions.length > 0 && (
        <View style={styles.stats}>
          <Icon name="Messagesquestion" size={24} color="secondary" />
          <AppText variant="Body_sm" color="secondary" style={commonStyles.flex1}>
            {tab.statsText}
          </AppText>
        </View>
      )}
      {questions.slice(0, drawnCount).map((question) => (
        <ErrorBoundary key={question.id}>
          <QuestionCard
            question={question}
            pendingNotices={tab.pendingNotices}
            expanded={tab.expandedIds[question.id]}
            {...tab.cardHandlers}
          />
        </ErrorBoundary>
      ))}
      <AwaitedContent {...tab.request} loader={<CommentLoaders count={4} />}>
        {questions.length === 0 && (
          <View style={styles.intro}>
            <QuestionsPicture />
            <AppText variant="Body_sm" color="secondary" textAlign="center">
              {t('access.qaTab.intro')}
            </AppText>
          </View>
        )}
      </AwaitedContent>
      <QuestionSheets tab={tab} courseId={props.course.product.id} />
    </View>
  );
}

const createQATabStyles = ({ border, color, radius, spacing }: Theme) =>
  StyleSheet.create({
    // The last question can be scrolled above the button that floats over the tab.
    tab: { gap: spacing.sds_12, padding: spacing.sds_16, paddingBottom: spacing.sds_80 },
    stats: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sds_8 },
    intro: {
      alignItems: 'center',
      gap: spacing.sds_16,
      padding: spacing.sds_24,
      borderWidth: border.border_size_1,
      borderColor: color.border.default,
      borderRadius: radius.rounded12,
    },
  });
