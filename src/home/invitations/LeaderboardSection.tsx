/*
 * Shows a card that leads to the leaderboard page, with a picture and an outlined button. The
 * whole card can be pressed, and the button inside it uses the same handler, so both lead to one
 * place.
 */
import { AppButton, AppText, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { t } from '#/texts/t';
import { useOutsideLink } from '#/widgets/links/useOutsideLink';
import { LeaderboardPicture } from './LeaderboardPicture';

/** Leads to the ranking of the most active learners, on the web site. */
export function LeaderboardSection() {
  const linkTo = useOutsideLink();
  // Holds the props that make an element a link. They are spread on the card before style, so the
  // card's own style wins; the button takes onPress alone.
  const link = linkTo('/leaderboard');
  const styles = useStyledTheme(createLeaderboardSectionStyles);
  return (
    <TouchableOpacity activeOpacity={0.75} {...link} style={styles.card}>
      <View style={styles.texts}>
        <AppText variant="Headline_sm">{t('home.leaderboard.title')}</AppText>
        <AppText variant="Body_sm" color="secondary">
          {t('home.leaderboard.subtitle')}
        </AppText>
        <AppButton
          appearance="outline"
          title={t('home.leaderboard.cta')}
          onPress={link.onPress}
          style={styles.button}
        />
      </View>
      <LeaderboardPicture />
    </TouchableOpacity>
  );
}

/**
 * minHeight keeps the card at 176 or more, and longer texts can still make it grow.
 */
const createLeaderboardSectionStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_8,
      minHeight: 176,
      marginTop: spacing.sds_32,
      marginBottom: spacing.sds_16,
      marginHorizontal: spacing.sds_12,
      padding: spacing.sds_16,
      borderRadius: radius.rounded16,
      backgroundColor: color.bg.infoLight,
    },
    texts: { flex: 1 },
    button: { alignSelf: 'flex-end', marginTop: spacing.sds_12 },
  });
