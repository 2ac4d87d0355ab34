/*
 * Draws one instructor as a row that links to their page, and the placeholder for such a row. Both
 * take the photo's size from one constant, so the row keeps its shape when the reply arrives.
 */
import { AppImage, AppText, type Theme, useStyledTheme } from 'design-system';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { CourseFact } from '#/catalogue/cards/CourseFact';
import type { FoundInstructor } from '#/core/api/exploreApi';
import { t } from '#/texts/t';
import { Link } from '#/widgets/links/Link';
import { Plate } from '#/widgets/Plate';
import { SkeletonBlocks } from '#/widgets/SkeletonBlocks';

const PHOTO_SIZE = 72;

/** An instructor among the results; leads to their page. */
export const InstructorHorizontalItem = memo(function InstructorHorizontalItem({
  id,
  full_name,
  degree,
  profile_picture,
  product_count = 0,
}: FoundInstructor) {
  const styles = useStyledTheme(createInstructorHorizontalItemStyles);
  // The route takes its id as text, hence String. Without a picture only the tinted plate shows,
  // and a count that isn't sent reads as 0.
  return (
    <Link to={['Instructor', { instructorId: String(id) }]} style={styles.row}>
      <Plate size={PHOTO_SIZE} color="tertiary">
        {!!profile_picture && (
          <AppImage
            source={profile_picture}
            resizeMode="cover"
            placeholder={null}
            style={StyleSheet.absoluteFill}
          />
        )}
      </Plate>
      <View style={styles.texts}>
        <AppText variant="Headline_xsm" numberOfLines={1}>
          {full_name}
        </AppText>
        <AppText variant="Body_sm" color="secondary" numberOfLines={1}>
          {degree}
        </AppText>
        <CourseFact icon="Book" text={`${product_count} ${t('common.tutorial')}`} />
      </View>
    </Link>
  );
});

/**
 * Each block gives its horizontal offset, top, width, height and radius. The texts start at 104,
 * which is 16 of margin, 72 of photo and 16 of gap; half the photo's size as radius makes a
 * circle. The height is 72 + 32 = 104 too, which leaves 16 above and below the photo.
 */
export const InstructorHorizontalItemLoader = () => (
  <View style={{ height: PHOTO_SIZE + 32 }}>
    <SkeletonBlocks
      blocks={[
        [16, 16, PHOTO_SIZE, PHOTO_SIZE, PHOTO_SIZE / 2],
        [104, 22, 140, 14, 6],
        [104, 46, 180, 12, 6],
        [104, 70, 80, 12, 6],
      ]}
    />
  </View>
);

const createInstructorHorizontalItemStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_16,
      padding: spacing.sds_16,
    },
    texts: { flex: 1 },
  });
