import type { ProductCard } from '#/core/records/ProductCard';
import { isPaid, isPublished } from './courseFacts';

type VerticalAction =
  'cart' | 'continue' | 'start' | 'registerFree' | 'preRegister' | 'preRegistered';

/** The one thing to do with a course from its upright card; the first rule that fits decides. */
export function getVerticalAction(
  course: ProductCard,
  { isInCart, isPreRegistered }: { isInCart: boolean; isPreRegistered: boolean },
): VerticalAction {
  if (isInCart) return 'cart';
  if (!isPublished(course)) return isPreRegistered ? 'preRegistered' : 'preRegister';
  if (course.is_buy) return course.watchTime_Percent ? 'continue' : 'start';
  if (isPaid(course)) return 'cart';
  return course.price === 0 ? 'registerFree' : 'preRegistered';
}
