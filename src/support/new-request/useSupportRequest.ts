import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { useForm } from '#/core/forms/useForm';
import { HttpError } from '#/core/http/HttpError';
import type { RequestHandle } from '#/core/http/HttpService';
import { isAccepted } from '#/core/http/isAccepted';
import { showInfoMessage } from '#/core/messages';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useUpdateReply } from '#/core/requests/useUpdateReply';
import { useUnsentText } from '#/core/unsent/useUnsentText';
import { t } from '#/texts/t';
import { withFilesThere } from '../attachments/attachFiles';
import { type NewTicket, ticketApi } from '../ticketApi';
import { SupportRequestValidationSchema } from './SupportRequestValidationSchema';

const EMPTY: Required<NewTicket> = {
  subject: '',
  subject_value: '',
  priority: '',
  message: '',
  attachment: [],
};

/** The last one to go out: whoever comes back while it is on its way can still call it off. */
let submission: RequestHandle | undefined;

export function useSupportRequest() {
  const navigation = useAppNavigation();
  const updateReply = useUpdateReply();

  const unsent = useUnsentText<typeof EMPTY>('ticket', {
    onArrived: () => (navigation.isFocused() ? navigation.goBack() : form.reset(EMPTY)),
    report: (values) => ({
      screen: 'Support Request Screen',
      Msg: 'SendTicket Failed',
      // What is in the files stays between the person and the support team.
      data: {
        ...values,
        attachment: values.attachment.map(({ name, size }) => ({ name, size })),
      },
    }),
  });
  const [start] = useState(() => withFilesThere(unsent.start ?? EMPTY));
  const form = useForm(start, SupportRequestValidationSchema);
  const { values, errors } = form;
  useEffect(() => unsent.keep(values), [values]);

  async function submit() {
    const call = ticketApi.submit({
      ...values,
      subject_value: values.subject_value || undefined,
    });
    submission = call;
    const reply = await call.fetchInBackground().catch((failure) => {
      // Whoever called it off knows.
      throw call.controller.signal.aborted ? new HttpError('canceled') : failure;
    });
    if (!isAccepted(reply)) return false;
    updateReply(ticketApi.tickets());
    showInfoMessage(reply.message || t('profile.message'));
    return true;
  }

  const isOnlySubjectMissing = Object.keys(errors).join() === 'subject_value';
  return {
    form,
    /** Says at once why a form that is complete but for it can't be sent. */
    subjectError: isOnlySubjectMissing ? t(errors.subject_value) : undefined,
    send: () => {
      if (!form.isValid) return;
      Keyboard.dismiss();
      unsent.send(values, submit);
    },
    isSending: unsent.isOnItsWay,
    cancel() {
      // Pictures may still be on their way.
      if (unsent.isOnItsWay) submission?.cancel();
      unsent.forget();
      navigation.goBack();
    },
  };
}
