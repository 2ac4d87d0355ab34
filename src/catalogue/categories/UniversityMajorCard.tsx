/*
 * Draws one major as a rounded row with its drawing, its title and an arrow, all of it a single
 * link to the study program named by the major's slug.
 */
import { AppText, Icon, type Theme, useStyledTheme, useTheme } from 'design-system';
import { StyleSheet } from 'react-native';
import { Link } from '#/widgets/links/Link';
import { Plate } from '#/widgets/Plate';
import { LineDrawing } from '#/widgets/pictures/LineDrawing';
import type { UniversityMajor } from './universityMajors';

export function UniversityMajorCard({ major }: { major: UniversityMajor }) {
  // LineDrawing is handed the colour's value from the theme, whereas Icon and Plate take a colour
  // by name.
  const { color } = useTheme();
  const styles = useStyledTheme(createUniversityMajorCardStyles);
  return (
    <Link to={['Program', { slug: major.slug }]} style={styles.card}>
      <Plate size={20} color="brandLight">
        <LineDrawing name={major.drawing} size={16} color={color.icon.brand} />
      </Plate>
      <AppText variant="Title_xsm" numberOfLines={1} style={styles.title}>
        {major.title}
      </AppText>
      <Icon name="ArrowLeft2" size={16} color="secondary" />
    </Link>
  );
}

/**
 * The title's flex takes the width that the plate and the arrow leave, which keeps the arrow at
 * the far edge and cuts a long title to its one line.
 */
const createUniversityMajorCardStyles = ({ border, color, radius, spacing }: Theme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_8,
      padding: spacing.sds_8,
      borderWidth: border.border_size_1,
      borderColor: color.border.card,
      borderRadius: radius.full,
      backgroundColor: color.bg.primary,
    },
    title: { flex: 1 },
  });
