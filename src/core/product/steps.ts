import type { CourseStep, StepType, TextStep } from '#/core/records/CourseStep';
import { twoDigits } from '#/core/time/twoDigits';
import { t } from '#/texts/t';

/** What a lesson list shows of a step, whether owned or in a preview. */
interface ListedStep {
  type: StepType;
  name?: string;
  online_title?: string;
  duration?: number | string;
}

const TEXT_TYPES: StepType[] = [
  'note',
  'summary_note',
  'glossary',
  'faq',
  'interview_questions',
  'related_job',
];

export const isTextStep = (step: CourseStep): step is TextStep => TEXT_TYPES.includes(step.type);

export function getStepTitle({ type, online_title, name }: ListedStep): string {
  switch (type) {
    case 'summary_note':
    case 'glossary':
    case 'faq':
    case 'related_job':
    case 'interview_questions':
      return t(`course.supplementaryTitles.${type}`);
    default:
      return online_title || name || '';
  }
}

export function getStepIconName(type: StepType | undefined) {
  switch (type) {
    case 'summary_note':
      return 'Documentgem';
    case 'glossary':
      return 'NotebookSearch1';
    case 'faq':
      return 'Questionmarkcircle';
    case 'related_job':
      return 'Work';
    case 'interview_questions':
      return 'Messagesquestion';
    case 'note':
    case 'single_question':
      return 'Documentpaper3lines';
    case 'exam':
      return 'Boardtasks';
    default:
      return 'Video';
  }
}

/** "05:10" or "01:05:10" from seconds; a text with ":" stands as it is. */
export function formatStepDuration(duration: number | string | null | undefined): string {
  if (duration === null || duration === undefined || duration === '') return '';
  if (String(duration).includes(':')) return String(duration);
  if (!Number.isFinite(Number(duration))) return '';
  const seconds = Math.max(0, Math.trunc(Number(duration)));
  const clock = [Math.floor((seconds % 3600) / 60), seconds % 60];
  if (seconds >= 3600) clock.unshift(Math.floor(seconds / 3600));
  return clock.map(twoDigits).join(':');
}

/** The length of what can be played; null for what is read and '' for an exam. */
export function getLessonDuration({ type, duration }: ListedStep): string | null {
  if (type === 'exam') return '';
  return (type === 'lesson' && formatStepDuration(duration)) || null;
}
