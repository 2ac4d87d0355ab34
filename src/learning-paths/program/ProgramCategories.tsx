/*
 * Shows categories as one long scroll, with chips above that both follow and steer it.
 * `useReadingTabs` ties the two together: it gives the active key to the chips, takes their
 * presses, and watches the scroll and the markers between sections. Which accordions are open is
 * kept here as one set of sub-category ids, changed only through `toggle`.
 */
import { AppText, type Theme, useStyledTheme } from 'design-system';
import { useCallback, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useReadingTabs } from '#/widgets/tab-view/useReadingTabs';
import { ProgramCategoryChips } from './ProgramCategoryChips';
import { ProgramSubCategoryAccordion } from './ProgramSubCategoryAccordion';
import type { ProgramCategory } from './programApi';

/** Sub-categories of the first category that start open. */
const OPEN_AT_FIRST = 3;

/** Chips that follow the reading, over the categories with their courses. */
export function ProgramCategories({ categories }: { categories: readonly ProgramCategory[] }) {
  const styles = useStyledTheme(createProgramCategoriesStyles);
  const { activeKey, openSection, sectionRef, scroll } = useReadingTabs(
    categories.map(({ id }) => id),
    { room: 0, reads: 'last reached' },
  );
  // The initializer runs on the first render only, so a later change of `categories` leaves the
  // open ones as they are. With sub-categories 11, 12, 13 and 14 in the first category, 11 to 13
  // start open; without any, the set is empty.
  const [openIds, setOpenIds] = useState<ReadonlySet<number>>(
    () => new Set((categories[0]?.subCategories ?? []).slice(0, OPEN_AT_FIRST).map(({ id }) => id)),
  );
  // Always the same function: the accordions redraw only when they open or close.
  const toggle = useCallback(
    (id: number, isOpen: boolean) =>
      setOpenIds((current) => {
        // Copied because React compares state by identity: changing `current` and returning it
        // would bring no redraw.
        const ids = new Set(current);
        if (isOpen) ids.add(id);
        else ids.delete(id);
        return ids;
      }),
    [],
  );

  // Each category adds exactly three direct children to the scroll view: marker, banner and
  // content. The banners therefore sit at 1, 4, 7 and so on, which is what `place * 3 + 1` gives.
  // Adding a child, leaving one out or wrapping the three in a view would make the wrong ones
  // stick.
  return (
    <>
      <ProgramCategoryChips categories={categories} activeId={activeKey} onSelect={openSection} />
      <ScrollView
        {...scroll}
        showsVerticalScrollIndicator={false}
        stickyHeaderIndices={categories.map((_, place) => place * 3 + 1)}
      >
        {/* In one list. The banner sticks; what marks its place doesn't. */}
        {categories.flatMap((category) => [
          <View key={`place ${category.id}`} ref={sectionRef(category.id)} />,
          <View key={`banner ${category.id}`} style={styles.strip}>
            <View style={styles.banner}>
              <AppText variant="Title_md_demibold" textAlign="center">
                {category.name}
              </AppText>
            </View>
          </View>,
          <View key={category.id} style={styles.content}>
            {category.subCategories?.map((one) => (
              <ProgramSubCategoryAccordion
                key={one.id}
                subCategory={one}
                isOpen={openIds.has(one.id)}
                onToggle={toggle}
              />
            ))}
          </View>,
        ])}
      </ScrollView>
    </>
  );
}

/**
 * The strip has a background of its own, so courses that scroll beneath a stuck banner don't show
 * through around it.
 */
const createProgramCategoriesStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    strip: {
      paddingHorizontal: spacing.sds_16,
      paddingVertical: spacing.sds_8,
      backgroundColor: color.bg.primary,
    },
    banner: {
      padding: spacing.sds_12,
      borderRadius: radius.rounded12,
      backgroundColor: color.bg.brandLight,
    },
    content: { gap: spacing.sds_8, padding: spacing.sds_16, paddingTop: 0 },
  });
