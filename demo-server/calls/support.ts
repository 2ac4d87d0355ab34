/*
 * Serves the common questions and the support tickets of an account. Tickets live in a list per
 * account, newest first; opening one puts it in front, and an answer changes the stored ticket in
 * place, so later reads see it. Lookups stay within the account's own list.
 */
import { type CallTable, existing, refused, signedIn } from '../call';
import { questions } from '../data/faq';
import { dateText } from '../dateText';
import { findById } from '../findById';
import { openTicket, readAttachments, ticketsOf } from '../tickets';

export const supportCalls: CallTable = {
  'GET v1/faq': () => ({ data: questions }),

  'GET v1/user/profile/tickets': signedIn(({ account }) => ({
    data: ticketsOf(account).map(({ id, subject, priority, status, updated_at }) => ({
      id,
      subject,
      priority,
      status,
      updated_at,
    })),
  })),

  'POST v1/user/profile/tickets': signedIn(async ({ body, account }) => {
    if (!body.message) return refused('متن درخواست را بنویسید.');
    const own = ticketsOf(account);
    // Numbers start at 501 and go on from the highest: with 501 and 507 the next is 508. They are
    // unique within one account, which suffices because tickets are looked up per account.
    const ticket = openTicket(0, {
      id: Math.max(500, ...own.map(({ id }) => id)) + 1,
      subject: String(body.subject),
      priority: String(body.priority),
      message: String(body.message),
      attachments: await readAttachments(body['attachment[]']),
    });
    own.unshift(ticket);
    return { message: 'درخواست شما ثبت شد.' };
  }),

  'GET v1/user/profile/tickets/:id': signedIn(({ params, account }) => ({
    data: existing(findById(ticketsOf(account), params.id), 'درخواست'),
  })),

  'POST v1/user/profile/tickets/:id/answer': signedIn(async ({ params, body, account }) => {
    const ticket = findById(ticketsOf(account), params.id);
    // An unknown ticket gets the same refusal as a closed one.
    if (!ticket || ticket.status === 'closed') return refused('این درخواست بسته شده است.');
    // The attachments are read before the push happens, so if reading fails, neither the answer
    // nor the new status is stored.
    ticket.answers.push({
      from: 'user',
      message: String(body.answer),
      attachments: await readAttachments(body['attachment[]']),
      created_at: dateText(0),
    });
    Object.assign(ticket, { status: 'user_answered', updated_at: dateText(0) });
    return { message: 'پاسخ شما ثبت شد.' };
  }),
};
