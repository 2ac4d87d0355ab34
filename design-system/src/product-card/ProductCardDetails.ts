export const productCardLabels = {
  currency: 'تومان',
  startLearning: 'شروع یادگیری',
  free: 'رایگان',
  comingSoon: 'به زودی',
  continueLearning: 'ادامه یادگیری',
  /** Written right after a number. */
  completed: '٪ تکمیل شده',
  yourRating: 'امتیاز شما؟',
  certificate: 'گواهینامه',
  festival: 'شگفتی',
};

type ProductCardVariant =
  | 'default'
  | 'Discount'
  | 'festival'
  | 'free'
  | 'upcoming'
  | 'start_learning'
  | 'continue_learning'
  | 'rate'
  | 'completed'
  | 'certificate';

/** What both product cards show of a course. */
export interface ProductCardDetails {
  title?: string;
  imageUrl?: string;
  duration?: string;
  author?: string;
  /** In percent. */
  progress?: number;
  /** Chooses the footer. */
  variant?: ProductCardVariant;
  price?: number;
  oldPrice?: number;
  discountPercentage?: number;
  isFavorite?: boolean;
  hasCertificate?: boolean;
  isOwned?: boolean;
  inCart?: boolean;
  labels?: Partial<typeof productCardLabels>;
}

/** The progress that a card draws as a bar: only of an owned course that is under way. */
export const shownProgress = ({ isOwned, progress = 0 }: ProductCardDetails) =>
  isOwned && progress > 0 && progress < 100 ? progress : undefined;
