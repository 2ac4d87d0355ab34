import { getFullName } from '#/core/getFullName';
import type { Question } from '#/core/records/Question';
import { t } from '#/texts/t';

/** Someone without a first name is just one of the learners. */
export const authorOf = ({ user }: Question): string =>
  user?.first_name ? getFullName(user) : t('common.sorvendaStudent');
