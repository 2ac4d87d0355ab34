/*
 * Picks the component that draws a text step by the step's type. The types with a list go through
 * one guard first, so those components can map over their items without a check.
 */
import type { CourseStep } from '#/core/records/CourseStep';
import { FAQ } from './content/FAQ';
import { Glossary } from './content/Glossary';
import { RelatedJobs } from './content/RelatedJobs';
import { Technical } from './content/Technical';
import { TextContent } from './content/TextContent';

export function TextLessonContent({ step }: { step: CourseStep }) {
  switch (step.type) {
    case 'note':
    case 'summary_note':
      return <TextContent info={step.info} />;
    case 'glossary':
      return <Glossary items={listOf(step.info)} />;
    case 'faq':
      return <FAQ items={listOf(step.info)} />;
    case 'related_job':
      return <RelatedJobs items={listOf(step.info)} />;
    case 'interview_questions':
      return <Technical questions={listOf(step.info)} />;
    // A step of another type, such as a lesson, draws nothing instead of failing.
    default:
      return null;
  }
}

/** The platform may leave a list out, or send something else in its place. */
const listOf = <Item,>(info: Item[] | undefined): Item[] => (Array.isArray(info) ? info : []);
