/*
 * Draws one group of files as a title row that unfolds to a second row for its download.
 * useFileBox holds the state and the handlers; the component turns them into icons, labels and
 * presses. A press on the title toggles the group, and a press on the second row downloads the
 * file or, when it is there already, opens the downloads.
 */
import {
  AppText,
  commonStyles,
  Icon,
  type IconName,
  type Theme,
  useStyledTheme,
} from 'design-system';
import { Pressable, StyleSheet, View } from 'react-native';
import type { DownloadLink } from '#/core/records/Product';
import { t } from '#/texts/t';
import { BrandSpinner } from '#/widgets/BrandSpinner';
import { useFileBox } from './useFileBox';

/**
 * Without a downloadItem the title row still toggles, but nothing appears beneath it.
 */
interface FileBoxProps {
  icon: IconName;
  title: string;
  downloadItem?: DownloadLink;
}

/** A group of files, locked for guests; it unfolds to its download. */
export function FileBox({ icon, title, downloadItem }: FileBoxProps) {
  const styles = useStyledTheme(createFileBoxStyles);
  // isOpen is already false for a guest, so the download row needs no login check of its own.
  const box = useFileBox(downloadItem);
  const arrow = box.isOpen ? 'ArrowUp2' : 'ArrowDown2';

  // fileExists picks the handler, the label and the icon of the second row together, so the three
  // must change as one. That row is disabled during a download, which keeps a second press from
  // starting another.
  return (
    <View style={styles.box}>
      <Pressable
        role="button"
        aria-expanded={box.isOpen}
        disabled={!box.isLoggedIn}
        hitSlop={10}
        onPress={box.toggle}
        style={styles.row}
      >
        <View>
          <View style={styles.circle} />
          <Icon name={icon} size={24} color="brand" />
        </View>
        <AppText variant="Title_sm" style={commonStyles.flex1}>
          {title}
        </AppText>
        <Icon name={box.isLoggedIn ? arrow : 'Lock'} size={16} color="secondary" />
      </Pressable>
      {box.isOpen && downloadItem && (
        <Pressable
          role="button"
          disabled={box.downloading}
          onPress={box.fileExists ? box.handleOpenFile : box.handleDownload}
          style={[styles.row, styles.download]}
        >
          <AppText variant="Title_sm" style={commonStyles.flex1}>
            {t(box.fileExists ? 'freeCourse.view' : 'freeCourse.download')}
          </AppText>
          {box.downloading ? (
            <BrandSpinner size={20} />
          ) : (
            <Icon name={box.fileExists ? 'FolderOpen' : 'DownLine1'} size={20} color="brand" />
          )}
        </Pressable>
      )}
    </View>
  );
}

/**
 * The circle is drawn before the icon and so lies behind it; being absolute, it takes no room in
 * the row.
 */
const createFileBoxStyles = ({ border, color, radius, spacing }: Theme) =>
  StyleSheet.create({
    box: {
      gap: spacing.sds_16,
      paddingHorizontal: spacing.sds_16,
      paddingVertical: spacing.sds_10,
      borderWidth: border.border_size_1,
      borderColor: color.border.default,
      borderRadius: radius.rounded8,
    },
    row: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sds_12 },
    circle: {
      position: 'absolute',
      right: -2,
      width: 15,
      height: 15,
      borderRadius: radius.full,
      backgroundColor: color.bg.brandLight,
    },
    download: {
      paddingHorizontal: spacing.sds_8,
      paddingVertical: spacing.sds_10,
      borderRadius: radius.rounded8,
      backgroundColor: color.bg.secondary,
    },
  });
