/*
 * Lays out one learning path as a single scrolling page fed by useHowToLearn. The head comes
 * first, then the course list, then related paths and questions once the courses are no longer
 * awaited. A middle path has no course list here, and its related paths get another title and a
 * top margin. The screen owns the scroll view, and LandingCourses asks it to scroll when the page
 * of courses changes.
 */
import { AppImage } from 'design-system';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { getLandingImageUrl } from '#/core/product/getLandingImageUrl';
import { t } from '#/texts/t';
import { AwaitedContent } from '#/widgets/AwaitedContent';
import { DropDownBox } from '#/widgets/older-kit/DropDownBox';
import { NativeAppText } from '#/widgets/older-kit/NativeAppText';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme } from '#/widgets/older-kit/theme/useTheme';
import { ExpandableText } from './ExpandableText';
import { LandingCourses } from './LandingCourses';
import { LandingFacts } from './LandingFacts';
import { RelatedLandings } from './RelatedLandings';
import { useHowToLearn } from './useHowToLearn';

/** A learning path: what it is about, its courses in order, and the paths beside it. */
export function HowToLearnScreen({ route }: ScreenProps<'HowToLearn'>) {
  const styles = useStyledTheme(createHowToLearnScreenStyles);
  const page = useHowToLearn(route.params.slug);
  const scrollView = useRef<ScrollView>(null);
  // The 420 serves until the first layout event. A ref is enough, as the value is read only when
  // scrolling and needs no redraw.
  const coursesTop = useRef(420);
  const { landing, isMiddle, courses, related } = page;

  // While there is no landing, the request's state is shown instead. Everything below relies on
  // the landing being there, and the hooks have to stay above this return.
  if (!landing) return <AwaitedContent {...page.request} />;

  return (
    <ScrollView ref={scrollView} showsVerticalScrollIndicator={false} style={styles.page}>
      <AppImage
        source={getLandingImageUrl(landing)}
        placeholder={require('#/assets/images/default_landing.png')}
        aspectRatio={16 / 9}
        resizeMode="cover"
      />
      <View style={styles.head}>
        <NativeAppText role="heading" variant="Headline" color="onBackground">
          {landing.title}
        </NativeAppText>
        <LandingFacts landing={landing} />
        {!!landing.content && <ExpandableText text={landing.content} />}
      </View>
      {!isMiddle && (
        <View
          onLayout={({ nativeEvent }) => {
            // The y is relative to the parent. It works as a scroll offset because this view sits
            // directly in the scroll view's content; wrapping it in another view would break that.
            // Unfolding the text above moves the list, and a new layout event then updates the
            // value.
            coursesTop.current = nativeEvent.layout.y;
          }}
        >
          <LandingCourses
            courses={courses}
            onPageChange={(animated) =>
              scrollView.current?.scrollTo({ y: coursesTop.current, animated })
            }
          />
        </View>
      )}
      {/* Courses that come later would push it out of sight. */}
      {!courses.isAwaited && (
        <>
          <RelatedLandings
            title={t(
              isMiddle ? 'howToLearn.parentLandingListTitle' : 'howToLearn.relatedLandingsTitle',
            )}
            landings={related}
            isLoading={page.isRelatedLoading}
            style={isMiddle && styles.topics}
          />
          {!!landing.faqs?.length && (
            <DropDownBox
              title={t('howToLearn.yourFAQs')}
              data={landing.faqs}
              renderWithFlatList={false}
              style={styles.questions}
            />
          )}
        </>
      )}
    </ScrollView>
  );
}

const createHowToLearnScreenStyles = ({ color, spacing }: AppTheme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: color.background },
    head: { gap: spacing.sizeSpacing4, padding: spacing.sizeSpacing4 },
    topics: { marginTop: 24 },
    questions: { padding: spacing.sizeSpacing4 },
  });
