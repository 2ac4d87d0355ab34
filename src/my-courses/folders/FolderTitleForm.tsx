/*
 * Shows a text field with a submit and a cancel button, and keeps what is typed in its own state
 * until it is submitted. The button and the keyboard's done key both go through `submit`, which
 * hands the trimmed title to `onSubmit`. The owner does the saving and reports it back through
 * `isBusy`.
 */
import { AppButton, AppInput, commonStyles, type Theme, useStyledTheme } from 'design-system';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { t } from '#/texts/t';

interface FolderTitleFormProps {
  /** The title so far. */
  initialTitle?: string;
  submitLabel: string;
  isBusy: boolean;
  onSubmit: (title: string) => void;
  onCancel: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Names a folder, new or old. */
export function FolderTitleForm({
  initialTitle = '',
  submitLabel,
  isBusy,
  onSubmit,
  onCancel,
  style,
}: FolderTitleFormProps) {
  const styles = useStyledTheme(createFolderTitleFormStyles);
  // `initialTitle` counts only when the form mounts. A later change of the prop leaves the typed
  // text as it is, so a form for another folder has to be mounted anew.
  const [text, setText] = useState(initialTitle);
  // The field keeps the raw text, so spaces can be typed between words. "  Maths " is submitted as
  // "Maths", and three spaces give '', which can't be submitted.
  const title = text.trim();
  const canSubmit = title !== '' && !isBusy;
  // The done key isn't disabled along with the button, so the check has to be made here too.
  // Without it, the key could send an empty title, or a second request while the first is running.
  const submit = () => {
    if (canSubmit) onSubmit(title);
  };

  return (
    <View style={[styles.form, style]}>
      <AppInput
        size="lg"
        value={text}
        placeholder={t('folders.folderTitlePlaceholder')}
        returnKeyType="done"
        onChangeText={setText}
        onSubmitEditing={submit}
      />
      <View style={styles.buttons}>
        <AppButton
          title={submitLabel}
          size="lg"
          disabled={title === ''}
          inProgress={isBusy}
          onPress={submit}
          style={commonStyles.flex1}
        />
        <AppButton
          title={t('common.no')}
          size="lg"
          variant="neutral"
          appearance="outline"
          disabled={isBusy}
          onPress={onCancel}
          style={commonStyles.flex1}
        />
      </View>
    </View>
  );
}

const createFolderTitleFormStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    form: { gap: spacing.sds_16 },
    buttons: { flexDirection: 'row', gap: spacing.sds_12 },
  });
