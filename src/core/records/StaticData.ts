/**
 * Two optional counts, of products and of categories, under one field.
 */
export interface StaticData {
  statistics?: { countOfProducts?: number; categoriesCount?: number };
}
