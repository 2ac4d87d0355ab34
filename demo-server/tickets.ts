/*
 * Keeps each account's support tickets with their answers, and turns uploaded files into
 * attachments that can be shown again. openTicket fills in what a new ticket leaves out and
 * derives its dates; the samples go through it too. ticketsOf makes an account's list once and
 * then returns that same array, so a ticket added to it stays until the state is reset.
 */
import type { Account } from './accounts';
import { dateText } from './dateText';
import { rememberEach } from './state';

interface Attachment {
  /**
   * An address to load the file from: a path on this server in the samples, a data URL for
   * uploads.
   */
  attachment: string;
  type?: string;
  name?: string;
}

/**
 * In the samples the admin's text is HTML in `answer`, and the user's is plain text in `message`.
 */
interface Answer {
  from: 'admin' | 'user';
  answer?: string;
  message?: string;
  attachments?: Attachment[];
  created_at: string;
}

interface Ticket {
  id: number;
  subject: string;
  priority: string;
  status: string;
  message: string;
  attachments: Attachment[];
  created_at: string;
  updated_at: string;
  answers: Answer[];
}

const HELP = [
  '<p>سلام سارا جان، ممنون که نوشتید.</p>',
  '<p>لطفاً برنامه را یک بار ببندید و دوباره باز کنید. اگر فیلم باز هم پخش نشد، این <a href="https://sorvenda.org/help/player">راهنمای پخش</a> کمک می‌کند:</p>',
  '<img src="/files/covers/1001">',
].join('');

/**
 * Four fields must be given. The others are optional, but dates given here are overwritten by
 * openTicket.
 */
type Opening = Pick<Ticket, 'id' | 'subject' | 'priority' | 'message'> & Partial<Ticket>;

/**
 * The order of the spread decides who wins: status and attachments stand before it and are mere
 * defaults, the dates stand after it and are always computed. The last answer sets updated_at, so
 * answers must come oldest first. Ticket 504, opened 50 hours ago and answered 20 hours ago,
 * counts as updated 20 hours ago; without answers both dates are the same.
 */
export const openTicket = (hoursAgo: number, { answers = [], ...ticket }: Opening): Ticket => ({
  status: 'pending',
  attachments: [],
  ...ticket,
  answers,
  created_at: dateText(-hoursAgo),
  updated_at: answers.at(-1)?.created_at ?? dateText(-hoursAgo),
});

/**
 * A function, so that a reset builds fresh tickets with dates counted from that moment. The list
 * runs from the newest ticket to the oldest.
 */
const createTickets = (): Record<number, Ticket[]> => ({
  1: [
    openTicket(2, {
      id: 505,
      subject: 'order_payment',
      priority: 'high',
      message: 'پرداخت من دو بار از حسابم کم شده است. لطفاً بررسی کنید.',
    }),
    openTicket(50, {
      id: 504,
      subject: 'download_view',
      priority: 'medium',
      status: 'admin_answered',
      message: 'فیلم درس سوم پایتون روی گوشی من پخش نمی‌شود.',
      attachments: [
        { attachment: '/files/covers/1001', name: 'screen.png', type: 'image/png' },
        { attachment: '/files/lesson-notes.pdf' },
      ],
      answers: [{ from: 'admin', answer: HELP, created_at: dateText(-20) }],
    }),
    openTicket(200, {
      id: 503,
      subject: 'course_problem',
      priority: 'low',
      status: 'in_progress',
      message: 'در زیرنویس درس دوم یک غلط املایی هست.',
    }),
    openTicket(700, {
      id: 502,
      subject: 'suggestion',
      priority: 'low',
      status: 'user_answered',
      message: 'کاش دوره‌ای برای زبان آلمانی هم داشتید.',
      answers: [
        { from: 'admin', answer: '<p>چه پیشنهاد خوبی! چه سطحی؟</p>', created_at: dateText(-650) },
        { from: 'user', message: 'سطح مقدماتی.', created_at: dateText(-640) },
      ],
    }),
    openTicket(2000, {
      id: 501,
      subject: 'account_register',
      priority: 'medium',
      status: 'closed',
      message: 'شماره موبایلم عوض شده است.',
      answers: [
        {
          from: 'admin',
          answer:
            '<p>از «حساب کاربری» می‌توانید آن را تغییر دهید: <a href="https://sorvenda.org/account"></a></p>',
          created_at: dateText(-1990),
        },
      ],
    }),
  ],
});

/**
 * An account without samples gets an empty list of its own, which is remembered like the others.
 */
export const ticketsOf = rememberEach(({ id }: Account) => createTickets()[id] ?? []);

/** The uploaded files of a form, as a later reply shows them. */
export async function readAttachments(value: unknown): Promise<Attachment[]> {
  // A form field may hold one value, several or none; wrapping and flattening makes a list of
  // each. Text and undefined are dropped, so a form without files gives an empty list. The results
  // keep the order of the files, and one that cannot be read fails the whole call.
  const files = [value].flat().filter((one) => one instanceof File);
  return Promise.all(
    files.map(async (file) => ({
      attachment: `data:${file.type};base64,${Buffer.from(await file.arrayBuffer()).toString('base64')}`,
      type: file.type,
      name: file.name,
    })),
  );
}
