/*
 * Shows a bottom sheet with a centred description and a single button that calls onWatch.
 */
import { AppBottomSheet, AppText } from 'design-system';
import { t } from '#/texts/t';

interface FirstWatchVideoModalProps {
  /**
   * The caller owns this flag. Neither callback changes it here, so the caller has to turn it off
   * to hide the sheet.
   */
  show: boolean;
  title: string;
  description: string;
  onWatch: () => void;
  onClose: () => void;
}

/** Says what the video opens, and starts it. */
export const FirstWatchVideoModal = ({
  show,
  title,
  description,
  onWatch,
  onClose,
}: FirstWatchVideoModalProps) => (
  <AppBottomSheet
    visible={show}
    title={title}
    onDropBackPress={onClose}
    actionButtons={{
      primary: { title: t('freeCourse.viewVideo'), size: 'lg', onPress: onWatch },
    }}
  >
    <AppText textAlign="center">{description}</AppText>
  </AppBottomSheet>
);
