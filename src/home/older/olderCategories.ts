/*
 * Holds a fixed list of categories with their ids, Persian titles, slugs and picture addresses.
 * Each row is a short tuple that named turns into an OlderCategory when the module loads, so the
 * list is built once and shared.
 */
import { WEBSITE_HOST } from '#/core/websiteHost';

/**
 * named gives each entry an image, and no row below has the id -1; both cases are left to entries
 * made without it.
 */
export interface OlderCategory {
  /** -1 leads to all categories. */
  id: number;
  title: string;
  slug: string;
  /** A picture's address; without one the tile draws its own. */
  image?: string;
}

/**
 * The start that the picture addresses share: '07/ai' ends up as 2022/12/07/ai.svg below the
 * uploads folder.
 */
const UPLOADS = `https://cdn.${WEBSITE_HOST}/wp-content/uploads/2022/12`;

/**
 * The labelled tuple makes the compiler check each row for four values in this order. The picture
 * is written without a leading slash or extension, as both are added here, and otherwise goes into
 * the address exactly as spelled.
 */
const named = (
  ...rows: [id: number, title: string, slug: string, picture: string][]
): readonly OlderCategory[] =>
  rows.map(([id, title, slug, picture]) => ({
    id,
    title,
    slug,
    image: `${UPLOADS}/${picture}.svg`,
  }));

// Two of the pictures spell their آ as two characters.
export const olderCategories = named(
  [1049, 'برنامه‌نویسی', 'programming', '07/programming'],
  [196579, 'بورس و بازار سهام', 'stock-and-technical-analysis', '07/exchange'],
  [333102, 'استارتاپ و کسب و کار', 'startup-and-business', '12/startup(استارتاپ-و-کسب-و-کار)'],
  [11453, 'مهندسی نرم‌افزار', 'computer-science-and-engineering', '07/software'],
  [333222, 'هوش مصنوعی', 'artificial-intelligence', '07/ai'],
  [4057, 'ریاضیات', 'mathematics', '07/mathematics'],
  [43419, 'علوم انسانی', 'humanities', '07/humanis'],
  [236973, 'هنر', 'art', '07/art'],
  [333228, 'رباتیک', 'robotics', '07/robotic'],
  [1060, 'آمار و داده‌کاوی', 'statistics', '12/statistics(آمار-و-داده-کاوی)'],
  [70382, 'پایتون', 'python-programming', '07/paython'],
  [2958, 'مدیریت', 'management', '07/management'],
  [333106, 'زبان انگلیسی', 'english-language', '07/english'],
  [1057, 'مهندسی برق', 'electrical-engineering', '12/electricity(مهندسی-برق)'],
  [1738, 'مهندسی مکانیک', 'mechanical-engineering', '07/mechanic'],
  [1748, 'مهندسی عمران', 'civil-engineering', '12/construction(مهندسی-عمران)'],
  [54184, 'مهندسی معماری', 'architect-engineering', '12/architecture(مهندسی-معماری)'],
  [1056, 'مهندسی کنترل', 'control-engineering', '07/control'],
  [1061, 'مهندسی صنایع', 'industrial-engineering', '12/industry(مهندسی-صنایع)'],
  [92090, 'نگارش آکادمیک', 'academic-writing', '12/writing(نگارش-آکادمیک)'],
  [333117, 'اکسل', 'microsoft-excel', '07/exel'],
  [3038, 'طراحی و گرافیک', 'photoshop-computer-design-and-graphics', '07/graphic'],
  [333142, 'برنامه‌نویسی وب', 'webmastering', '12/web(برنامه-نویسی-وب)'],
  [333162, 'وردپرس', 'wordpress', '12/wordpress(وردپرس)'],
);
