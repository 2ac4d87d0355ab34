/**
 * Lists the categories to choose from, where id 0 stands for no filter: `useBestProducts` then
 * searches without a category.
 */
export const ALL_CATEGORY_ID = 0;

/** The fields that most people look for. */
export const BEST_PRODUCT_CATEGORIES = [
  { id: ALL_CATEGORY_ID, title: 'همه' },
  { id: 1049, title: 'برنامه‌نویسی' },
  { id: 3038, title: 'طراحی گرافیک' },
  { id: 235656, title: 'زبان' },
  { id: 23967, title: 'علوم ریاضی' },
  { id: 333222, title: 'هوش مصنوعی' },
  { id: 2038, title: 'یادگیری ماشین' },
  { id: 196579, title: 'بورس و بازار مالی' },
] as const;
