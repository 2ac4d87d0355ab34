import { useRef } from 'react';
import { Keyboard } from 'react-native';
import { useForm } from '#/core/forms/useForm';
import { HttpError } from '#/core/http/HttpError';
import type { RequestHandle } from '#/core/http/HttpService';
import { isAccepted } from '#/core/http/isAccepted';
import { showInfoMessage } from '#/core/messages';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useAction } from '#/core/requests/useAction';
import { useUpdateReply } from '#/core/requests/useUpdateReply';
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
  const form = useForm(EMPTY, SupportRequestValidationSchema);
  const { values, errors } = form;
  const updateReply = useUpdateReply();
  const call = useRef<RequestHandle>(undefined);

  const { run, isRunning } = useAction(
    async () => {
      const subject_value = values.subject_value || undefined;
      const submission = ticketApi.submit({ ...values, subject_value });
      call.current = submission;
      const reply = await submission.fetch().catch((failure) => {
        // Whoever called it off knows.
        throw submission.controller.signal.aborted ? new HttpError('canceled') : failure;
      });
      if (!isAccepted(reply)) return;
      updateReply(ticketApi.tickets());
      showInfoMessage(reply.message || t('profile.message'));
      navigation.goBack();
    },
    {
      report: {
        screen: 'Support Request Screen',
        Msg: 'SendTicket Failed',
        // What is in the files stays between the person and the support team.
        data: {
          ...values,
          attachment: values.attachment.map(({ name, size }) => ({ name, size })),
        },
      },
    },
  );

  const isOnlySubjectMissing = Object.keys(errors).join() === 'subject_value';
  return {
    form,
    /** Says at once why a form that is complete but for it can't be sent. */
    subjectError: isOnlySubjectMissing ? t(errors.subject_value) : undefined,
    send: () => {
      if (!form.isValid) return;
      Keyboard.dismiss();
      run();
    },
    isSending: isRunning,
    cancel() {
      // Pictures may still be on their way.
      call.current?.cancel();
      navigation.goBack();
    },
  };
}
