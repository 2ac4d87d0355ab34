import type { Course } from '#/core/records/Course';
import type { Product } from '#/core/records/Product';

const AUDIO_TYPES = ['blind', 'podcast', 'audiobook'];

export const isAudioType = (type: string | null | undefined) => AUDIO_TYPES.includes(type ?? '');

/** A free course of one video has a page of its own, which plays it at once. */
export const isFreeVideo = ({ product, lessons = [] }: Pick<Course, 'product' | 'lessons'>) =>
  product.attribute_type === 'video' && !product.price && lessons.length > 0;

export function hasDownloadFiles(
  product: Pick<Product, 'course_content' | 'download_links'> | null | undefined,
): boolean {
  const { course_content: content, download_links: links } = product ?? {};
  return Boolean(
    content?.has_pdf ||
      content?.has_file ||
      links?.file_download ||
      links?.tools_download ||
      links?.note_download,
  );
}

/** Whether a visitor can try a lesson. */
export function checkHasPreview({
  product,
  lessons,
}: Pick<Course, 'product' | 'lessons'>): boolean {
  if (product.preview?.show_demo) {
    return Boolean(lessons?.some((lesson) => lesson.online_link_480 || lesson.online_link_1080));
  }
  const chapters = product.preview?.collections ?? [];
  return chapters.some(({ steps = [] }) => steps.some((step) => 'online_link_480' in step));
}
