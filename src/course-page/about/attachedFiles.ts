/*
 * Tells from a product's record which kinds of files come with it. The two exported checks also
 * serve getCourseContents, so the list of contents and the row of files agree on slides and
 * projects.
 */
import type { Product } from '#/core/records/Product';
import type { PlainTextKey } from '#/texts/t';

type FilesOfProduct = Pick<Product, 'course_content' | 'download_links'>;

/**
 * Either source is enough, and a link counts by being there: even an empty object under
 * `note_download` gives true.
 */
export const hasSlides = ({ course_content, download_links }: FilesOfProduct) =>
  Boolean(course_content?.has_pdf || download_links?.note_download);

export const hasProjects = ({ course_content, download_links }: FilesOfProduct) =>
  Boolean(course_content?.has_file || download_links?.file_download);

/** The names of the files that come with a course. */
export function getAttachedFileNames(product: FilesOfProduct): PlainTextKey[] {
  // The order of the pushes is the order of the rows. Each key is added at most once, so the
  // caller can use it as a React key.
  const titles: PlainTextKey[] = [];
  if (hasSlides(product)) titles.push('course.instructorSlides');
  if (hasProjects(product)) titles.push('course.codesAndProjects');
  // For these the download link is the only source; no flag in `course_content` is looked at.
  if (product.download_links?.tools_download) titles.push('course.softwareAndSideFiles');
  return titles;
}
