import type { InterviewQuestion } from '#/core/records/CourseStep';
import { FAQBox } from './FAQBox';
import { HardLevelChip } from './HardLevelChip';

interface TechnicalBoxProps {
  item: InterviewQuestion;
  isOpen: boolean;
}

/** A question of a job interview, with how hard it is. */
export const TechnicalBox = ({ item, isOpen }: TechnicalBoxProps) => (
  <FAQBox
    question={item.question}
    answer={item.model_answer}
    isOpen={isOpen}
    badge={<HardLevelChip hardLevel={item.difficulty_level} />}
  />
);
