import type { IconName } from 'design-system';
import type { Product } from '#/core/records/Product';

/** What a course passes through until it is on sale, as its page tells it. */
export const PUBLISH_STAGES = [
  { status: 'planning', icon: 'Calendarstickder2line' },
  { status: 'start_recording', icon: 'Calendartime' },
  { status: 'recording', icon: 'Cameravideo' },
  { status: 'editing', icon: 'Moviereel' },
  { status: 'quality_inspection', icon: 'Checkcircle1' },
  { status: 'published', icon: 'Checkcircle' },
] as const satisfies { status: Product['progress_status']; icon: IconName }[];

/** The place of a course among the stages; the first one for what isn't among them. */
export function getStageIndex(status: Product['progress_status']): number {
  const shown = status === 'publishing' ? 'quality_inspection' : status;
  return Math.max(
    0,
    PUBLISH_STAGES.findIndex((stage) => stage.status === shown),
  );
}
