/*
 * Lays out the figures of a published course: actions beside the rating, then students, badges,
 * instructor and further facts. A block whose data is missing or zero is left out whole, so that
 * no empty view adds a gap or a dividing line. The facts are gathered as plain data before
 * drawing, because their number decides whether their section appears at all.
 */
import { AppBadge, AppText, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { formatPrice } from '#/core/product/price';
import type { Product } from '#/core/records/Product';
import { t } from '#/texts/t';
import { StarPicture } from '#/widgets/pictures/StarPicture';
import { getVideoLength } from '../getVideoLength';
import { isNewlyPublished } from './courseStage';
import type { HeaderContentProps } from './HeaderActions';
import { HeaderActions } from './HeaderActions';
import { HeaderFact, type HeaderFactProps } from './HeaderFact';
import { InstructorLine } from './InstructorLine';

export function PublishedHeaderDetails(props: HeaderContentProps) {
  const styles = useStyledTheme(createPublishedHeaderStyles);
  const { product } = props.course;
  // Without a rating the inner default makes total 0, and the rating block is skipped. The
  // defaults stand in for undefined, not for null.
  const { rating: { rate, total = 0 } = {}, sold_count = 0, hasCertificate } = product;
  // The age is measured against the clock at each render, so the badge goes with the first render
  // after the two weeks are over.
  const isNew = isNewlyPublished(product);
  const facts = getFacts(product);

  return (
    <>
      <View style={styles.topRow}>
        <HeaderActions {...props} />
        {total > 0 && (
          <View style={styles.rating}>
            <StarPicture />
            <AppText variant="Title_md_medium" color="secondary">
              {rate}
            </AppText>
            <AppText variant="Body_sm" color="tertiary">
              {t('course.ratingCount', { n: total })}
            </AppText>
          </View>
        )}
      </View>
      <View style={styles.details}>
        {sold_count > 0 && (
          <View style={styles.students}>
            <HeaderFact
              icon="Graduated"
              text={t('course.studentCount', { n: formatPrice(sold_count) })}
            />
          </View>
        )}
        {(hasCertificate || isNew) && (
          <View style={styles.badges}>
            {hasCertificate && <AppBadge label={t('course.certificate')} />}
            {isNew && <AppBadge label={t('course.newPublished')} color="accent" />}
          </View>
        )}
        <InstructorLine instructors={product.instructors} />
        {facts.length > 0 && (
          <View style={styles.facts}>
            {facts.map((fact) => (
              <HeaderFact key={fact.icon} {...fact} />
            ))}
          </View>
        )}
      </View>
    </>
  );
}

/**
 * Lists the facts in the order they are shown. With no video length, 5 exam questions and 0 jobs,
 * one row remains, the one for the exam. The icon serves as the React key in the list above, so a
 * new fact needs an icon that no other fact has.
 */
function getFacts(product: Product): HeaderFactProps[] {
  const { examCount = 0, jobCount = 0 } = product;
  const length = getVideoLength(product);
  const facts: (HeaderFactProps | false)[] = [
    length !== null && { icon: 'CircleClock1', text: length },
    examCount > 0 && { icon: 'Boardtasks', text: t('course.examQuestions', { n: examCount }) },
    jobCount > 0 && {
      icon: 'Bag1',
      text: t('course.jobOpportunities', { n: formatPrice(jobCount) }),
    },
  ];
  // Comparing with false lets TypeScript narrow the entries to HeaderFactProps, which the return
  // type needs.
  return facts.filter((fact) => fact !== false);
}

/**
 * The student count, when shown, comes first in `details`, so its negative margin works against
 * the top margin of that block.
 */
const createPublishedHeaderStyles = ({ border, color, spacing }: Theme) =>
  StyleSheet.create({
    topRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    rating: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sds_4 },
    details: { gap: spacing.sds_12, marginTop: spacing.sds_8 },
    // Close under the rating, which it belongs to.
    students: { marginTop: -spacing.sds_10 },
    badges: { flexDirection: 'row-reverse', gap: spacing.sds_8 },
    facts: {
      gap: spacing.sds_4,
      paddingTop: spacing.sds_12,
      borderTopWidth: border.border_size_1,
      borderColor: color.border.divider,
    },
  });
