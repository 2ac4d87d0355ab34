/*
 * Holds the fixed list of subject tiles, each tying a category's id to a label, a learning path, a
 * drawing and two colours. The array's order is the order of the list. Labels are looked up once,
 * when the module loads, and not again at each drawing.
 */
import type { LineDrawingName } from '#/assets/lineDrawings';
import { t } from '#/texts/t';
import type { NamedCategory } from './sectionCategories';

/**
 * The id and the slug name the subject in two separate ways and nothing checks that they agree, so
 * change them together. The colours are told apart by place alone: for programming '#7C4DFF' is
 * the bright end and '#3A0F8A' the deep one.
 */
export interface CategoryTile extends NamedCategory {
  /** The learning path that the tile opens. */
  slug: string;
  /**
   * Independent of the table in getCategoryAllIcon: both give 'code' for 1049, but that table has
   * no entry for 1060.
   */
  drawing: LineDrawingName;
  /** The bright and the deep end of its ground, as on the covers of its courses. */
  colors: readonly [bright: string, deep: string];
}

/** The subjects that Home shows as tiles. */
export const categories: readonly CategoryTile[] = [
  {
    id: 1049,
    name: t('home.categories.programming'),
    slug: 'programming',
    drawing: 'code',
    colors: ['#7C4DFF', '#3A0F8A'],
  },
  {
    id: 1060,
    name: t('home.categories.dataMining'),
    slug: 'data-mining',
    drawing: 'histogram',
    colors: ['#17B07F', '#0A4F52'],
  },
  {
    id: 1738,
    name: t('home.categories.mechanic'),
    slug: 'mechanical-engineering',
    drawing: 'engine',
    colors: ['#3D86F0', '#15297F'],
  },
  {
    id: 70382,
    name: t('home.categories.python'),
    slug: 'python-programming',
    drawing: 'snakes',
    colors: ['#1593D1', '#123072'],
  },
  {
    id: 196579,
    name: t('home.categories.bourse'),
    slug: 'stock-and-technical-analysis',
    drawing: 'trend',
    colors: ['#F2544B', '#8A1846'],
  },
  {
    id: 236973,
    name: t('home.categories.art'),
    slug: 'art',
    drawing: 'palette',
    colors: ['#F0509F', '#861055'],
  },
  {
    id: 23967,
    name: t('home.categories.math'),
    slug: 'mathematics',
    drawing: 'formula',
    colors: ['#12B3A0', '#0B4F66'],
  },
  {
    id: 333222,
    name: t('home.categories.ai'),
    slug: 'artificial-intelligence',
    drawing: 'brain',
    colors: ['#12A5BD', '#0B3D6E'],
  },
  {
    id: 333117,
    name: t('home.categories.excel'),
    slug: 'microsoft-excel',
    drawing: 'table',
    colors: ['#2FA95C', '#0B4A3C'],
  },
  {
    id: 1057,
    name: t('home.categories.electricity'),
    slug: 'electrical-engineering',
    drawing: 'bolt',
    colors: ['#F7A01C', '#A83C12'],
  },
];
