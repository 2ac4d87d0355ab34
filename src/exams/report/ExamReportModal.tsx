/*
 * Shows the problems a question can have as a radio group and sends the chosen one. The modal owns
 * the header and the ways of leaving, while the inner component owns the form and is keyed by the
 * question's id. Closing by the header or the system goes through useLeave; a report that has
 * arrived calls onClose directly.
 */
import { AppInput, AppText, type Theme, useStyledTheme } from 'design-system';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useLeave } from '#/core/unsent/useLeave';
import { t } from '#/texts/t';
import { AppHeader } from '#/widgets/AppHeader';
import { SorvModal } from '#/widgets/SorvModal';
import { FooterButton, FooterRow } from '../content/FooterRow';
import { examProblemsTitleArr, OTHER_PROBLEM } from './examProblemsTitleArr';
import { type ExamReportOptions, reportPurposeOf, useExamReport } from './useExamReport';

/**
 * The question's ids travel on as the rest props, both to name the report and to fill it, so a
 * field added to ExamReportOptions reaches the form without further wiring.
 */
interface ExamReportModalProps extends ExamReportOptions {
  visible: boolean;
}

/** Takes what is wrong with the question on screen. */
export function ExamReportModal({ visible, onClose, ...question }: ExamReportModalProps) {
  // The form is kept under the same purpose. Both sides must build it with reportPurposeOf, or
  // leaving would concern a different report from the one being written.
  const close = useLeave(reportPurposeOf(question), onClose);
  return (
    <SorvModal visible={visible} animationType="slide" onRequestClose={close}>
      <AppHeader
        back
        onBackPress={close}
        options={{ headerTitle: t('exam.reportProblemInQuestion') }}
      />
      <ExamReport key={question.questionId} {...question} onClose={onClose} />
    </SorvModal>
  );
}

/**
 * Another question id mounts this anew, so the form state of one question is not carried into the
 * next. The hook relies on that, as its purpose and ids come from these options.
 */
function ExamReport(options: ExamReportOptions) {
  const styles = useStyledTheme(createExamReportModalStyles);
  const { form, choose } = useExamReport(options);
  const { problem } = form.values;

  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <AppText>{t('exam.reportInstruction')}</AppText>
        <View role="radiogroup" style={styles.reasons}>
          {examProblemsTitleArr.map(({ id, title }) => {
            // The form holds the title and not the id, so titles have to stay unique: two equal
            // ones would both appear chosen.
            const isChosen = title === problem;
            return (
              <Pressable
                key={id}
                role="radio"
                aria-checked={isChosen}
                disabled={form.isSending}
                onPress={() => choose(title)}
                style={[styles.reason, isChosen && styles.chosen]}
              >
                <AppText
                  variant={isChosen ? 'Title_md_demibold' : 'Body_md'}
                  numberOfLines={1}
                  adjustsFontSizeToFit
                  textAlign="center"
                >
                  {title}
                </AppText>
              </Pressable>
            );
          })}
        </View>
        {problem === OTHER_PROBLEM && (
          <AppInput
            {...form.field('text')}
            variant="textarea"
            numberOfLines={4}
            placeholder={t('exam.problemDescPlaceholder')}
            style={styles.text}
          />
        )}
      </ScrollView>
      <FooterRow>
        <FooterButton
          title={t('exam.sendReport')}
          disabled={!form.isValid}
          inProgress={form.isSending}
          onPress={form.send}
        />
      </FooterRow>
    </>
  );
}

/**
 * Two reasons of 48% fit in a row and leave 4% between them, so the six titles make three rows.
 * The large bottom padding lets the text area scroll clear of the lower edge.
 */
const createExamReportModalStyles = ({ border, color, radius, spacing }: Theme) =>
  StyleSheet.create({
    content: {
      paddingHorizontal: spacing.sds_16,
      paddingTop: spacing.sds_20,
      paddingBottom: spacing.sds_80,
    },
    reasons: {
      flexDirection: 'row-reverse',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
      rowGap: spacing.sds_8,
      marginTop: spacing.sds_16,
    },
    reason: {
      justifyContent: 'center',
      width: '48%',
      minHeight: 60,
      paddingHorizontal: spacing.sds_8,
      borderWidth: border.border_size_1,
      borderColor: color.border.default,
      borderRadius: radius.rounded8,
      backgroundColor: color.bg.primary,
    },
    chosen: { borderColor: color.border.brand, backgroundColor: color.bg.brandLight },
    text: { marginTop: spacing.sds_24 },
  });
