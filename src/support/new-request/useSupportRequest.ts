import { showInfoMessage } from '#/core/messages';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useUpdateReply } from '#/core/requests/useUpdateReply';
import { deliver } from '#/core/unsent/deliver';
import { useUnsentForm } from '#/core/unsent/useUnsentForm';
import { t } from '#/texts/t';
import { type NewTicket, ticketApi } from '../ticketApi';
import { SupportRequestValidationSchema } from './SupportRequestValidationSchema';

const EMPTY: Required<NewTicket> = {
  subject: '',
  subject_value: '',
  priority: '',
  message: '',
  attachment: [],
};

export function useSupportRequest() {
  const navigation = useAppNavigation();
  const updateReply = useUpdateReply();

  const form = useUnsentForm('ticket', {
    empty: EMPTY,
    rules: SupportRequestValidationSchema,
    submit({ subject_value, ...ticket }, calledOff) {
      const call = ticketApi.submit({ ...ticket, subject_value: subject_value || undefined });
      // Pictures may still be on their way.
      calledOff.addEventListener('abort', call.cancel);
      return deliver(call, ({ message }) => {
        updateReply(ticketApi.tickets());
        showInfoMessage(message || t('profile.message'));
      });
    },
    onArrived: navigation.goBack,
    report: ({ attachment, ...ticket }) => ({
      screen: 'Support Request Screen',
      Msg: 'SendTicket Failed',
      // What is in the files stays between the person and the support team.
      data: { ...ticket, attachment: attachment.map(({ name, size }) => ({ name, size })) },
    }),
  });

  const isOnlySubjectMissing = Object.keys(form.errors).join() === 'subject_value';
  return {
    form,
    /** Says at once why a form that is complete but for it can't be sent. */
    subjectError: isOnlySubjectMissing ? t(form.errors.subject_value) : undefined,
    cancel() {
      form.giveUp();
      navigation.goBack();
    },
  };
}
