/*
 * Draws the title block of a course's page and leaves the rest of the header to one of two detail
 * views. The product's status picks the view, and both take the same props, so the title and the
 * padding around it are kept here once.
 */
import { type Theme, useStyledTheme } from 'design-system';
import { TitleText } from 'design-system/foundation';
import { StyleSheet, View } from 'react-native';
import type { HeaderContentProps } from './HeaderActions';
import { PublishedHeaderDetails } from './PublishedHeaderDetails';
import { UnpublishedHeaderDetails } from './UnpublishedHeaderDetails';

/** The title of a course and what speaks for it at first glance. */
export function HeaderContent(props: HeaderContentProps) {
  const styles = useStyledTheme(createHeaderContentStyles);
  const { title, status } = props.course.product;
  // Any status but 'published' leads to the unpublished view, a missing one included.
  const Details = status === 'published' ? PublishedHeaderDetails : UnpublishedHeaderDetails;

  return (
    <View style={styles.block}>
      <TitleText variant="Headline_md">{title}</TitleText>
      <Details {...props} />
    </View>
  );
}

const createHeaderContentStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    block: {
      paddingTop: spacing.sds_12,
      paddingHorizontal: spacing.sds_16,
      paddingBottom: spacing.sds_24,
      backgroundColor: color.bg.brandLight,
    },
  });
