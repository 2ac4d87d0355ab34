import { type PlainTextKey, t } from '#/texts/t';

/** A category as the search and the tabs of sections name it. */
export interface NamedCategory {
  id: number;
  name?: string;
}

const named = (...rows: [id: number, labelKey: PlainTextKey][]): readonly NamedCategory[] =>
  rows.map(([id, labelKey]) => ({ id, name: t(labelKey) }));

export const NEWEST_CATEGORIES = named(
  [1049, 'home.newestCategories.programming'],
  [333222, 'home.newestCategories.artificialIntelligence'],
  [2038, 'home.newestCategories.machineLearning'],
  [196579, 'home.newestCategories.stockMarket'],
  [3038, 'home.newestCategories.graphicDesign'],
  [235656, 'home.newestCategories.language'],
  [23967, 'home.newestCategories.mathematics'],
);

export const PROGRAMMING_CATEGORY_ID = 1049;
export const PROGRAMMING_SUBCATEGORIES = named(
  [70382, 'home.programmingCategories.python'],
  [333151, 'home.programmingCategories.javascript'],
  [75096, 'home.programmingCategories.java'],
  [75097, 'home.programmingCategories.php'],
  [333148, 'home.programmingCategories.cpp'],
  [75091, 'home.programmingCategories.csharp'],
);

export const ENGINEERING_CATEGORY_ID = 333231;
export const ENGINEERING_SUBCATEGORIES = named(
  [54234, 'home.engineeringCategories.computer'],
  [1057, 'home.engineeringCategories.electrical'],
  [1738, 'home.engineeringCategories.mechanical'],
  [1061, 'home.engineeringCategories.industrial'],
  [1748, 'home.engineeringCategories.civil'],
  [19377, 'home.engineeringCategories.chemical'],
);

/** Their tabs are the first children of the category in the platform's tree. */
export const LANGUAGE_CATEGORY_ID = 235656;
export const LANGUAGE_SUBCATEGORY_COUNT = 10;
/** The tile and the tab of the same name elsewhere are category 333222. */
export const AI_CATEGORY_ID = 333221;
export const AI_SUBCATEGORY_COUNT = 10;
