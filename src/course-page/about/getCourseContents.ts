/*
 * Builds the lines that tell what comes with a course. Facts are gathered first, from counts,
 * files, the length and the steps of the preview; then a fixed array pairs each with its icon and
 * text, and the lines that don't apply are filtered out. The caller shows the first lines at once,
 * so the place of a line in the array also decides whether it starts out hidden.
 */
import type { IconName } from 'design-system';
import type { StepType } from '#/core/records/CourseStep';
import type { Product } from '#/core/records/Product';
import { t } from '#/texts/t';
import { getVideoLength } from '../getVideoLength';
import { hasProjects, hasSlides } from './attachedFiles';

interface ContentLine {
  icon: IconName;
  text: string;
}

/** What a published course comes with, in the order of the page. */
export function getCourseContents(product: Product): ContentLine[] {
  const { examCount = 0, practiceCount = 0, jobCount = 0, hasCertificate } = product;
  // These counts may be missing as a whole or one by one; isAny takes care of the single gaps.
  const { summary, course_summary, glossary, related_jobs, transcript } =
    product.supplementary_content_counts ?? {};
  const length = getVideoLength(product);

  // Takes the steps of all the preview's chapters, unnumbered ones too, unlike the list of
  // chapters on the page. A glossary in an introduction therefore counts.
  const steps = (product.preview?.collections ?? []).flatMap(({ steps = [] }) => steps);
  const hasStep = (type: StepType) => steps.some((step) => step.type === type);
  // A missing count is taken as 0: (undefined, 2) gives true, (undefined, 0) gives false.
  const isAny = (...counts: (number | undefined)[]) => counts.some((count = 0) => count > 0);

  // The last four lines accept either a positive count or a fitting step in the preview, so a
  // course with only one of the two still gets the line.
  const lines: (ContentLine | false)[] = [
    length !== null && { icon: 'Reels', text: length },
    examCount > 0 && { icon: 'Boardtasks', text: t('product.contentQuiz', { n: examCount }) },
    hasProjects(product) && { icon: 'Foldercode', text: t('product.contentProjects') },
    hasSlides(product) && { icon: 'Documentpdf', text: t('product.contentPdf') },
    { icon: 'Chat1', text: t('product.contentFAQ') },
    hasCertificate === true && { icon: 'Medal', text: t('product.contentCertificate') },
    practiceCount > 0 && {
      icon: 'Docuemtn2lineedit',
      text: t('product.contentAnswers', { n: practiceCount }),
    },
    (isAny(summary, course_summary) || hasStep('summary_note')) && {
      icon: 'Documentgem',
      text: t('course.supplementaryTitles.summary_note'),
    },
    (isAny(glossary) || hasStep('glossary')) && {
      icon: 'NotebookSearch1',
      text: t('course.supplementaryTitles.glossary'),
    },
    (isAny(jobCount, related_jobs) || hasStep('related_job')) && {
      icon: 'Work',
      text: t('course.supplementaryTitles.related_job'),
    },
    (isAny(transcript) || steps.some((step) => step.subtitle)) && {
      icon: 'Subtitle',
      text: t('product.contentSubtitle'),
    },
  ];
  // Removes only `false`, so each condition has to be a real boolean: a bare count of 0 before
  // `&&` would stay in the list.
  return lines.filter((line) => line !== false);
}
