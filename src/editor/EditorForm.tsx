import { AppButton, commonStyles, type Theme, useStyledTheme } from 'design-system';
import { CloseButton, TitleText } from 'design-system/foundation';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useEditorHeight } from './useEditorHeight';

interface EditorFormProps {
  title?: string;
  buttonTitle?: string;
  canSubmit: boolean;
  isSubmitting: boolean;
  onSubmit: () => void;
  onClose: () => void;
  children: ReactNode;
}

/** What stands in an editor's sheet: the title between the cross and the button that saves, over the fields. */
export function EditorForm({
  title,
  buttonTitle,
  canSubmit,
  isSubmitting,
  onSubmit,
  onClose,
  children,
}: EditorFormProps) {
  const styles = useStyledTheme(createEditorFormStyles);
  return (
    // The header stands above the text, and follows it: a key leads from there to the button that saves.
    <View style={[styles.form, { height: useEditorHeight() }]}>
      <View style={commonStyles.flex1}>{children}</View>
      <View style={styles.header}>
        <AppButton
          title={buttonTitle}
          inProgress={isSubmitting}
          disabled={!canSubmit}
          onPress={onSubmit}
          style={styles.button}
        />
        <TitleText variant="Title_lg" numberOfLines={1} style={commonStyles.flex1}>
          {title}
        </TitleText>
        <CloseButton size={20} color="secondary" hitSlop={12} onPress={onClose} />
      </View>
    </View>
  );
}

const createEditorFormStyles = ({ border, color, size, spacing }: Theme) =>
  StyleSheet.create({
    form: { flexDirection: 'column-reverse' },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.sds_12,
      height: size.sds_56,
      paddingHorizontal: spacing.sds_16,
      borderBottomWidth: border.border_size_1,
      borderColor: color.border.divider,
    },
    button: { alignSelf: 'center' },
  });
