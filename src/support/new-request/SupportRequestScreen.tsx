/*
 * Shows the form for a new ticket: subject, priority, message and files, with the buttons to send
 * or leave. The values live in the form from useSupportRequest, and every field here reads from it
 * and writes to it. Subject and priority are picked in two sheets that useSheets opens by name,
 * and the files go through useAttachments, which gets the form's own list and setter. The send
 * button waits for a valid form and for files still being attached.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { PickedFile } from '#/platform/pickedFile';
import { t } from '#/texts/t';
import { Input } from '#/widgets/older-kit/Input';
import { Select } from '#/widgets/older-kit/Select';
import { ConfirmationButtons } from '#/widgets/older-kit/sheets/ConfirmationButtons';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme } from '#/widgets/older-kit/theme/useTheme';
import { DataPickerSheet } from '#/widgets/sheets/DataPickerSheet';
import { useSheets } from '#/widgets/sheets/useSheets';
import { useFootBar } from '#/widgets/useFootBar';
import { useAttachments } from '../attachments/useAttachments';
import { OTHER_SUBJECT, priorities, subjects } from '../ticketWords';
import { FilePicker } from './FilePicker';
import { useSupportRequest } from './useSupportRequest';

/** The form that opens a ticket. */
export function SupportRequestScreen() {
  const styles = useStyledTheme(createSupportRequestScreenStyles);
  // The same two names open a sheet, give it its props and, in choose, name the form field it
  // fills, so they must match the fields of the ticket.
  const { open, close, propsOf } = useSheets<'subject' | 'priority'>();
  const { form, subjectError, cancel } = useSupportRequest();
  const { subject, priority, attachment } = form.values;
  // Shared by useAttachments and FilePicker, so files added and files taken out change the one
  // list in the form.
  const setFiles = (files: PickedFile[]) => form.setValue('attachment', files);
  const { attach, isAttaching } = useAttachments(attachment, setFiles);
  // The field's own error comes first. The fallback subjectError is there only when this is the
  // last thing missing: with subject, priority and message filled in and this left empty, the
  // person learns why the send button is off.
  const subjectField = form.field('subject_value');

  // Takes the field first and gives back the handler for its sheet, which stores the picked id and
  // then closes the sheet. As close needs no name, one handler shape serves both sheets.
  const choose = (field: 'subject' | 'priority') => (id: string) => {
    form.setValue(field, id);
    close();
  };

  // The hook useFootBar is called inside this JSX, so no early return may be put above it. The
  // buttons stand outside the ScrollView, and so the style that stops touches on the fields during
  // sending does not reach them. Each Select keeps its own drop-down shut and opens a sheet
  // instead.
  return (
    <View style={styles.screen}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.fields, form.isSending && styles.sentFields]}
      >
        <Select
          label={t('profile.requestSubject')}
          placeholder={t('common.select')}
          data={subjects}
          value={subject}
          dropDownVisible={false}
          onPress={() => open('subject')}
        />
        {subject === OTHER_SUBJECT && (
          <Input
            {...subjectField}
            errorMessage={subjectField.errorMessage || subjectError}
            mode="outlined"
            label={t('profile.requestSubjectValue')}
            placeholder={t('profile.writeSubjectValueText')}
          />
        )}
        <Select
          label={t('profile.priority')}
          placeholder={t('common.select')}
          data={priorities}
          value={priority}
          dropDownVisible={false}
          onPress={() => open('priority')}
        />
        <Input
          {...form.field('message')}
          mode="text-area"
          label={t('profile.requestText')}
          placeholder={t('profile.writeRequestText')}
        />
        <FilePicker
          files={attachment}
          onChange={setFiles}
          isAttaching={isAttaching}
          onPress={attach}
        />
      </ScrollView>
      <View {...useFootBar()}>
        <ConfirmationButtons
          acceptTitle={t('profile.sendRequest')}
          acceptColor="primary"
          disabled={!form.isValid || isAttaching}
          loading={form.isSending}
          onAcceptPress={form.send}
          rejectTitle={t('common.optOut')}
          rejectColor="primary"
          rejectVariant="outline"
          onRejectPress={cancel}
        />
      </View>
      <DataPickerSheet
        {...propsOf('subject')}
        title={t('profile.requestSubject')}
        data={subjects}
        value={subject}
        onChange={choose('subject')}
      />
      <DataPickerSheet
        {...propsOf('priority')}
        title={t('profile.priority')}
        data={priorities}
        value={priority}
        onChange={choose('priority')}
      />
    </View>
  );
}

const createSupportRequestScreenStyles = ({ color, spacing }: AppTheme) =>
  StyleSheet.create({
    screen: {
      flex: 1,
      paddingHorizontal: spacing.sizeSpacing4,
      backgroundColor: color.background,
    },
    fields: { gap: spacing.sizeSpacing3, paddingVertical: spacing.sizeSpacing6 },
    // What is on its way can't be changed any more.
    sentFields: { pointerEvents: 'none' },
  });
