/*
 * Lists what a course contains as lines of an icon and a text. Counts on the product and the steps
 * of its preview are read first, then a run of add calls pushes the lines whose condition holds.
 * The order of those calls is the order on the page. The line on questions is added without a
 * condition, so the result is never empty.
 */
import type { IconName } from 'design-system';
import type { StepType } from '#/core/records/CourseStep';
import type { Product } from '#/core/records/Product';
import { t } from '#/texts/t';
import { getVideoLength } from '../getVideoLength';
import { hasProjects, hasSlides } from './getAttachedFiles';

interface ContentLine {
  icon: IconName;
  text: string;
}

/** What a published course comes with, in the order of the page. */
export function getCourseContents(product: Product): ContentLine[] {
  const { examCount = 0, practiceCount = 0, jobCount = 0, hasCertificate, preview } = product;
  const counts = product.supplementary_content_counts ?? {};
  const steps = (preview?.collections ?? []).flatMap((chapter) => chapter.steps);
  // One positive number is enough, and a missing one counts as 0: has('glossary', undefined) falls
  // back to looking for a glossary step in the preview.
  const has = (type: StepType, ...numbers: (number | undefined)[]) =>
    numbers.some((count = 0) => count > 0) || steps.some((step) => step.type === type);

  const lines: ContentLine[] = [];
  // The text is built before the condition is tested, which is why a missing length still needs a
  // string.
  const add = (condition: boolean | undefined, icon: IconName, text: string) => {
    if (condition) lines.push({ icon, text });
  };

  const length = getVideoLength(product);
  add(length !== null, 'Reels', length ?? '');
  add(examCount > 0, 'Boardtasks', t('product.contentQuiz', { n: examCount }));
  add(hasProjects(product), 'Foldercode', t('product.contentProjects'));
  add(hasSlides(product), 'Documentpdf', t('product.contentPdf'));
  add(true, 'Chat1', t('product.contentFAQ'));
  add(hasCertificate, 'Medal', t('product.contentCertificate'));
  add(practiceCount > 0, 'Docuemtn2lineedit', t('product.contentAnswers', { n: practiceCount }));
  add(
    has('summary_note', counts.summary, counts.course_summary),
    'Documentgem',
    t('course.supplementaryTitles.summary_note'),
  );
  add(
    has('glossary', counts.glossary),
    'NotebookSearch1',
    t('course.supplementaryTitles.glossary'),
  );
  add(
    has('related_job', jobCount, counts.related_jobs),
    'Work',
    t('course.supplementaryTitles.related_job'),
  );
  // Subtitles are a field of a step and not a type of their own, so has cannot find them.
  add(
    (counts.transcript ?? 0) > 0 || steps.some((step) => step.subtitle),
    'Subtitle',
    t('product.contentSubtitle'),
  );
  return lines;
}
