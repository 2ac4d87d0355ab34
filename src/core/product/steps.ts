import type { CourseStep, StepType, TextStep } from '#/core/records/CourseStep';
import type { PreviewStep } from '#/core/records/PreviewCollection';
import { twoDigits } from '#/core/time/twoDigits';
import { findText } from '#/texts/t';

/** What a lesson list shows of a step, whether owned or in a preview. */
type ListedStep = Pick<PreviewStep, 'type' | 'name' | 'online_title' | 'duration'>;

const TEXT_TYPES: StepType[] = [
  'note',
  'summary_note',
  'glossary',
  'faq',
  'interview_questions',
  'related_job',
];

export const isTextStep = (step: CourseStep): step is TextStep => TEXT_TYPES.includes(step.type);

/** A supplement is called the same in every course. */
export const getStepTitle = ({ type, online_title, name }: ListedStep): string =>
  findText(`course.supplementaryTitles.${type}`) ?? (online_title || name || '');

const STEP_ICONS = {
  lesson: 'Video',
  summary_note: 'Documentgem',
  glossary: 'NotebookSearch1',
  faq: 'Questionmarkcircle',
  related_job: 'Work',
  interview_questions: 'Messagesquestion',
  note: 'Documentpaper3lines',
  single_question: 'Documentpaper3lines',
  exam: 'Boardtasks',
} as const;

export const getStepIconName = (type: StepType = 'lesson') => STEP_ICONS[type] ?? STEP_ICONS.lesson;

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
