import type { Course } from '#/core/records/Course';
import type { CourseStep, LessonStep } from '#/core/records/CourseStep';
import type { OfflineProduct } from './OfflineProduct';
import type { LessonQuality } from './OfflineSettings';

const LINK_FIELDS = {
  '480': 'online_link_480',
  '720': 'online_link',
  '1080': 'online_link_1080',
} as const satisfies Record<LessonQuality, string>;

/** The file to download for a lesson, of another quality where it must be; none when it has no link at all. */
export function chooseFile({ info = {} }: LessonStep, wanted: LessonQuality) {
  const quality = ([wanted, '720', '480', '1080'] as const).find((one) => info[LINK_FIELDS[one]]);
  const url = quality && info[LINK_FIELDS[quality]];
  return url ? { quality, url } : undefined;
}

/** The player takes a file for each of its two qualities: the best one stands for the high one. */
const PLAYED_FIELDS = { ...LINK_FIELDS, '1080': 'online_link' } as const;

/** A stored course whose downloaded lessons play from the device. */
export function withLocalLinks({ product, lessons }: OfflineProduct): Course {
  const pointAtFile = (step: CourseStep): CourseStep => {
    const file = lessons[step.id]?.src;
    if (!file || step.type !== 'lesson') return step;
    return { ...step, info: { ...step.info, [PLAYED_FIELDS[file.quality]]: file.uri } };
  };
  return {
    ...product,
    original_lessons: product.original_lessons?.map((chapter) => ({
      ...chapter,
      steps: chapter.steps?.map(pointAtFile),
    })),
  };
}
