import type { ProductCard } from '#/core/records/ProductCard';
import { t } from '#/texts/t';
import { CartButton } from './CartButton';
import { TextAction } from './TextAction';
import type { CourseDoors } from './useOpenCourse';
import { useVerticalAction } from './useVerticalAction';

const TITLES = {
  continue: 'access.continueLearning',
  start: 'product.startLearning',
  registerFree: 'product.startLearning',
  preRegister: 'course.preRegistration',
  preRegistered: 'course.pre_registered',
} as const;

interface VerticalActionButtonProps {
  course: ProductCard;
  doors: CourseDoors;
}

/** The one thing to do with a course. In a recycled card it needs the course's id as its key. */
export function VerticalActionButton({ course, doors }: VerticalActionButtonProps) {
  const { action, run, isRunning } = useVerticalAction(course, doors);
  if (action === 'cart') return <CartButton course={course} opensCart />;
  return (
    <TextAction
      title={t(TITLES[action])}
      disabled={action === 'preRegistered'}
      inProgress={isRunning}
      onPress={run}
    />
  );
}
