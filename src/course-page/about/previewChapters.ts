import type { PreviewCollection, PreviewStep } from '#/core/records/PreviewCollection';
import type { Product } from '#/core/records/Product';

/** The chapters that the page counts and lists. */
export const getNumberedChapters = ({ preview }: Pick<Product, 'preview'>): PreviewCollection[] =>
  (preview?.collections ?? []).filter((chapter) => !chapter.not_numbering);

/** Visitors may try the steps that come with an address, were it an empty one. */
export const isPreview = (step: PreviewStep) => 'online_link_480' in step;

export const getPreviewSteps = (chapters: readonly PreviewCollection[]): PreviewStep[] =>
  chapters.flatMap(({ steps = [] }) => steps).filter(isPreview);
