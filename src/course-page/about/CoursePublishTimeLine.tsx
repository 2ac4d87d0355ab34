/*
 * Draws the publishing stages from top to bottom and marks how far the course has come. The status
 * becomes an index once, and each stage compares its own position with it: icons up to and
 * including the current one are lit, while only the current label takes the brand colour. The
 * stages and their order come from PUBLISH_STAGES.
 */
import { AppText, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { CourseSection } from '#/catalogue/course/CourseSection';
import type { Product } from '#/core/records/Product';
import { t } from '#/texts/t';
import { DottedIcon } from './DottedIcon';
import { getStageIndex, PUBLISH_STAGES } from './publishStages';

/** How far a course is on its way to being published. */
export function CoursePublishTimeLine({
  productStatus,
}: {
  productStatus: Product['progress_status'];
}) {
  const styles = useStyledTheme(createTimeLineStyles);
  // Never below 0: a missing or unlisted status lights the first stage. For "publishing" it is 4,
  // so the icons 0 to 4 are lit, label 4 stands out and stage 5 stays grey.
  const current = getStageIndex(productStatus);

  // A connector belongs to the stage below it, so the first stage has none and six stages get five
  // connectors.
  return (
    <CourseSection title={t('product.publishTimelineTitle')} style={styles.section}>
      <AppText color="secondary">{t('product.publishTimelineDescription')}</AppText>
      {PUBLISH_STAGES.map(({ status, icon }, index) => (
        <View key={status}>
          {index > 0 && <View style={styles.connector} />}
          <View style={styles.stage}>
            <DottedIcon
              name={icon}
              color={index <= current ? 'brand' : 'secondary'}
              dotColor={index <= current ? 'brandLight' : 'secondary'}
            />
            <AppText
              variant="Title_sm"
              color={index === current ? 'brand' : 'secondary'}
              style={styles.label}
            >
              {t(`course.status.${status}`)}
            </AppText>
          </View>
        </View>
      ))}
    </CourseSection>
  );
}

/**
 * The connector is the right border of a view without width. The icon is 20 wide, so its middle is
 * 10 from the right; a margin of 9 and half of a border of 2 come to just that. The section's gap
 * parts the connector from the stage above, and its bottom margin repeats the same space below.
 */
const createTimeLineStyles = ({ border, color, spacing }: Theme) =>
  StyleSheet.create({
    section: { gap: spacing.sds_8 },
    stage: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sds_8 },
    label: { flex: 1 },
    // Under the middle of the icons.
    connector: {
      width: 0,
      height: spacing.sds_16,
      alignSelf: 'flex-end',
      marginRight: 9,
      marginBottom: spacing.sds_8,
      borderRightWidth: border.border_size_2,
      borderStyle: 'dotted',
      borderColor: color.border.default,
    },
  });
