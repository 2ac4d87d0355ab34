/*
 * Ties the banner and the sheet together through one open state, and both to the player. A press
 * on the banner pauses and opens; going on with the lesson plays again, while merely closing the
 * sheet leaves the player paused.
 */
import { use, useState } from 'react';
import type { Course } from '#/core/records/Course';
import { PlayerContext } from '#/player/PlayerContext';
import { CertificateBottomSheet } from './CertificateBottomSheet';
import { CourseProgressBanner } from './CourseProgressBanner';

/** The way to the certificate of a course, and what is still to do for it. */
export function CourseCertificate({ course }: { course: Course }) {
  const { playerRef } = use(PlayerContext);
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <CourseProgressBanner
        course={course}
        onPress={() => {
          // Without a player there is nothing to pause, and the sheet opens all the same.
          playerRef?.current?.pause();
          setIsOpen(true);
        }}
      />
      <CertificateBottomSheet
        visible={isOpen}
        course={course}
        onClose={() => setIsOpen(false)}
        onContinueLearning={() => playerRef?.current?.play()}
      />
    </>
  );
}
