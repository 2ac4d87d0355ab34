/*
 * Shows the download of one lesson as a button whose look follows its state. useDownloadButton
 * holds the state and the actions, and DownloadState picks one look from them. The sheet for
 * deletion is a sibling of that look, not a part of it, so it outlives the change to another look
 * once the lesson is no longer cached.
 */
import { Icon, useTheme } from 'design-system';
import { getStepTitle } from '#/core/product/steps';
import type { Course } from '#/core/records/Course';
import type { LessonStep } from '#/core/records/CourseStep';
import { t } from '#/texts/t';
import { LineDrawing } from '#/widgets/pictures/LineDrawing';
import { DownloadedLessonSheet } from './DownloadedLessonSheet';
import { DownloadRing } from './DownloadRing';
import { RowButton } from './RowButton';
import { useDownloadButton } from './useDownloadButton';

interface DownloadButtonProps {
  course: Course;
  lesson: LessonStep;
}

/** Brings a lesson onto the device, shows how far that is, and leads to its deletion. */
export function DownloadButton({ course, lesson }: DownloadButtonProps) {
  const button = useDownloadButton(course, lesson);
  // After its first opening the sheet is only hidden, not unmounted, which is why 'closed' differs
  // from 'none'.
  return (
    <>
      <DownloadState {...button} lesson={lesson} />
      {button.sheet !== 'none' && (
        <DownloadedLessonSheet
          visible={button.sheet === 'open'}
          onClose={button.closeSheet}
          productId={button.productId}
          lesson={lesson}
        />
      )}
    </>
  );
}

type DownloadStateProps = ReturnType<typeof useDownloadButton> & { lesson: LessonStep };

function DownloadState({ download, connected, lesson, ...button }: DownloadStateProps) {
  const { icon } = useTheme().color;
  const title = getStepTitle(lesson);
  // Comes before the check of the connection, so that a downloaded lesson can be managed offline
  // too.
  if (download.status === 'cached') {
    return (
      <RowButton
        testID={`cachedLessonBtn-${lesson.id}`}
        label={`${t('access.downloaded')} ${title}`}
        onPress={button.openSheet}
      >
        <LineDrawing name="cloudCheck" size={24} color={icon.success} lineWidth={1.5} />
      </RowButton>
    );
  }
  // Without an onPress the RowButton is a mere sign: offline, neither starting nor cancelling is
  // offered.
  if (!connected) {
    return (
      <RowButton>
        <Icon name="Networkworld" size={18} color="tertiary" />
      </RowButton>
    );
  }
  // Only a download with a task has progress to follow; one without hands undefined to the ring,
  // which then stands at 0.
  if (download.status === 'downloading' || download.status === 'queue') {
    return (
      <RowButton label={`${t('common.no')} ${title}`} onPress={button.handleCancelDownload}>
        <DownloadRing progress={'task' in download ? download.task.progress : undefined} />
      </RowButton>
    );
  }
  return (
    <RowButton label={`${t('freeCourse.download')} ${title}`} onPress={button.handleDownload}>
      <Icon name="Clouddownload11" size={24} color="secondary" />
    </RowButton>
  );
}
