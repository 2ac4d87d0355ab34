/*
 * Turns the action chosen by useVerticalAction into a button: the cart button for cart, and for
 * the others a text action whose words and icon come from LOOKS. The doors come from the card, so
 * the button works with the same ones as the link around it.
 */
import { useTheme } from 'design-system';
import { StyleSheet } from 'react-native';
import type { ProductCard } from '#/core/records/ProductCard';
import { t } from '#/texts/t';
import { Icon } from '#/widgets/older-kit/Icon';
import { CartButton } from './CartButton';
import { TextAction } from './TextAction';
import type { CourseDoors } from './useOpenCourse';
import { useVerticalAction } from './useVerticalAction';

/**
 * There is no entry for cart, as that action returns before the lookup. The const assertion keeps
 * the title keys and icon names as literal types.
 */
const LOOKS = {
  continue: { titleKey: 'access.continueLearning', icon: 'play' },
  start: { titleKey: 'product.startLearning', icon: 'play' },
  registerFree: { titleKey: 'product.startLearning', icon: 'play' },
  preRegister: { titleKey: 'course.preRegistration', icon: 'pencil' },
  preRegistered: { titleKey: 'course.pre_registered', icon: 'calendar-circle-plus' },
} as const;

interface VerticalActionButtonProps {
  course: ProductCard;
  doors: CourseDoors;
}

/** The one thing to do with a course. In a recycled card it needs the course's id as its key. */
export function VerticalActionButton({ course, doors }: VerticalActionButtonProps) {
  const { action, run, isRunning } = useVerticalAction(course, doors);
  const { text } = useTheme().color;
  // Stands after the hooks, which must run in the same order on each render, and before LOOKS is
  // read.
  if (action === 'cart') return <CartButton course={course} opensCart />;
  const { titleKey, icon } = LOOKS[action];
  const isDone = action === 'preRegistered';
  const color = isDone ? text.disable : text.brand;
  const drawIcon = () => <Icon name={icon} size={16} color={color} customStyle={styles.icon} />;

  // While the action runs, the icon is left out and inProgress is set. preRegistered is still
  // shown, but greyed through text.disable and closed to presses.
  return (
    <TextAction
      title={t(titleKey)}
      disabled={isDone}
      inProgress={isRunning}
      rightComponent={isRunning ? undefined : drawIcon}
      onPress={run}
    />
  );
}

// Beside the word, not in the middle of its box.
const styles = StyleSheet.create({ icon: { alignSelf: 'flex-start' } });
