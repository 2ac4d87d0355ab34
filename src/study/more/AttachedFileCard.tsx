/*
 * Draws one file as a row with its icon, title and size, and a button that starts the download.
 * The downloader hook is bound to the file's address and tells the row when to show a spinner in
 * place of the button.
 */
import { AppText, commonStyles, Icon, IconButton, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { useDownloader } from '#/offline/downloader/useDownloader';
import { t } from '#/texts/t';
import { BrandSpinner } from '#/widgets/BrandSpinner';
import type { AttachedFile } from './getAttachedFiles';

export function AttachedFileCard({ file }: { file: AttachedFile }) {
  const styles = useStyledTheme(createAttachedFileCardStyles);
  // Each card has its own hook, so one download doesn't turn the other rows into spinners. While
  // it runs the button is gone, and a second press can't start it again. The button's label
  // includes the title, so that a screen reader can tell the rows apart.
  const { downloading, handleDownload } = useDownloader(file.url);

  return (
    <View style={styles.card}>
      <Icon name={file.icon} size={24} color="brand" />
      <AppText variant="Title_sm" style={commonStyles.flex1}>
        {file.title}
        {!!file.size && (
          <AppText variant="Body_xsm" color="secondary">
            {` (${file.size})`}
          </AppText>
        )}
      </AppText>
      {downloading ? (
        <BrandSpinner size={20} />
      ) : (
        <IconButton
          icon="DownLine1"
          accessibilityLabel={`${t('certificate.download')} ${file.title}`}
          onPress={handleDownload}
        />
      )}
    </View>
  );
}

const createAttachedFileCardStyles = ({ border, color, radius, spacing }: Theme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_12,
      paddingHorizontal: spacing.sds_12,
      paddingVertical: spacing.sds_8,
      borderWidth: border.border_size_1,
      borderColor: color.border.default,
      borderRadius: radius.rounded8,
    },
  });
