/*
 * Draws one learning path as a result row: picture with a favourite button, up to three facts and
 * a button that leads to the path's page. The shared frame comes from ResultRow.
 */
import { AppButton, AppImage } from 'design-system';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { CourseFact } from '#/catalogue/cards/CourseFact';
import { FavoriteButton } from '#/catalogue/favorites/FavoriteButton';
import type { FoundLanding } from '#/core/api/exploreApi';
import { type Destination, useAppNavigation } from '#/core/navigation/useAppNavigation';
import { getLandingImageUrl } from '#/core/product/getLandingImageUrl';
import { formatPrice } from '#/core/product/price';
import { t } from '#/texts/t';
import { RESULT_PICTURE, ResultRow } from './ResultRow';

/** A learning path among the results. */
export const ExploreHowToLearnItem = memo(function ExploreHowToLearnItem({
  landing,
}: {
  landing: FoundLanding;
}) {
  const navigation = useAppNavigation();
  // Serves both the link around the row and the button inside it, so the two can't lead to
  // different pages.
  const page: Destination = ['HowToLearn', { slug: landing.slug ?? '' }];
  // The platform fills one figure of each pair, and sends 0 for the other.
  const courses = landing.product_count || landing.subLandingProductCount;
  // Needs || and not ??, since a 0 must give way to the other figure: 0 and 12 give 12. When both
  // are 0 or missing, the fact is left out below.
  const hours = landing.total_time_hour || landing.landingProductHour;
  const students = landing.total_sales;

  // The facts use a ternary with null because a bare 0 left by && would be drawn as text outside a
  // Text, which React Native doesn't allow. The key on FavoriteButton gives it fresh state when a
  // recycled row receives another landing; without it, the button could keep the state of the one
  // before.
  return (
    <ResultRow
      title={landing.title}
      to={page}
      picture={
        <>
          <AppImage
            source={getLandingImageUrl(landing)}
            placeholder={require('#/assets/images/default_landing.png')}
            resizeMode="cover"
            style={RESULT_PICTURE}
          />
          <FavoriteButton
            key={landing.id}
            productId={landing.id}
            defaultState={landing.is_favorite}
            isOnPicture
          />
        </>
      }
    >
      {students ? (
        <CourseFact icon="Graduated" text={t('common.students', { n: formatPrice(students) })} />
      ) : null}
      {courses ? (
        <CourseFact icon="Book" text={t('folders.folderProducts', { n: formatPrice(courses) })} />
      ) : null}
      {hours ? (
        <CourseFact icon="CircleClock1" text={t('course.hour', { n: formatPrice(hours) })} />
      ) : null}
      <AppButton
        title={t('explore.watchTutorialPackage')}
        size="sm"
        appearance="textAction"
        iconLeft="ArrowLeft"
        onPress={() => navigation.navigate(...page)}
        style={styles.action}
      />
    </ResultRow>
  );
});

// Its words, not its empty box, stand at the edge of the row.
const styles = StyleSheet.create({ action: { alignSelf: 'flex-end', marginRight: -10 } });
