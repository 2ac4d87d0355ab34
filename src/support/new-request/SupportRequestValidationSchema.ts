/*
 * Sets which fields of a new ticket must be filled; files have no rule, as a ticket may go without
 * them.
 */
import { required } from '#/core/forms/required';
import type { FormRules } from '#/core/forms/useForm';
import type { NewTicket } from '../ticketApi';
import { OTHER_SUBJECT } from '../ticketWords';

export const SupportRequestValidationSchema: FormRules<Required<NewTicket>> = {
  subject: required,
  // Asked for only with OTHER_SUBJECT, since otherwise its field is not shown and could not be
  // filled.
  subject_value: (value, { subject }) => (subject === OTHER_SUBJECT ? required(value) : undefined),
  priority: required,
  message: required,
};
