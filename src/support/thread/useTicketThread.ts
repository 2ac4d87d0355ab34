import { useEffect, useState } from 'react';
import { required } from '#/core/forms/required';
import { useForm } from '#/core/forms/useForm';
import { isAccepted } from '#/core/http/isAccepted';
import { showInfoMessage } from '#/core/messages';
import { hardlyChanges } from '#/core/requests/hardlyChanges';
import { useAction } from '#/core/requests/useAction';
import { useAwaited } from '#/core/requests/useAwaited';
import { useFailureMessage } from '#/core/requests/useFailureMessage';
import { useUpdateReply } from '#/core/requests/useUpdateReply';
import { useUnsentText } from '#/core/unsent/useUnsentText';
import type { PickedFile } from '#/platform/pickedFile';
import { t } from '#/texts/t';
import { attachFiles, withFilesThere } from '../attachments/attachFiles';
import { ticketApi } from '../ticketApi';

const NO_ANSWER: { message: string; attachment: PickedFile[] } = { message: '', attachment: [] };

export function useTicketThread(requestId = 0) {
  const [ticket, request] = useAwaited(
    ticketApi.ticket(requestId, { showHtml: true }),
    ({ data }) => data,
    hardlyChanges,
  );
  const updateReply = useUpdateReply();

  const unsent = useUnsentText<typeof NO_ANSWER>(`answer to ticket ${requestId}`, {
    onArrived: (next = NO_ANSWER) => form.reset(next),
  });
  const [start] = useState(() => withFilesThere(unsent.start ?? NO_ANSWER));
  const form = useForm(start, { message: required });
  const { message, attachment } = form.values;
  useEffect(() => unsent.keep(form.values), [form.values]);

  useFailureMessage(request.renewalFailure);

  async function submit() {
    const answer = { answer: message, attachment };
    const sent = await ticketApi.answer(requestId, answer).fetchInBackground();
    if (!isAccepted(sent)) return false;
    showInfoMessage(sent.message || t('profile.message'));
    request.mutate();
    // It says whose turn it is.
    updateReply(ticketApi.tickets());
    return true;
  }
  const setFiles = (files: PickedFile[]) => form.setValue('attachment', files);
  const { run: attach } = useAction(async () => setFiles(await attachFiles(attachment)));

  return {
    ticket,
    request,
    form,
    attach,
    setFiles,
    send: () => {
      if (form.isValid) unsent.send(form.values, submit);
    },
    isSending: unsent.isOnItsWay,
  };
}
