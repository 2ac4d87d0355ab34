/*
 * Draws the top row of the explore screen: a back button, and a pressable box that looks like a
 * search field but takes no input. The box repeats the term from the explore context, and a press
 * opens the 'search' layer.
 */
import { AppText, Icon, IconButton, type Theme, useStyledTheme } from 'design-system';
import { Pressable, StyleSheet, View } from 'react-native';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { t } from '#/texts/t';
import { useExplore } from '../ExploreScreenContext';

/** The way back, and a field that opens the search overlay: the text is written there. */
export function SearchHeader() {
  const navigation = useAppNavigation();
  // An empty term counts as none: the box then shows the prompt in the placeholder colour, so both
  // the text and its colour hang on this value.
  const { searchTerm, layers } = useExplore();
  const styles = useStyledTheme(createSearchHeaderStyles);

  // The back press asks canGoBack first, because the screen may be the first in the stack; then
  // the press does nothing.
  return (
    <View style={styles.header}>
      <IconButton
        icon="ArrowRight"
        accessibilityLabel={t('common.back')}
        onPress={() => navigation.canGoBack() && navigation.goBack()}
      />
      <Pressable
        accessibilityRole="search"
        aria-label={t('home.searchCourse')}
        onPress={() => layers.open('search')}
        style={styles.field}
      >
        <Icon name="Search" size={20} color="secondary" />
        <AppText
          variant="Body_sm"
          color={searchTerm ? 'primary' : 'placeholder'}
          numberOfLines={1}
          style={styles.term}
        >
          {searchTerm || t('home.searchCourse')}
        </AppText>
      </Pressable>
    </View>
  );
}

/**
 * The field takes the width the back button leaves, and the term what the icon leaves within it.
 * Together with numberOfLines this cuts a long term short instead of letting it push the row
 * wider.
 */
const createSearchHeaderStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    header: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      paddingLeft: spacing.sds_16,
      paddingRight: spacing.sds_6,
      paddingVertical: spacing.sds_8,
    },
    field: {
      flex: 1,
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_8,
      height: 48,
      paddingHorizontal: spacing.sds_12,
      borderRadius: radius.rounded8,
      backgroundColor: color.bg.secondary,
    },
    term: { flex: 1 },
  });
