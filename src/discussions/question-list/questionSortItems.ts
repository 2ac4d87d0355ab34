import { t } from '#/texts/t';
import type { PickerItem } from '#/widgets/sheets/DataPicker';

export const questionSortItems = [
  {
    id: 'date',
    title: t('access.questionSorts.newest'),
    request: { sortBy: 'date', sortType: 'desc' },
  },
  {
    id: 'likeCount',
    title: t('access.questionSorts.moreReply'),
    request: { sortBy: 'likeCount', sortType: 'desc' },
  },
  {
    id: 'old-date',
    title: t('access.questionSorts.oldest'),
    request: { sortBy: 'date', sortType: 'asc' },
  },
] as const satisfies readonly (PickerItem & { request: object })[];

export type QuestionSort = (typeof questionSortItems)[number]['id'];
