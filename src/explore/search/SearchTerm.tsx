/*
 * Draws the search overlay from what useSearchTerm hands it: the field on top, then phrases,
 * popular searches or courses in a scroll view. Typing goes through handleChange into an
 * observable that SearchField subscribes to, while the suggestions arrive later as state and
 * redraw the whole overlay. Tapping a phrase or chip submits it as the search; tapping a course
 * submits the written text and opens the course. Visibility belongs to the explore screen's
 * layers, so closing goes through that screen's search function and not through state kept here.
 */
import { AppText, Chip, Icon, type Theme, useStyledTheme } from 'design-system';
import { type ComponentProps, useSyncExternalStore } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { getProductPngImage } from '#/core/product/getProductPngImage';
import { t } from '#/texts/t';
import { ExploreSearchInput } from '#/widgets/ExploreSearchInput';
import { Link } from '#/widgets/links/Link';
import { PagePlaceholder } from '#/widgets/PagePlaceholder';
import { ProductImage } from '#/widgets/ProductImage';
import { ProgressLine } from '#/widgets/ProgressLine';
import { SearchPicture } from '#/widgets/pictures/SearchPicture';
import { SorvModal } from '#/widgets/SorvModal';
import { useExplore } from '../ExploreScreenContext';
import { SuggestionSection } from './SuggestionSection';
import { useSearchTerm } from './useSearchTerm';

/** Covers the results while a search is written, and proposes phrases and courses. */
export function SearchTerm() {
  const { layers } = useExplore();
  // The ways out differ in the term they pass on. Back and submit both hand over the written text,
  // while onRequestClose hands over no changes. With "math" as the current term and "mathe" in the
  // field, back makes the term "mathe" and a request to close passes no new term.
  const search = useSearchTerm();
  const styles = useStyledTheme(createSearchTermStyles);
  // isForTerm chooses between popular searches and courses. A two-letter text is below the minimum
  // of three, so suggest empties keywords and the popular searches show; with three letters they
  // give way once the keyword reply has a true status. courses can still hold the finds of an
  // earlier term while isForTerm is false, which is why its length alone does not decide whether
  // the block shows.
  const { popularKeywords, keywords, courses, isForTerm } = search;

  return (
    <SorvModal
      visible={layers.sheet === 'search'}
      label={t('home.searchCourse')}
      animationType="fade"
      onRequestClose={search.close}
    >
      {search.isLoading && <ProgressLine />}
      <SearchField
        text={search.searchValue}
        onChangeText={search.handleChange}
        onSubmitEditing={search.handleSubmit}
        onBackPress={search.handleBack}
      />
      <ScrollView keyboardShouldPersistTaps="handled" keyboardDismissMode="on-drag">
        {search.showPlaceholder && (
          <PagePlaceholder
            image={<SearchPicture />}
            title={t('explore.placeholderTitle')}
            description={t('explore.placeholderDesc')}
            style={styles.placeholder}
          />
        )}
        {keywords.map((keyword) => (
          <Pressable
            key={keyword}
            role="button"
            onPress={() => search.submit(keyword)}
            style={styles.row}
          >
            <Icon name="Search" size={20} color="tertiary" />
            <AppText numberOfLines={1} style={styles.text}>
              {keyword}
            </AppText>
          </Pressable>
        ))}
        {keywords.length > 0 && <View style={styles.divider} />}
        {!isForTerm && popularKeywords.length > 0 && (
          <SuggestionSection title={t('explore.popularSearches')} icon="Star">
            <View style={styles.chips}>
              {popularKeywords.map((keyword) => (
                <Chip
                  key={keyword}
                  label={keyword}
                  color="default"
                  variant="outline"
                  type="rounded"
                  onPress={() => search.submit(keyword)}
                />
              ))}
            </View>
          </SuggestionSection>
        )}
        {isForTerm && courses.length > 0 && (
          <SuggestionSection title={t('home.popularCourses')} icon="Fire">
            {courses.map((course) => (
              <Link
                key={course.id}
                onPress={() => search.handleCourse(course)}
                style={styles.course}
              >
                <ProductImage uri={getProductPngImage(course)} style={styles.cover} />
                <AppText numberOfLines={1} style={styles.text}>
                  {course.title}
                </AppText>
              </Link>
            ))}
          </SuggestionSection>
        )}
      </ScrollView>
    </SorvModal>
  );
}

interface SearchFieldProps extends ComponentProps<typeof ExploreSearchInput> {
  /**
   * The observable itself and not its current string, so this prop stays the same object while
   * someone types.
   */
  text: ReturnType<typeof useSearchTerm>['searchValue'];
}

/**
 * text is taken out first so that the observable does not reach the input. The other props are
 * spread last, so a caller can override the placeholder or autoFocus.
 */
function SearchField({ text, ...props }: SearchFieldProps) {
  // Subscribing here keeps a keystroke's redraw inside the field; reading the text in SearchTerm
  // would redraw the rows with it. Both functions are passed detached from their object, so they
  // must work without "this".
  const value = useSyncExternalStore(text.subscribe, text.get);
  return (
    <ExploreSearchInput
      value={value}
      placeholder={t('home.searchCourse')}
      returnKeyType="search"
      autoFocus
      {...props}
    />
  );
}

/**
 * row-reverse starts a row at the right with its icon or cover. flex 1 gives the text the width
 * that is left, so a long phrase or title is cut to its one line instead of pushing the picture
 * out.
 */
const createSearchTermStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    placeholder: { paddingVertical: spacing.sds_24 },
    row: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_12,
      paddingHorizontal: spacing.sds_16,
      paddingVertical: spacing.sds_8,
    },
    text: { flex: 1 },
    divider: {
      height: 1,
      marginHorizontal: spacing.sds_16,
      marginVertical: spacing.sds_8,
      backgroundColor: color.border.divider,
    },
    chips: { flexDirection: 'row-reverse', flexWrap: 'wrap', gap: spacing.sds_8 },
    course: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sds_12 },
    cover: { width: 40, height: 40, borderRadius: radius.rounded4 },
  });
