/*
 * Tells what is known of a course that is not out yet: a fixed description, the instructor, the
 * stage it has reached and, where given, the expected time of publishing. The stage row is drawn
 * even without a progress_status, since getStageText falls back to a general text. The card with
 * the time depends on the product's estimate alone.
 */
import { AppText, Icon, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { getStageText } from './courseStage';
import type { HeaderContentProps } from './HeaderActions';
import { HeaderActions } from './HeaderActions';
import { InstructorLine } from './InstructorLine';

export function UnpublishedHeaderDetails(props: HeaderContentProps) {
  const styles = useStyledTheme(createUnpublishedHeaderStyles);
  // The estimate is shown as it comes, without being parsed or formatted. Below, `!!` turns an
  // empty one into false, so that React Native isn't handed a bare value to draw outside a text
  // element.
  const { progress_status, estimated_publish_time, instructors } = props.course.product;

  return (
    <View style={styles.details}>
      <HeaderActions {...props} style={styles.actions} />
      <AppText>{t('product.unPublishedHeaderDescription')}</AppText>
      <InstructorLine instructors={instructors} />
      <View style={styles.divider} />
      <View style={styles.row}>
        <View style={styles.ring} />
        <AppText variant="Title_md_medium" color="secondary">
          {getStageText(progress_status)}
        </AppText>
      </View>
      {!!estimated_publish_time && (
        <View style={styles.card}>
          <View style={styles.row}>
            <Icon name="Calendartime" size={20} color="brand" />
            <AppText variant="Title_sm">
              {t('product.timeForPublish')} {estimated_publish_time}
            </AppText>
          </View>
          <AppText variant="Title_xsm" color="secondary">
            {t('product.unPublishedTimeDesc')}
          </AppText>
        </View>
      )}
    </View>
  );
}

/**
 * The ring is an empty view: a border around 16 by 16 with full rounding leaves a circle with an
 * open middle.
 */
const createUnpublishedHeaderStyles = ({ border, color, radius, spacing }: Theme) =>
  StyleSheet.create({
    details: { gap: spacing.sds_12 },
    actions: { flexDirection: 'row-reverse' },
    divider: { height: border.border_size_1, backgroundColor: color.border.divider },
    row: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sds_8 },
    ring: {
      width: 16,
      height: 16,
      borderWidth: border.border_size_4,
      borderColor: color.border.brand,
      borderRadius: radius.full,
    },
    card: {
      gap: spacing.sds_8,
      paddingHorizontal: spacing.sds_16,
      paddingVertical: spacing.sds_10,
      borderRadius: radius.rounded8,
      backgroundColor: color.canvas.primary,
    },
  });
