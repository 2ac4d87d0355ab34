import { AppButton, AppInput, AppText, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { type CommentTarget, useCommentForm } from './useCommentForm';

interface CommentFormProps extends CommentTarget {
  onSent: () => void;
  onClose: () => void;
}

/** Where a comment is written; stands in a sheet. */
export function CommentForm(props: CommentFormProps) {
  const form = useCommentForm(props);
  const styles = useStyledTheme(createCommentFormStyles);
  return (
    <>
      <AppText color="secondary" style={styles.description}>
        {t('access.writeSurveyDescription')}
      </AppText>
      <AppInput
        {...form.field}
        variant="textarea"
        size="lg"
        placeholder={t('access.commentPlaceholder')}
        // What is added now would go with what is sent.
        editable={!form.isSending}
        style={styles.field}
      />
      <View style={styles.buttons}>
        <AppButton
          title={t('access.sendSurvey')}
          size="lg"
          width="full"
          disabled={!form.isValid}
          inProgress={form.isSending}
          onPress={form.send}
        />
        <AppButton
          title={t('common.optOut')}
          size="lg"
          width="full"
          variant="neutral"
          appearance="ghost"
          disabled={form.isSending}
          onPress={props.onClose}
        />
      </View>
    </>
  );
}

const createCommentFormStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    description: { marginBottom: spacing.sds_16 },
    field: { marginBottom: spacing.sds_24 },
    buttons: { gap: spacing.sds_12 },
  });
