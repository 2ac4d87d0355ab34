/*
 * Draws one folder with a button that adds the course or takes it out, depending on `folder.has`.
 * A press runs `onToggle` through the row's own `useAction`, whose running state swaps the
 * button's content for a spinner and disables it. The row keeps no membership of its own: icon,
 * label and colour change when a new `folder` comes in.
 */
import { AppText, Icon, type Theme, useStyledTheme } from 'design-system';
import { Pressable, StyleSheet, View } from 'react-native';
import { useAction } from '#/core/requests/useAction';
import { t } from '#/texts/t';
import { BrandSpinner } from '#/widgets/BrandSpinner';
import type { Folder } from '../folders/foldersApi';

interface FolderRowProps {
  /**
   * `has` decides between the two looks; a missing title is read out as an empty string.
   */
  folder: Folder;
  /** Puts the course in, or takes it out. */
  onToggle: (folder: Folder) => Promise<void>;
}

/** A folder that a course may be put in. Each is busy for itself. */
export function FolderRow({ folder, onToggle }: FolderRowProps) {
  const styles = useStyledTheme(createFolderRowStyles);
  const { run: toggle, isRunning } = useAction(() => onToggle(folder));
  // `as const` keeps the icon and colour names as literal types instead of widening them to
  // `string`.
  const look = folder.has
    ? ({ label: t('folders.deleteFromFolder'), icon: 'FolderRemove', color: 'danger' } as const)
    : ({ label: t('folders.addToFolder'), icon: 'FolderPlus', color: 'brand' } as const);

  return (
    <View style={styles.row}>
      <AppText numberOfLines={1} style={styles.title}>
        {folder.title}
      </AppText>
      <Pressable
        role="button"
        aria-label={`${look.label} ${folder.title ?? ''}`}
        disabled={isRunning}
        hitSlop={8}
        onPress={() => toggle()}
        style={styles.action}
      >
        {isRunning ? (
          <BrandSpinner size={16} />
        ) : (
          <>
            <Icon name={look.icon} size={16} color={look.color} />
            <AppText variant="Button_sm" color={look.color}>
              {look.label}
            </AppText>
          </>
        )}
      </Pressable>
    </View>
  );
}

/**
 * The title takes the width that the button leaves, so a long name is cut to one line and doesn't
 * push the button out.
 */
const createFolderRowStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_12,
      minHeight: 52,
      borderBottomWidth: 1,
      borderColor: color.border.divider,
    },
    title: { flex: 1 },
    action: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sds_4 },
  });
