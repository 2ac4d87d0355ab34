/*
 * Shows how far a course is from its certificate and offers the next thing to do. One progress
 * figure steers the text, the percentage, the bar and the button: below 100 the button hands back
 * to the lesson through onContinueLearning, from 100 on it leads to the CertificateList. The
 * parent owns the visibility, so both the backdrop and the button ask for closing through onClose.
 */
import {
  AppBottomSheet,
  AppImage,
  AppText,
  Icon,
  ProgressBar,
  type Theme,
  useStyledTheme,
} from 'design-system';
import { StyleSheet, View } from 'react-native';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import type { Course } from '#/core/records/Course';
import { t } from '#/texts/t';
import { useCourseProgress } from '../progress/lessonProgress';

interface CertificateBottomSheetProps {
  visible: boolean;
  course: Course;
  onClose: () => void;
  /** Goes on with the lesson that was left for the sheet. */
  onContinueLearning: () => void;
}

/**
 * Width to height, about 1.46: at 306 wide the picture is 209 high.
 */
const PICTURE_ASPECT_RATIO = 306 / 209;

export function CertificateBottomSheet({
  visible,
  course,
  onClose,
  onContinueLearning,
}: CertificateBottomSheetProps) {
  const styles = useStyledTheme(createCertificateBottomSheetStyles);
  const navigation = useAppNavigation();
  const progress = useCourseProgress(course);
  // At least 100 rather than exactly 100, the same bound that describe uses, so that the button
  // and the text change together.
  const isCompleted = progress >= 100;
  // Worked out for any progress, yet shown only below 100: 0 gives the title for starting, 40 the
  // one for continuing.
  const learningTitle = t(progress > 0 ? 'access.continueLearning' : 'access.startLearning');

  return (
    <AppBottomSheet
      visible={visible}
      title={t('access.certificate.title')}
      onDropBackPress={onClose}
      actionButtons={{
        primary: {
          size: 'xlg',
          title: isCompleted ? t('certificate.showCertificate') : learningTitle,
          onPress() {
            // Closing comes first and for both ways, so that the sheet is not left open over the
            // list or the lesson.
            onClose();
            if (isCompleted) navigation.navigate('CertificateList');
            else onContinueLearning();
          },
        },
      }}
    >
      <View style={styles.content}>
        <AppText>{describe(progress)}</AppText>
        <View style={styles.frame}>
          <AppImage
            source={require('#/assets/images/product-certificate-fa.svg')}
            aspectRatio={PICTURE_ASPECT_RATIO}
            resizeMode="contain"
          />
        </View>
        <View style={styles.panel}>
          <View style={styles.row}>
            <AppText variant="Title_sm">
              {isCompleted
                ? t('access.certificate.completed100')
                : t('access.certificate.progressPercent', { n: progress })}
            </AppText>
            <View style={styles.goal}>
              <Icon name="Medal" size={24} color="brand" />
              <AppText variant="Title_sm">{t('access.certificate.issueCertificate')}</AppText>
            </View>
          </View>
          <ProgressBar progress={progress} height={4} backgroundColor="light" />
        </View>
      </View>
    </AppBottomSheet>
  );
}

/**
 * The two ends are settled first, so that only a value strictly between 0 and 100, such as 40,
 * gets into the text as a number.
 */
function describe(progress: number): string {
  if (progress <= 0) return t('access.certificate.descNotStarted');
  if (progress >= 100) return t('access.certificate.descCompleted');
  return t('access.certificate.descInProgress', { n: progress });
}

const createCertificateBottomSheetStyles = ({ border, color, radius, spacing }: Theme) => {
  // The const assertion keeps both words as literal types; widened to string, they would not fit
  // the styles that row is spread into.
  const row = { flexDirection: 'row-reverse', alignItems: 'center' } as const;
  return StyleSheet.create({
    content: { gap: spacing.sds_16 },
    frame: {
      width: '100%',
      maxWidth: 400,
      alignSelf: 'center',
      padding: spacing.sds_8,
      borderWidth: border.border_size_1,
      borderColor: color.border.card,
      borderRadius: radius.rounded8,
    },
    panel: {
      gap: spacing.sds_12,
      padding: spacing.sds_12,
      borderRadius: radius.rounded8,
      backgroundColor: color.bg.brandLight,
    },
    row: { ...row, justifyContent: 'space-between' },
    goal: { ...row, gap: spacing.sds_4 },
  });
};
