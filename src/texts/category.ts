/**
 * Persian labels for the course categories, all without placeholders.
 */
export const category = {
  seeAllCategory: 'مشاهده همه دسته‌بندی‌ها',
  selectedCategories: 'دسته‌بندی‌های منتخب',
} as const;
