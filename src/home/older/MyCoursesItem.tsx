/*
 * Shows an owned course as a card with picture, title and length, and with optional parts for
 * folders, progress and downloads. The card and the button in its footer share one handler, so
 * both open the same page. Which parts appear depends on the props and on the progress.
 * LegacyHomeScreen passes only a product and a percentage, and so gets the progress footer without
 * folder button or downloads.
 */
import { ProgressBar } from 'design-system';
import { Pressable, StyleSheet, View } from 'react-native';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { getDuration } from '#/core/product/getDuration';
import { getProductPngImage } from '#/core/product/getProductPngImage';
import { getProductShowKey } from '#/core/product/getProductShowKey';
import type { Product } from '#/core/records/Product';
import { t } from '#/texts/t';
import { Link } from '#/widgets/links/Link';
import { AppButton } from '#/widgets/older-kit/AppButton';
import { Icon } from '#/widgets/older-kit/Icon';
import { NativeAppText } from '#/widgets/older-kit/NativeAppText';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme } from '#/widgets/older-kit/theme/useTheme';
import { ProductImage } from '#/widgets/ProductImage';
import { RemoveDownloads } from './RemoveDownloads';

interface MyCoursesItemProps {
  product: Product;
  /** Of the course, in percent. */
  watch_percent?: number;
  /**
   * Its presence is what puts the folder button on the picture; without it there is none. It
   * receives product.id, not the key that opens the course.
   */
  onAddToFolder?: (productId: number) => void;
  /**
   * Off unless asked for, while the progress section is on unless turned off.
   */
  showDownloadSection?: boolean;
  /**
   * Governs the footer with the button and the percentage. The bar above it does not depend on
   * this, and shows as soon as the progress is over 0.
   */
  showProgressSection?: boolean;
}

/** A course of one's own, how far it was watched, and the way on. */
export function MyCoursesItem({
  product,
  watch_percent = 0,
  onAddToFolder,
  showDownloadSection = false,
  showProgressSection = true,
}: MyCoursesItemProps) {
  const styles = useStyledTheme(createMyCoursesItemStyles);
  const navigation = useAppNavigation();
  // Caps the value at the top only, so 130 becomes 100. Zero or less needs no floor, since each
  // use that draws the progress first asks whether it is over 0. At 0 there is no bar and no
  // percentage, and the button says start instead of continue.
  const progress = Math.min(watch_percent, 100);
  // Opens the course by getProductShowKey, whereas the folder and download parts work with
  // product.id. Keep the two apart when changing either.
  const open = () =>
    navigation.navigate('ProductAccess', { productId: getProductShowKey(product) });

  return (
    <Link onPress={open} style={styles.card}>
      <View style={styles.row}>
        <View>
          <ProductImage uri={getProductPngImage(product)} style={styles.picture} />
          {onAddToFolder && (
            <Pressable
              role="button"
              aria-label={t('folders.addToFolder')}
              onPress={() => onAddToFolder(product.id)}
              style={styles.folder}
            >
              <Icon name="folder-heart" size={20} />
            </Pressable>
          )}
        </View>
        <View style={styles.texts}>
          <NativeAppText variant="Caption04" numberOfLines={2}>
            {product.title}
          </NativeAppText>
          <View style={[styles.row, styles.length]}>
            <Icon name="clock-eight" size={16} />
            <NativeAppText variant="Caption01" forcePersianNumbers>
              {getDuration(product.duration ?? 0)}
            </NativeAppText>
          </View>
        </View>
      </View>
      {progress > 0 && <ProgressBar progress={progress} />}
      {showProgressSection && (
        <View style={[styles.row, styles.footer]}>
          <AppButton
            title={t(progress > 0 ? 'course.continueProgram' : 'product.startLearning')}
            iconRight="circle-play"
            variant="text"
            onPress={open}
          />
          {progress > 0 && (
            <NativeAppText variant="Caption01" forcePersianNumbers>
              {t('course.yourProgress', { n: progress })}
            </NativeAppText>
          )}
        </View>
      )}
      {showDownloadSection && <RemoveDownloads productId={product.id} />}
    </Link>
  );
}

/**
 * The folder button is placed absolutely within the View that wraps the picture, so it stays in
 * that corner however tall the texts grow. The row style is shared by the top, the length and the
 * footer; the last two add their own gap or spacing after it.
 */
const createMyCoursesItemStyles = ({ color, palette, radii, spacing }: AppTheme) =>
  StyleSheet.create({
    card: {
      gap: spacing.sizeSpacing2,
      marginVertical: 6,
      marginHorizontal: spacing.sizeSpacing4,
      padding: spacing.sizeSpacing2,
      borderWidth: 1,
      borderColor: palette.zinc03,
      borderRadius: radii.sizeRadiiLg,
    },
    row: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sizeSpacing2 },
    picture: { width: 90, height: 69, borderRadius: radii.sizeRadiiMd },
    folder: { position: 'absolute', top: 4, right: 4, backgroundColor: color.background },
    texts: { flex: 1, gap: spacing.sizeSpacing2 },
    length: { gap: spacing.sizeSpacing1 },
    footer: { justifyContent: 'space-between' },
  });
