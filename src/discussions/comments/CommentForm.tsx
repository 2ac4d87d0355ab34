/*
 * Draws the text field and the two buttons for writing a comment, while useCommentForm holds the
 * text, its validity and the sending. The props go to the hook whole; the component itself uses
 * only onClose, for giving up.
 */
import { AppInput, AppText, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { WideButton } from '#/widgets/WideButton';
import { type CommentFormOptions, useCommentForm } from './useCommentForm';

/** Where a comment is written; stands in a sheet. */
export function CommentForm(props: CommentFormOptions) {
  const form = useCommentForm(props);
  const styles = useStyledTheme(createCommentFormStyles);
  return (
    <>
      <AppText color="secondary" style={styles.description}>
        {t('access.writeSurveyDescription')}
      </AppText>
      <AppInput
        {...form.field('comment')}
        variant="textarea"
        size="lg"
        placeholder={t('access.commentPlaceholder')}
        style={styles.field}
      />
      <View style={styles.buttons}>
        <WideButton
          title={t('access.sendSurvey')}
          disabled={!form.isValid}
          inProgress={form.isSending}
          onPress={form.send}
        />
        <WideButton
          title={t('common.optOut')}
          variant="neutral"
          appearance="ghost"
          disabled={form.isSending}
          onPress={() => {
            // The form is told before the sheet closes, while it is still mounted. The button is
            // disabled during sending, so a text under way can't be given up.
            form.giveUp();
            props.onClose();
          }}
        />
      </View>
    </>
  );
}

/**
 * The form returns a fragment, with no container to set a gap on, so the description and the field
 * carry their own margins.
 */
const createCommentFormStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    description: { marginBottom: spacing.sds_16 },
    field: { marginBottom: spacing.sds_24 },
    buttons: { gap: spacing.sds_12 },
  });
