import { AppBottomSheet, AppInput, AppText, type Theme, useStyledTheme } from 'design-system';
import type { ComponentProps, ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import type { FormRules } from '#/core/forms/useForm';
import { useLiveForm } from '#/core/forms/useLiveForm';
import { t } from '#/texts/t';
import type { MobileField } from '#/widgets/MobileField';

export interface InvoiceSheetProps {
  visible: boolean;
  title: string;
  description?: string;
  confirmTitle?: string;
  /** What was sent last, to be corrected. */
  defaultValue?: string;
  /** The last answer is on its way to the server. */
  isSending?: boolean;
  onClose: () => void;
  /** Gets the text as it was typed. The sheet stays, with its text, until `visible` says otherwise. */
  onAcceptPress: (text: string) => void;
}

interface InvoiceFieldSheetProps<Name extends string> extends InvoiceSheetProps {
  /** The field's name in the schema. */
  name: Name;
  schema: FormRules<Record<Name, string>>;
  input: Pick<ComponentProps<typeof AppInput>, 'placeholder' | 'keyboardType' | 'maxLength'>;
  Field?: ComponentType<ComponentProps<typeof MobileField>>;
}

/** Asks for one thing that the official invoice lacks. */
export function InvoiceFieldSheet<Name extends string>({
  visible,
  title,
  description,
  confirmTitle = t('profile.confirmAndReceive'),
  defaultValue = '',
  isSending,
  onClose,
  onAcceptPress,
  name,
  schema,
  input,
  Field = AppInput,
}: InvoiceFieldSheetProps<Name>) {
  const form = useLiveForm({ [name]: defaultValue } as Record<Name, string>, schema);
  const field = form.field(name);
  const styles = useStyledTheme(createInvoiceFieldSheetStyles);

  const close = () => {
    form.reset();
    onClose();
  };

  return (
    <AppBottomSheet
      visible={visible}
      title={title}
      showCloseButton
      onDropBackPress={close}
      actionButtons={{
        primary: {
          title: confirmTitle,
          size: 'lg',
          disabled: !form.isValid,
          inProgress: isSending,
          onPress: () => onAcceptPress(field.value),
        },
        secondary: {
          title: t('common.optOut'),
          size: 'lg',
          variant: 'neutral',
          onPress: close,
        },
      }}
    >
      {!!description && <AppText style={styles.description}>{description}</AppText>}
      <Field size="lg" {...input} {...field} />
    </AppBottomSheet>
  );
}

const createInvoiceFieldSheetStyles = ({ spacing }: Theme) =>
  StyleSheet.create({ description: { marginBottom: spacing.sds_12 } });
