import { isPhone } from '#/core/validation/validators';

/** What can be confirmed of a person: by a code that is sent there, or by a letter. */
export type ContactType = 'mobile' | 'email';

/** Whether a text can be sent off to be confirmed. Of an e-mail address only the end counts. */
export const canBeConfirmed: Record<ContactType, (text: string) => boolean> = {
  mobile: isPhone,
  email: (text) => /[a-z0-9._%+-]+@[a-z0-9.-]+\.[a-z]{2,63}$/i.test(text.trim()),
};
