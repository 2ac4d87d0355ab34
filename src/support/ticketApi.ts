import { http } from '#/core/http/http';
import { path } from '#/core/http/path';
import type { PickedFile } from '#/platform/pickedFile';
import type { FaqItem } from '#/widgets/older-kit/DropDownRow';

export interface TicketAttachment {
  attachment?: string;
  /** "application/pdf" marks a PDF. */
  type?: string;
  name?: string;
}

interface Message {
  /** Of the person; plain text. */
  message?: string;
  /** Of the support team, as HTML; the person's own words where `message` is missing. */
  answer?: string;
  attachments?: TicketAttachment[];
  created_at?: string;
}

export interface TicketAnswer extends Message {
  /** "admin" marks an answer of the support team. */
  from?: string;
}

/** A request for support. The list has its head alone, the thread its opening message and all answers. */
export interface Ticket extends Message {
  id: number;
  /** Keys of the tables in `ticketWords`, as `priority` and `status`. */
  subject?: string;
  priority?: string;
  status?: string;
  updated_at?: string;
  answers?: TicketAnswer[];
}

interface Faq {
  purchase_subscription?: FaqItem[];
  viewing_certificate?: FaqItem[];
  support_payment?: FaqItem[];
}

export interface NewTicket {
  subject: string;
  /** The person's own words for a subject that no key names. */
  subject_value?: string;
  priority: string;
  message: string;
  attachment: PickedFile[];
}

/** Talking with the platform's support. */
export const ticketApi = {
  faq: () => http.get<{ data: Faq }>({ url: 'v1/faq' }),
  tickets: (params?: object) =>
    http.get<{ data: Ticket[] }>({ url: 'v1/user/profile/tickets', params }),
  submit: (data: NewTicket) => http.file({ url: 'v1/user/profile/tickets', data }),
  ticket: (id: number, params: { showHtml: true }) =>
    http.get<{ data: Ticket }>({ url: path`v1/user/profile/tickets/${id}`, params }),
  answer: (id: number, data: { answer: string; attachment: PickedFile[] }) =>
    http.file({ url: path`v1/user/profile/tickets/${id}/answer`, data }),
};
