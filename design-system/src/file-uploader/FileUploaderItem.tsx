/*
 * Draws one upload as a card whose look depends wholly on `status`. The status picks a row from
 * two tables, one for icons and the result message and one for theme colours, and also decides
 * whether the retry button or the progress bar appears. The card keeps no state: presses go out
 * through the callbacks, and the change comes back as new props.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Icon from '../icon/Icon';
import { AppText } from '../text/AppText';
import { type Theme, useStyledTheme } from '../theme/theme';
import type { UploadItem } from './useFileUploader';

interface FileUploaderItemProps {
  name: string;
  /** In bytes. */
  size?: number;
  status: UploadItem['status'];
  /**
   * From 0 to 100, and drawn only while uploading: 40 gives the text "40%" and a bar that fills
   * 40% of its track.
   */
  progress?: number;
  /**
   * Without it the remove button is still drawn but takes no presses.
   */
  onRemove?: () => void;
  /**
   * Offered only in the `error` state; without it the retry button is drawn disabled.
   */
  onRetry?: () => void;
}

/**
 * Keyed by status, as `createItemColors` is, so a new status needs an entry in both. `as const`
 * keeps the icon names as literals, which the `name` of `Icon` requires.
 */
const looks = {
  uploading: { icon: 'PaperUpload', remove: 'IconlyCloseRemove', result: '' },
  success: {
    icon: 'Documentpaper3lines',
    remove: 'Delete',
    result: 'فایل با موفقیت بارگذاری شد.',
  },
  error: { icon: 'PaperFail', remove: 'Delete', result: 'خطایی در بارگذاری رخ داده است.' },
} as const;

/** A file on its way, with what became of it. */
export function FileUploaderItem({
  name,
  size,
  status,
  progress = 0,
  onRemove,
  onRetry,
}: FileUploaderItemProps) {
  const styles = useStyledTheme(createFileUploaderItemStyles);
  const colors = useStyledTheme(createItemColors)[status];
  const { icon, remove, result } = looks[status];

  // The size is rounded to whole kilobytes but never below 1: 300 bytes round to 0 and show as 1,
  // while 2,600 bytes give 2.54 and show as 3. A size that is unknown or zero leaves the line out.
  return (
    <View style={[styles.box, { backgroundColor: colors.background, borderColor: colors.border }]}>
      <View style={styles.row}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="حذف فایل"
          disabled={!onRemove}
          hitSlop={8}
          onPress={onRemove}
          style={styles.remove}
        >
          <Icon name={remove} size={20} color={colors.remove} />
        </TouchableOpacity>
        <View style={styles.text}>
          {!!result && (
            <AppText variant="Body_sm" color={colors.title}>
              {result}
            </AppText>
          )}
          <AppText variant="Body_sm" color={colors.title}>
            {name}
          </AppText>
          {!!size && (
            <AppText variant="Body_xxsm" color={colors.subtitle} style={styles.size}>
              {Math.max(1, Math.round(size / 1024))} کیلوبایت
            </AppText>
          )}
          {status === 'error' && (
            <TouchableOpacity
              accessibilityRole="button"
              disabled={!onRetry}
              hitSlop={8}
              onPress={onRetry}
              style={styles.retry}
            >
              <Icon name="RefreshLeft" size={18} color={colors.title} />
              <AppText variant="Body_sm" color={colors.title}>
                بارگذاری مجدد
              </AppText>
            </TouchableOpacity>
          )}
        </View>
        <Icon name={icon} size={24} color={colors.icon} />
      </View>
      {status === 'uploading' && (
        <View style={[styles.row, styles.progress]}>
          <AppText variant="Body_xxsm" color={colors.subtitle}>
            {progress}%
          </AppText>
          <View style={styles.track}>
            <View style={[styles.fill, { width: `${progress}%` }]} />
          </View>
        </View>
      )}
    </View>
  );
}

/**
 * Plain colour values rather than a style sheet, since they also go into the `color` props of
 * icons and texts. `title` colours the message, the name and the retry button; `subtitle` colours
 * the size and the percentage.
 */
const createItemColors = ({ color: { bg, border, icon, text } }: Theme) => ({
  uploading: {
    background: bg.primary,
    border: border.default,
    title: text.primary,
    subtitle: text.tertiary,
    icon: icon.tertiary,
    remove: icon.tertiary,
  },
  success: {
    background: bg.brandLight,
    border: border.brand,
    title: text.primary,
    subtitle: text.secondary,
    icon: icon.brand,
    remove: icon.secondary,
  },
  error: {
    background: bg.dangerLight,
    border: border.danger,
    title: text.danger,
    subtitle: text.danger,
    icon: icon.danger,
    remove: icon.danger,
  },
});

/**
 * The text column takes the width left between the two icons. `row-reverse` puts the retry icon,
 * first in the markup, on the side opposite to where a plain row would. The track clips its fill
 * so that the bar stays within the rounded ends.
 */
const createFileUploaderItemStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    box: {
      gap: spacing.sds_12,
      padding: spacing.sds_16,
      borderWidth: 1,
      borderRadius: radius.rounded16,
    },
    row: { flexDirection: 'row', gap: spacing.sds_8 },
    remove: { marginTop: spacing.sds_2, marginRight: spacing.sds_4 },
    text: { flex: 1, alignItems: 'flex-end' },
    size: { marginTop: spacing.sds_4 },
    retry: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_6,
      marginTop: spacing.sds_12,
    },
    progress: { alignItems: 'center' },
    track: {
      flex: 1,
      height: spacing.sds_6,
      overflow: 'hidden',
      borderRadius: radius.full,
      backgroundColor: color.bg.secondary,
    },
    fill: { height: '100%', borderRadius: radius.full, backgroundColor: color.bg.brand },
  });
