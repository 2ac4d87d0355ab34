/*
 * Fills the place of the rows when a search has found nothing: a picture, a title and a link that
 * opens the filter layer. The layers come from the explore context, so it has to be drawn inside
 * that context; ResultList does so through its empty component.
 */
import { AppText, Icon } from 'design-system';
import { Pressable, StyleSheet } from 'react-native';
import { t } from '#/texts/t';
import { PagePlaceholder } from '#/widgets/PagePlaceholder';
import { SearchPicture } from '#/widgets/pictures/SearchPicture';
import { useExplore } from '../ExploreScreenContext';

/** Nothing was found; the filters may be why. */
export function ExploreEmptyState() {
  const { layers } = useExplore();
  return (
    <PagePlaceholder
      image={<SearchPicture />}
      title={t('explore.explorePlaceholderTitle')}
      style={styles.page}
    >
      <Pressable
        role="button"
        hitSlop={8}
        onPress={() => layers.open('filter')}
        style={styles.link}
      >
        <Icon name="ArrowLeft" size={16} color="secondary" />
        <AppText variant="Title_sm" color="secondary">
          {t('explore.explorePlaceholderDesc')}
        </AppText>
      </Pressable>
    </PagePlaceholder>
  );
}

/**
 * The content starts 40 below the top instead of in the middle of the page.
 */
const styles = StyleSheet.create({
  page: { justifyContent: 'flex-start', paddingTop: 40, paddingBottom: 32 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 8 },
});
