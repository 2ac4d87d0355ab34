import { AppImage } from 'design-system';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ProductHorizontalItemLoader } from '#/catalogue/cards/ProductHorizontalItemLoader';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { getLandingImageUrl } from '#/core/product/getLandingImageUrl';
import { createLoaderItems } from '#/core/product/placeholderItems';
import { t } from '#/texts/t';
import { AwaitedContent } from '#/widgets/AwaitedContent';
import { DropDownBox } from '#/widgets/older-kit/DropDownBox';
import { NativeAppText } from '#/widgets/older-kit/NativeAppText';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme } from '#/widgets/older-kit/theme/useTheme';
import { ExpandableText } from './ExpandableText';
import { LandingCourses } from './LandingCourses';
import { LandingFacts } from './LandingFacts';
import { LandingItem } from './LandingItem';
import { isMiddleLanding, useHowToLearn } from './useHowToLearn';

/** A learning path: what it is about, its courses in order, and the paths beside it. */
export const HowToLearnScreen = ({ route: { params } }: ScreenProps<'HowToLearn'>) => (
  // Another path on the open page starts at its top, folded.
  <LearningPath key={params.slug} slug={params.slug} />
);

function LearningPath({ slug }: { slug: string }) {
  const styles = useStyledTheme(createHowToLearnScreenStyles);
  const page = useHowToLearn(slug);
  const scrollView = useRef<ScrollView>(null);
  const coursesTop = useRef(420);
  const { landing, related } = page;

  if (!landing) return <AwaitedContent {...page.request} />;

  const isMiddle = isMiddleLanding(landing);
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
            coursesTop.current = nativeEvent.layout.y;
          }}
        >
          <LandingCourses
            slug={slug}
            onPageChange={() =>
              scrollView.current?.scrollTo({ y: coursesTop.current, animated: true })
            }
          />
        </View>
      )}
      {page.isRelatedLoading && (
        <View style={styles.related}>
          {createLoaderItems(5).map(({ id }) => (
            <ProductHorizontalItemLoader key={id} />
          ))}
        </View>
      )}
      {related.length > 0 && (
        <View style={[styles.related, isMiddle && styles.topics]}>
          <NativeAppText variant="ButtonText" color="onBackground">
            {t(isMiddle ? 'howToLearn.parentLandingListTitle' : 'howToLearn.relatedLandingsTitle')}
          </NativeAppText>
          {related.map((one) => (
            <LandingItem key={one.id} landing={one} onPress={page.openRelated} />
          ))}
        </View>
      )}
      {!!landing.faqs?.length && (
        <DropDownBox
          title={t('howToLearn.yourFAQs')}
          data={landing.faqs}
          renderWithFlatList={false}
          style={styles.questions}
        />
      )}
    </ScrollView>
  );
}

const createHowToLearnScreenStyles = ({ color, spacing }: AppTheme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: color.background },
    head: { gap: spacing.sizeSpacing4, padding: spacing.sizeSpacing4 },
    related: {
      gap: spacing.sizeSpacing4,
      padding: spacing.sizeSpacing4,
      backgroundColor: color.lightBG,
    },
    topics: { marginTop: 24 },
    questions: { padding: spacing.sizeSpacing4 },
  });
