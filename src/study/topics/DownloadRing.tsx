/*
 * Draws a ring around a cross and redraws it whenever the observed share changes; a share of 0.4
 * shows as 40.
 */
import { Icon, useTheme } from 'design-system';
import { useSyncExternalStore } from 'react';
import { createObservable, type Observable } from '#/platform/createObservable';
import { ProgressRing } from '#/widgets/ProgressRing';

/**
 * One constant for all rings that wait: made anew in each render, it would have
 * useSyncExternalStore subscribe again every time.
 */
const NOTHING_YET = createObservable(0);

interface DownloadRingProps {
  /** The share that has arrived; a lesson that waits for its turn has none. */
  progress?: Observable<number>;
}

export function DownloadRing({ progress = NOTHING_YET }: DownloadRingProps) {
  const { icon } = useTheme().color;
  const share = useSyncExternalStore(progress.subscribe, progress.get);
  return (
    <ProgressRing progress={share * 100} size={24} thickness={2} color={icon.secondary}>
      <Icon name="IconlyCloseRemove" size={15} color="secondary" />
    </ProgressRing>
  );
}
