/*
 * Lists one page of a path's courses as numbered cards, with a pager beneath. The rows and paging
 * state come from the parent; kept here is only what decides when to ask the parent to scroll.
 * While a page loads, each row is drawn as a loader in the same frame.
 */
import { Fragment, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ProductHorizontalItem } from '#/catalogue/cards/ProductHorizontalItem';
import { ProductHorizontalItemLoader } from '#/catalogue/cards/ProductHorizontalItemLoader';
import { NativeAppText } from '#/widgets/older-kit/NativeAppText';
import { Pagination } from '#/widgets/older-kit/Pagination';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { palette } from '#/widgets/older-kit/theme/palette';
import { useStyledTheme } from '#/widgets/older-kit/theme/useTheme';
import { Plate } from '#/widgets/Plate';
import { SubscriptionCard } from './SubscriptionCard';
import type { LandingCourseList } from './useLandingCourses';

interface LandingCoursesProps {
  courses: LandingCourseList;
  /** Another page was chosen: its first course should come into view. */
  onPageChange: (isAnimated: boolean) => void;
}

/** What to learn, in which order. */
export function LandingCourses({ courses, onPageChange }: LandingCoursesProps) {
  const styles = useStyledTheme(createLandingCoursesStyles);
  const { rows, isPageLoading, page, pager } = courses;

  // Once more when the page has come, and at once: a shorter one breaks off the scrolling in browsers.
  const isFirstPage = useRef(true);
  // Choosing a page that must load scrolls twice: animated when loading starts, then as a jump
  // when it ends. A page that is there without loading gets the animated scroll alone.
  const wasLoading = useRef(false);
  // The callback is left out of the dependencies on purpose: the screen passes a new function on
  // each render, and listing it would scroll on all of them.
  useEffect(() => {
    const hasCome = wasLoading.current && !isPageLoading;
    // Must follow the comparison above, which needs the previous value, and must also run during
    // the first load.
    wasLoading.current = isPageLoading;
    if (!isFirstPage.current) onPageChange(!hasCome);
  }, [page, isPageLoading]);

  // The subscription card goes before the last row, so a single course has it on top and an empty
  // list has none. The badge shows the row's own number, not its place on this page.
  return (
    <View style={styles.list}>
      {rows.map(({ course, number }, place) =>
        isPageLoading ? (
          <View key={course.id} style={styles.frame}>
            <ProductHorizontalItemLoader />
          </View>
        ) : (
          <Fragment key={course.id}>
            {place === rows.length - 1 && <SubscriptionCard />}
            <View style={styles.frame}>
              <ProductHorizontalItem course={course} />
              <Plate size={24} color={palette.primary06} style={styles.badge}>
                <NativeAppText
                  variant="Caption01"
                  textAlign="center"
                  forcePersianNumbers
                  style={styles.number}
                >
                  {number}
                </NativeAppText>
              </Plate>
            </View>
          </Fragment>
        ),
      )}
      <View style={styles.pages}>
        <Pagination
          {...pager}
          onPageChange={(chosen) => {
            // Set before the pager moves, so the effect that follows already sees it. It never
            // turns back, so returning to the first page scrolls too.
            isFirstPage.current = false;
            pager.onPageChange(chosen);
          }}
        />
      </View>
    </View>
  );
}

/**
 * The badge hangs out by 12 at the top and right, within the frame's right margin of 18.
 */
const createLandingCoursesStyles = ({ color, radii, spacing }: AppTheme) =>
  StyleSheet.create({
    list: { gap: spacing.sizeSpacing4, paddingVertical: spacing.sizeSpacing4 },
    // The number hangs over its corner.
    frame: {
      marginRight: 18,
      marginLeft: spacing.sizeSpacing3,
      borderWidth: 1,
      borderColor: color.border,
      borderRadius: radii.sizeRadiiLg,
    },
    badge: { position: 'absolute', top: -12, right: -12 },
    number: { color: palette.white },
    pages: { alignItems: 'center' },
  });
