/*
 * Lists jobs as tinted cards inside a TextPage. A card runs from the Persian and English titles
 * through the description to how the job relates to the course; the two longer texts go through
 * LessonText, as they may be HTML.
 */
import { AppText, commonStyles, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import type { RelatedJob } from '#/core/records/CourseStep';
import { t } from '#/texts/t';
import { DirectedText } from './DirectedText';
import { LessonText } from './LessonText';
import { TextPage } from './TextPage';

/**
 * The introduction states the number of items, so an empty list still gets a sentence, with 0 in
 * it, above no cards. The heading before the last text is drawn without looking at that text. Keys
 * are places in the list, which does for cards that hold no state.
 */
export function RelatedJobs({ items }: { items: RelatedJob[] }) {
  const styles = useStyledTheme(createRelatedJobsStyles);
  return (
    <TextPage intro={t('access.relatedJobsDescription', { n: items.length })}>
      <View style={styles.cards}>
        {items.map((job, index) => (
          <View key={String(index)} style={styles.card}>
            <DirectedText variant="Title_md_demibold" color="brandSelect">
              {job.job_title_in_persian}
            </DirectedText>
            <AppText variant="Title_sm" color="brand" forcePersianNumbers={false}>
              {job.job_title_in_english}
            </AppText>
            <LessonText>{job.job_description}</LessonText>
            <AppText variant="Headline_sm" color="secondary" style={commonStyles.mt8}>
              {`${t('access.howRelated')}:`}
            </AppText>
            <LessonText>{job.relationship_to_course}</LessonText>
          </View>
        ))}
      </View>
    </TextPage>
  );
}

const createRelatedJobsStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    cards: { gap: spacing.sds_16 },
    card: {
      padding: spacing.sds_16,
      borderRadius: radius.rounded8,
      backgroundColor: color.bg.brandLight,
    },
  });
