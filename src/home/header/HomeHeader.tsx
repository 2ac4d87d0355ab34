/*
 * Draws the top row of Home: a logo beside a box that looks like a search field but is a button.
 * Nothing is typed here, since a press goes to Explore with both search parameters set. The styles
 * come from the theme, through the creator below the component.
 */
import { AppText, Icon, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { t } from '#/texts/t';
import { Logo } from '#/widgets/Logo';
import { Wordmark } from './Wordmark';

/** The brand, and the way into the search. */
export function HomeHeader() {
  const navigation = useAppNavigation();
  const styles = useStyledTheme(createHomeHeaderStyles);
  const openSearch = () =>
    navigation.navigate('Explore', { startWithSearch: true, showSearch: true });

  return (
    <View style={styles.header}>
      <Logo width={44} height={24} />
      <TouchableOpacity
        activeOpacity={0.75}
        accessibilityRole="search"
        aria-label={t('home.searchPlaceholder')}
        onPress={openSearch}
        style={styles.search}
      >
        <Icon name="Search" size={20} color="secondary" />
        <AppText variant="Body_sm" color="placeholder" numberOfLines={1}>
          {t('home.searchPlaceholderPrefix')}
        </AppText>
        <Wordmark />
      </TouchableOpacity>
    </View>
  );
}

/**
 * The logo keeps its fixed 44 by 24, and flex: 1 gives the search box the rest of the row. In a
 * left-to-right layout row-reverse starts at the right, so the order of the children in the JSX is
 * their order from that side.
 */
const createHomeHeaderStyles = ({ border, color, radius, spacing }: Theme) =>
  StyleSheet.create({
    header: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_8,
      paddingHorizontal: spacing.sds_12,
      paddingVertical: spacing.sds_8,
    },
    search: {
      flex: 1,
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_6,
      minHeight: 44,
      paddingHorizontal: spacing.sds_12,
      borderWidth: border.border_size_1,
      borderColor: color.border.default,
      borderRadius: radius.rounded12,
    },
  });
