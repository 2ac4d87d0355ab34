/*
 * Shows one course as a card with its picture, title and progress, under a header that leads to
 * all of the user's courses. It fetches nothing: the caller passes the loading state, the product
 * and the percentage. Loading is looked at first, then a missing product, and only then is the
 * card drawn. A press on the card opens the course by its id.
 */
import { AppText, Icon, ProgressBar, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { SectionHeader } from '#/catalogue/sections/SectionHeader';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { getProductPngImage } from '#/core/product/getProductPngImage';
import type { Product } from '#/core/records/Product';
import { t } from '#/texts/t';
import { ProductImage } from '#/widgets/ProductImage';
import { MyLatestCourseSkeleton } from './MyLatestCourseSkeleton';

interface MyLatestCourseProps {
  loading: boolean;
  /**
   * Null means that there is no course to show, and the whole block, header included, then
   * disappears.
   */
  product: Product | null;
  /** Of the course, in percent. */
  watchPercent: number;
}

/** The way back into the course that the user watched last. */
export function MyLatestCourse({ loading, product, watchPercent }: MyLatestCourseProps) {
  const navigation = useAppNavigation();
  const styles = useStyledTheme(createMyLatestCourseStyles);
  // Keeps the bar within 0 to 100: -5 becomes 0 and 130 becomes 100. The || 0 is there for NaN,
  // which would pass through Math.max and Math.min unchanged.
  const progress = Math.min(Math.max(watchPercent || 0, 0), 100);

  // Comes before the product check, so a course that is still loading shows the skeleton and not
  // an empty space. Both returns stay below the hooks, which must run on each render.
  if (loading) return <MyLatestCourseSkeleton />;
  if (!product) return null;
  // A short title that is empty or only spaces gives way to the full one. Number drops the zero
  // that toFixed leaves: 42 becomes "42.0" and then 42, while 33.333 becomes 33.3.
  return (
    <View style={styles.block}>
      <SectionHeader
        title={t('common.myCourses')}
        onClickSeeAll={() => navigation.navigate('MainStack', { screen: 'MyCourses', params: {} })}
      />
      <TouchableOpacity
        activeOpacity={0.75}
        accessibilityRole="button"
        onPress={() => navigation.navigate('ProductAccess', { productId: product.id })}
        style={[styles.card, styles.row]}
      >
        <ProductImage uri={getProductPngImage(product)} style={styles.picture} />
        <View style={styles.texts}>
          <AppText variant="Title_sm" numberOfLines={2}>
            {product.ext_title_short?.trim() || product.title}
          </AppText>
          <View>
            <ProgressBar progress={progress} />
            <View style={[styles.row, styles.footer]}>
              <AppText
                variant="Body_xsm"
                color="secondary"
                numberOfLines={1}
                style={styles.percent}
              >
                {t('common.yourProgress', { n: Number(progress.toFixed(1)) })}
              </AppText>
              <View style={styles.row}>
                <AppText variant="Title_xsm" color="brand">
                  {t('access.continueLearning')}
                </AppText>
                <Icon name="ArrowLeft" size={16} color="brand" />
              </View>
            </View>
          </View>
        </View>
      </TouchableOpacity>
    </View>
  );
}

/**
 * The texts are at least as high as the picture, 63, and space-between pushes the progress to the
 * bottom. The percentage may shrink, so a long one is cut before it crowds out the link beside it.
 */
const createMyLatestCourseStyles = ({ border, color, radius, spacing }: Theme) =>
  StyleSheet.create({
    block: { paddingTop: spacing.sds_8, paddingBottom: spacing.sds_16 },
    row: { flexDirection: 'row-reverse', alignItems: 'center' },
    card: {
      gap: spacing.sds_12,
      marginHorizontal: spacing.sds_12,
      padding: spacing.sds_12,
      borderWidth: border.border_size_1,
      borderColor: color.border.card,
      borderRadius: radius.rounded12,
    },
    picture: { width: 112, height: 63, borderRadius: radius.rounded8 },
    texts: { flex: 1, minHeight: 63, justifyContent: 'space-between', gap: spacing.sds_8 },
    footer: { justifyContent: 'space-between', gap: spacing.sds_8, paddingTop: spacing.sds_4 },
    percent: { flexShrink: 1 },
  });
