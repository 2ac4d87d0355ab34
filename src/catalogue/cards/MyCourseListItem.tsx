/*
 * Draws one owned course as a bordered card with its picture, facts, progress and a way to go on
 * learning. The card and its text button share one press handler, which opens the course unless
 * the list takes the press over. The button on the picture has handlers of its own and serves
 * adding to a folder, removing and selecting alike. The item is memoized, so it is spared a redraw
 * only while its list hands over the same record and the same callbacks.
 */
import { AppText, Icon, IconButton, ProgressBar, type Theme, useStyledTheme } from 'design-system';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { getDuration } from '#/core/product/getDuration';
import { getInstructorNames } from '#/core/product/getInstructorNames';
import { getProductPngImage } from '#/core/product/getProductPngImage';
import type { ProductCard } from '#/core/records/ProductCard';
import { t } from '#/texts/t';
import { Link } from '#/widgets/links/Link';
import { Plate } from '#/widgets/Plate';
import { ProductImage } from '#/widgets/ProductImage';
import { CourseFact } from './CourseFact';
import { getOwnProgress } from './courseFacts';
import { TextAction } from './TextAction';

interface MyCourseListItemProps {
  /**
   * Compared by identity: a record changed in place doesn't redraw the card.
   */
  item: ProductCard;
  /** What the button on the picture does with the course's folder. */
  folderAction?: 'add' | 'remove' | 'select';
  /**
   * Given without a folderAction, it makes that 'add'. With neither of them the picture has no
   * button.
   */
  onAddToFolder?: (productId: number) => void;
  /** Takes the press on the folder button in place of `onAddToFolder`. */
  onFolderActionPress?: (item: ProductCard) => void;
  /**
   * Colours the border. Together with 'select' it also puts a check mark in place of the folder
   * button, and that mark takes no press of its own.
   */
  isSelected?: boolean;
  /** Takes the press on the card, which else opens the course. */
  onPressOverride?: (item: ProductCard) => void;
  /**
   * Counts the progress as 0, so the bar and the percentage go, and the text button offers to
   * start even a course that is half done.
   */
  hideProgress?: boolean;
  /**
   * Takes away the whole footer, the percentage included; the bar above it stays.
   */
  hideFooterAction?: boolean;
}

/** A course that the user owns, as wide as its list. */
export const MyCourseListItem = memo(function MyCourseListItem({
  item,
  onAddToFolder,
  folderAction = onAddToFolder && 'add',
  onFolderActionPress,
  isSelected = false,
  onPressOverride,
  hideProgress = false,
  hideFooterAction = false,
}: MyCourseListItemProps) {
  const styles = useStyledTheme(createMyCourseListItemStyles);
  const navigation = useAppNavigation();
  // At 0 there is no bar and the button says start; at 40 there are the bar, the percentage and a
  // button to continue; at 100 the bar and the percentage stay, but the button goes.
  const progress = hideProgress ? 0 : getOwnProgress(item);

  // The text button in the footer calls this too, so an override, such as one that selects the
  // card, takes that press as well.
  const open = () => {
    if (onPressOverride) onPressOverride(item);
    else navigation.navigate('ProductAccess', { productId: item.id });
  };

  return (
    <Link onPress={open} style={[styles.card, isSelected && styles.selected]}>
      <View style={styles.picture}>
        <ProductImage uri={getProductPngImage(item)} style={styles.image} />
        {folderAction === 'select' && isSelected ? (
          <Plate size={24} color="brand" style={styles.folder}>
            <Icon name="FolderCheckFill" size={14} color="onBrand" />
          </Plate>
        ) : (
          folderAction && (
            <IconButton
              icon={folderAction === 'remove' ? 'FolderRemove' : 'FolderPlus'}
              size="sm"
              customColor={folderAction === 'remove' ? 'danger' : 'alwaysBlack'}
              accessibilityLabel={`${t(folderAction === 'remove' ? 'folders.deleteFromFolder' : 'folders.addToFolder')} ${item.title ?? ''}`}
              onPress={() =>
                onFolderActionPress ? onFolderActionPress(item) : onAddToFolder?.(item.id)
              }
              style={[styles.folder, styles.plate]}
            />
          )
        )}
      </View>
      <View style={styles.texts}>
        <AppText variant="Title_sm" numberOfLines={2}>
          {item.title}
        </AppText>
        {!!item.instructors?.length && (
          <CourseFact icon="Userboard" text={getInstructorNames(item)} />
        )}
        {item.duration && <CourseFact icon="CircleClock1" text={getDuration(item.duration)} />}
        {progress > 0 && <ProgressBar progress={progress} />}
        {!hideFooterAction && (
          <View style={styles.footer}>
            {progress < 100 && (
              <TextAction
                title={t(progress > 0 ? 'access.continueLearning' : 'access.startLearning')}
                onPress={open}
              />
            )}
            <AppText
              variant="Body_xxsm"
              color="secondary"
              numberOfLines={1}
              style={styles.progress}
            >
              {progress > 0 && t('common.yourProgress', { n: progress })}
            </AppText>
          </View>
        )}
      </View>
    </Link>
  );
});

/**
 * The reversed row puts the picture right of the texts. The folder style is shared by the check
 * mark and the button, so both sit in the same corner of the picture, and the empty progress text
 * still fills the footer beside its button.
 */
const createMyCourseListItemStyles = ({ border, color, radius, spacing }: Theme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row-reverse',
      gap: spacing.sds_12,
      padding: spacing.sds_12,
      borderWidth: border.border_size_1,
      borderColor: color.border.divider,
      borderRadius: radius.rounded12,
      backgroundColor: color.bg.primary,
    },
    selected: { borderColor: color.border.brand },
    picture: { width: 112, height: 84 },
    image: { height: '100%', borderRadius: radius.rounded8 },
    folder: { position: 'absolute', top: spacing.sds_4, right: spacing.sds_4 },
    plate: { backgroundColor: color.bg.overlayWhite },
    texts: { flex: 1, gap: spacing.sds_4 },
    footer: { flexDirection: 'row', alignItems: 'center', gap: spacing.sds_4 },
    progress: { flex: 1 },
  });
