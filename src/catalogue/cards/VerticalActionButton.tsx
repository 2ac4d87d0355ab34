import { AppButton } from 'design-system';
import { StyleSheet } from 'react-native';
import type { ProductCard } from '#/core/records/ProductCard';
import { t } from '#/texts/t';
import { CartButton } from './CartButton';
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
    <AppButton
      title={t(TITLES[action])}
      size="sm"
      appearance="textAction"
      disabled={action === 'preRegistered'}
      inProgress={isRunning}
      onPress={run}
      style={styles.button}
    />
  );
}

const styles = StyleSheet.create({ button: { alignSelf: 'center' } });
