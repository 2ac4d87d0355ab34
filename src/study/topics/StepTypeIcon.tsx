/*
 * Picks the icon that stands for a step. Lessons go to a component of their own, since their
 * percentage comes from a hook, which may not be called in some renders and skipped in others.
 * Other kinds get a plain icon.
 */
import { Icon, useTheme } from 'design-system';
import { getStepIconName } from '#/core/product/steps';
import type { CourseStep, LessonStep } from '#/core/records/CourseStep';
import { ProgressRing } from '#/widgets/ProgressRing';
import { useLessonPercent } from '../progress/lessonProgress';

interface StepTypeIconProps {
  productId: number;
  step: CourseStep;
  isCurrent: boolean;
}

/** What kind of step it is; of a lesson, how far it was watched. */
export const StepTypeIcon = ({ productId, step, isCurrent }: StepTypeIconProps) =>
  step.type === 'lesson' ? (
    <LessonIcon productId={productId} lesson={step} isCurrent={isCurrent && !step.is_constant} />
  ) : (
    <Icon name={getStepIconName(step.type)} size={24} color="tertiary" />
  );

type LessonIconProps = Omit<StepTypeIconProps, 'step'> & { lesson: LessonStep };

function LessonIcon({ productId, lesson, isCurrent }: LessonIconProps) {
  const { icon } = useTheme().color;
  const percent = useLessonPercent(productId, lesson);

  // The current lesson has a ring even at 0 or 100; any other only in between, so that 40 gives a
  // ring with a play sign.
  if (isCurrent || (percent > 0 && percent < 100)) {
    return (
      <ProgressRing progress={percent} size={24} thickness={2} color={icon.success}>
        <Icon name={isCurrent ? 'PauseFill' : 'Play1Fill'} size={12} color="success" />
      </ProgressRing>
    );
  }
  // Not current from here on: 100 earns the check mark unless is_constant is set, and 0 leaves the
  // plain icon.
  return percent === 100 && !lesson.is_constant ? (
    <Icon name="CheckcircleFill" size={24} color="success" />
  ) : (
    <Icon name={getStepIconName('lesson')} size={24} color="tertiary" />
  );
}
