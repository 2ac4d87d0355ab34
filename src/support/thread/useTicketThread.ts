import { useEffect, useState } from 'react';
import { required } from '#/core/forms/required';
import { useForm } from '#/core/forms/useForm';
import { isAccepted } from '#/core/http/isAccepted';
import { showInfoMessage } from '#/core/messages';
import { useAcceptedReply } from '#/core/requests/useAcceptedReply';
import { useAction } from '#/core/requests/useAction';
import { useFailureMessage } from '#/core/requests/useFailureMessage';
import { useRequestImmutable } from '#/core/requests/useRequestImmutable';
import { useUpdateReply } from '#/core/requests/useUpdateReply';
import { useUnsentText } from '#/core/unsent/useUnsentText';
import type { PickedFile } from '#/platform/pickedFile';
import { t } from '#/texts/t';
import { attachFiles, withFilesThere } from '../attachments/attachFiles';
import { ticketApi } from '../ticketApi';

const NO_ANSWER: { message: string; attachment: PickedFile[] } = { message: '', attachment: [] };

export function useTicketThread(requestId = 0) {
  const {
    data: reply,
    error,
    mutate,
  } = useRequestImmutable(ticketApi.ticket(requestId, { showHtml: true }));
  const updateReply = useUpdateReply();
  const ticket = useAcceptedReply(reply, requestId)?.data;

  const unsent = useUnsentText<typeof NO_ANSWER>(`answer to ticket ${requestId}`, {
    onArrived(sent) {
      // What was written on while it was under way belongs to the next answer.
      if (form.values.message === sent.message) form.setValue('message', '');
      form.setValue('attachment', NO_ANSWER.attachment);
    },
  });
  const [start] = useState(() => withFilesThere(unsent.start ?? NO_ANSWER));
  const form = useForm(start, { message: required });
  const { message, attachment } = form.values;
  useEffect(() => unsent.keep(form.values), [form.values]);

  useFailureMessage(ticket ? { data: reply, error } : {});

  async function submit() {
    const answer = { answer: message, attachment };
    const sent = await ticketApi.answer(requestId, answer).fetchInBackground();
    if (!isAccepted(sent)) return false;
    showInfoMessage(sent.message || t('profile.message'));
    mutate();
    // It says whose turn it is.
    updateReply(ticketApi.tickets());
    return true;
  }
  const setFiles = (files: PickedFile[]) => form.setValue('attachment', files);
  const { run: attach } = useAction(async () => setFiles(await attachFiles(attachment)));

  return {
    ticket,
    failure: ticket ? undefined : (error ?? reply),
    reload: () => void mutate(undefined, { revalidate: true }),
    form,
    attach,
    setFiles,
    send: () => {
      if (form.isValid) unsent.send(form.values, submit);
    },
    isSending: unsent.isOnItsWay,
  };
}
