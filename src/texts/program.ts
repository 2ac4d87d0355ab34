/**
 * Persian texts for choosing a category and for content that is empty or failed to load.
 */
export const program = {
  selectCategory: 'دسته‌بندی یا گرایش خود را انتخاب کنید',
  empty: 'محتوایی برای نمایش وجود ندارد.',
  loadError: 'محتوا بارگذاری نشد. لطفاً دوباره تلاش کنید.',
} as const;
