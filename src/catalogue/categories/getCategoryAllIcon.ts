import type { LineDrawingName } from '#/assets/lineDrawings';

/** The signs of the platform's top categories. */
const drawings: Partial<Record<number, LineDrawingName>> = {
  1049: 'code',
  235656: 'alphabets',
  233937: 'briefcase',
  54236: 'appWindow',
  333181: 'bezier',
  333220: 'backpack',
  333230: 'graduation',
  333209: 'calculator',
  333221: 'brain',
  319809: 'headphones',
  333213: 'palette',
};

/** Nothing for a category that has no sign yet. */
export const getCategoryAllIcon = (id: number) => drawings[id];
