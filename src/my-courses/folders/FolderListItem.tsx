/*
 * Draws one folder as a pressable card with its title, the number of courses in it and an edit
 * button. A press on the card hands the whole folder to `onPress`, and one on the edit button
 * hands it to `onEditPress`, so the owner decides what either does. While `loading` is set, both
 * are disabled and a spinner lies over the card.
 */
import { AppText, Icon, IconButton, type Theme, useStyledTheme } from 'design-system';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { Link } from '#/widgets/links/Link';
import { PageSpinner } from '#/widgets/PageSpinner';
import { Plate } from '#/widgets/Plate';
import type { Folder } from './foldersApi';

interface FolderListItemProps {
  /**
   * Its `title` may be missing, and a missing `size` is shown as 0.
   */
  folder: Folder;
  /** It is being brought up to date, and takes no presses. */
  loading: boolean;
  onPress: (folder: Folder) => void;
  onEditPress: (folder: Folder) => void;
}

/**
 * `memo` compares props one by one by identity, so a card skips redrawing only if the list hands
 * it the same folder object and the same two functions as before.
 */
export const FolderListItem = memo(function FolderListItem({
  folder,
  loading,
  onPress,
  onEditPress,
}: FolderListItemProps) {
  const styles = useStyledTheme(createFolderListItemStyles);
  return (
    <Link
      disabled={loading}
      onPress={() => onPress(folder)}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <View style={styles.top}>
        <Plate size={32} color="secondary">
          <Plate size={24} color="brandLight">
            <Icon name="FolderOpen" size={16} color="brand" />
          </Plate>
        </Plate>
        <IconButton
          icon="Edit"
          size="sm"
          disabled={loading}
          accessibilityLabel={t('folders.editFolder')}
          onPress={() => onEditPress(folder)}
        />
      </View>
      <AppText variant="Title_md_medium" numberOfLines={1}>
        {folder.title}
      </AppText>
      <AppText variant="Body_sm" color="secondary">
        {t('folders.folderProducts', { n: folder.size ?? 0 })}
      </AppText>
      {loading && <PageSpinner size={20} style={styles.overlay} />}
    </Link>
  );
});

/**
 * `overlay` fills the card, and `overflow: 'hidden'` on the card clips it to the rounded corners.
 * The `E6` put after the colour is its alpha, 230 of 255 or about 90%, so the card shows through
 * faintly. This needs `color.bg.primary` to be a six-digit hex colour.
 */
const createFolderListItemStyles = ({ border, color, radius, spacing }: Theme) =>
  StyleSheet.create({
    card: {
      gap: spacing.sds_4,
      padding: spacing.sds_12,
      overflow: 'hidden',
      borderWidth: border.border_size_1,
      borderColor: color.border.card,
      borderRadius: radius.rounded12,
      backgroundColor: color.bg.primary,
    },
    pressed: { backgroundColor: color.bg.secondary },
    top: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      justifyContent: 'space-between',
      marginBottom: spacing.sds_4,
    },
    // White by day, and as dark as the page by night.
    overlay: { ...StyleSheet.absoluteFill, backgroundColor: `${color.bg.primary}E6` },
  });
