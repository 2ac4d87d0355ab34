/*
 * Holds the sample banners as plain data: the words, icon and colours of each, and the app screen
 * it opens.
 */
import type { Palette } from '../drawings/palettes';

export interface BannerSketch {
  id: number;
  title: string;
  text: string;
  icon: string;
  palette: Palette;
  /** The screen that it opens, and its parameters. */
  link: { screenKey: string; params?: Record<string, unknown> };
}

/**
 * The texts are written by hand and follow nothing. The second banner promises 30 percent and
 * names learning-festival, so a change of that percentage or key in campaigns.ts has to be
 * repeated here.
 */
export const banners: BannerSketch[] = [
  {
    id: 1,
    title: 'اشتراک یک‌ساله',
    text: 'همه آموزش‌ها با یک پرداخت',
    icon: 'crown',
    palette: ['#3d86f0', '#15297f'],
    link: { screenKey: 'Subscription' },
  },
  {
    id: 2,
    title: 'جشنواره یادگیری',
    text: 'تا ۳۰ درصد تخفیف',
    icon: 'discount',
    palette: ['#f0509f', '#861055'],
    link: { screenKey: 'Festival', params: { festivalId: 'learning-festival' } },
  },
  {
    id: 3,
    title: 'مسیر هوش مصنوعی',
    text: 'از اولین کد تا مدل خودتان',
    icon: 'brain',
    palette: ['#12a5bd', '#0b3d6e'],
    link: { screenKey: 'HowToLearn', params: { slug: 'artificial-intelligence' } },
  },
  {
    id: 4,
    title: 'رایگان شروع کنید',
    text: 'چطور یادمان بماند؟',
    icon: 'player-play',
    palette: ['#ff7a2f', '#a3260f'],
    link: { screenKey: 'FreeCourse', params: { slug: 'how-to-remember' } },
  },
];
