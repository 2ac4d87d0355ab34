import type { StepType } from './CourseStep';

/** A lesson or text of a chapter as visitors see it. */
export interface PreviewStep {
  id: number;
  type: StepType;
  name?: string;
  online_title?: string;
  title?: string;
  /** The 720p address. */
  online_link?: string;
  /** Present, even when empty, on the steps that visitors may try. */
  online_link_480?: string;
  /** Seconds, or a text with ":". */
  duration?: number | string;
  subtitle?: string;
}

/** A chapter of the course's public contents. */
export interface PreviewCollection {
  name?: string;
  /** Starts open. */
  expanded?: boolean;
  /** Left out of the numbered chapter list. */
  not_numbering?: boolean;
  steps?: PreviewStep[];
}
