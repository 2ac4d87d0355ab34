/*
 * Holds what the screen of one ticket needs: the ticket itself, the form for an answer and the
 * files picked for it. The files live in the form's values, and the attachment hook reads and
 * writes them there. After an answer is delivered, a message is shown and both the thread and the
 * ticket list are told of the change.
 */
import { required } from '#/core/forms/required';
import { showInfoMessage } from '#/core/messages';
import { hardlyChanges } from '#/core/requests/hardlyChanges';
import { useAwaited } from '#/core/requests/useAwaited';
import { useFailureMessage } from '#/core/requests/useFailureMessage';
import { useUpdateReply } from '#/core/requests/useUpdateReply';
import { deliver } from '#/core/unsent/deliver';
import { useUnsentForm } from '#/core/unsent/useUnsentForm';
import type { PickedFile } from '#/platform/pickedFile';
import { t } from '#/texts/t';
import { useAttachments } from '../attachments/useAttachments';
import { ticketApi } from '../ticketApi';

/**
 * It stands outside the hook, so each render passes the same object.
 */
const NO_ANSWER: { message: string; attachment: PickedFile[] } = { message: '', attachment: [] };

export function useTicketThread(requestId = 0) {
  const [ticket, request] = useAwaited(
    ticketApi.ticket(requestId, { showHtml: true }),
    ({ data }) => data,
    hardlyChanges,
  );
  const updateReply = useUpdateReply();
  useFailureMessage(request.renewalFailure);

  // The id is part of the name, so the answers to tickets 7 and 8 go by different names and don't
  // share one.
  const form = useUnsentForm(`answer to ticket ${requestId}`, {
    empty: NO_ANSWER,
    rules: { message: required },
    // The form calls the text `message`, but the request sends it as `answer`.
    submit: ({ message, attachment }) =>
      deliver(ticketApi.answer(requestId, { answer: message, attachment }), (reply) => {
        // With || an empty message from the server also gives way to the app's own text.
        showInfoMessage(reply.message || t('profile.message'));
        request.mutate();
        // It says whose turn it is.
        updateReply(ticketApi.tickets());
      }),
  });
  // The form is the one holder of the files; a second copy in a state could differ from what is
  // sent.
  const setFiles = (files: PickedFile[]) => form.setValue('attachment', files);
  const attachments = useAttachments(form.values.attachment, setFiles);

  // `setFiles` follows the spread, so it would win over a member of the same name from the
  // attachment hook.
  return { ticket, request, form, ...attachments, setFiles };
}
