import { AppButton } from 'design-system';
import { StyleSheet } from 'react-native';
import { t } from '#/texts/t';
import { AppText } from '#/widgets/AppText';
import { BottomSheetLayout } from '#/widgets/sheets/BottomSheetLayout';

interface FirstWatchVideoModalProps {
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
  <BottomSheetLayout visible={show} hasInput onDropBackPress={onClose}>
    <AppText color="body2">{title}</AppText>
    <AppText variant="Caption02" textAlign="center" style={styles.description}>
      {description}
    </AppText>
    <AppButton title={t('freeCourse.viewVideo')} size="lg" width="full" onPress={onWatch} />
  </BottomSheetLayout>
);

const styles = StyleSheet.create({ description: { width: '100%', marginVertical: 12 } });
