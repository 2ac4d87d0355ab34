/*
 * Draws an instructor as one wide link with a portrait, a name and, where there is a real one, a
 * degree. The texts come from the record, with made-up degrees dropped first.
 */
import { AppImage, AppText, Icon, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { getFullName } from '#/core/getFullName';
import type { Instructor } from '#/core/records/Instructor';
import { Link } from '#/widgets/links/Link';
import { Plate } from '#/widgets/Plate';
import { SoftRadialBackground } from '#/widgets/SoftRadialBackground';

/** Who teaches a course; leads to the instructor's page. */
export function InstructorCard({ instructor }: { instructor: Instructor }) {
  // A degree of "word_12" becomes '' and a missing one stays undefined; both leave out the second
  // line, so the name stands alone beside the portrait.
  const styles = useStyledTheme(createInstructorCardStyles);
  const { slug = '', degree, profile_picture } = instructor;
  // The platform fills a missing degree with a name of its own, such as "word_12".
  const subtitle = degree?.startsWith('word') ? '' : degree;

  // The order of the children is also their depth. The soft background comes first to lie under
  // the rest, and the photograph comes after the icon to cover it. With no placeholder of its own,
  // the photograph lets the icon show until it is drawn.
  return (
    <Link to={['Instructor', { instructorId: slug }]} style={styles.card}>
      <SoftRadialBackground />
      <Plate size={64} color="brandLight">
        <Icon name="Profile" size={32} color="onBrandLight" />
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
        <AppText variant="Title_md_demibold" numberOfLines={1}>
          {getFullName(instructor)}
        </AppText>
        {!!subtitle && (
          <AppText variant="Title_sm" color="secondary" numberOfLines={2} style={styles.subtitle}>
            {subtitle}
          </AppText>
        )}
      </View>
      <Icon name="ArrowLeft2" size={16} color="brand" />
    </Link>
  );
}

/**
 * Hiding the overflow cuts the background to the rounded corners. The texts take the width left
 * between the portrait and the arrow.
 */
const createInstructorCardStyles = ({ border, color, radius, spacing }: Theme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_10,
      paddingHorizontal: spacing.sds_16,
      paddingVertical: spacing.sds_20,
      overflow: 'hidden',
      borderWidth: border.border_size_1,
      borderColor: color.border.card,
      borderRadius: radius.rounded12,
    },
    texts: { flex: 1 },
    subtitle: { marginTop: spacing.sds_4 },
  });
