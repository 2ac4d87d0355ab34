/*
 * Draws a row with a wide button that names the current order and a square one that exports the
 * notes. Neither does the work itself: both presses go to the callbacks from the parent, and the
 * label comes from there too.
 */
import { AppText, commonStyles, Icon, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { t } from '#/texts/t';

interface NotesToolbarProps {
  /**
   * Optional because a parent may look the title up and find none; the button then has no text but
   * can still be pressed.
   */
  sortLabel?: string;
  onSortPress: () => void;
  onExportPress: () => void;
}

/** Chooses the order of the notes, and hands them to another app. */
export function NotesToolbar({ sortLabel, onSortPress, onExportPress }: NotesToolbarProps) {
  const styles = useStyledTheme(createNotesToolbarStyles);
  // The sort button is announced by its visible text. The export button has just an icon, so it
  // needs an `accessibilityLabel` for screen readers.
  return (
    <View style={styles.row}>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.7}
        onPress={onSortPress}
        style={[styles.box, styles.sort]}
      >
        <AppText variant="Body_sm" numberOfLines={1} style={commonStyles.flex1}>
          {sortLabel}
        </AppText>
        <Icon name="ArrowDown2" size={16} color="secondary" />
      </TouchableOpacity>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={t('access.notesTab.share')}
        activeOpacity={0.7}
        onPress={onExportPress}
        style={[styles.box, styles.exportButton]}
      >
        <Icon name="Download" size={20} color="secondary" />
      </TouchableOpacity>
    </View>
  );
}

/**
 * `box` gives both buttons the same height and border, and the other two styles add what differs.
 * The export button's width equals that height, which makes it square, and `flex: 1` leaves the
 * rest of the row to the sort button.
 */
const createNotesToolbarStyles = ({ border, color, radius, size, spacing }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row-reverse', gap: spacing.sds_8 },
    box: {
      alignItems: 'center',
      height: size.sds_40,
      borderWidth: border.border_size_1,
      borderColor: color.border.default,
      borderRadius: radius.rounded8,
      backgroundColor: color.bg.primary,
    },
    sort: {
      flex: 1,
      flexDirection: 'row-reverse',
      gap: spacing.sds_8,
      paddingHorizontal: spacing.sds_12,
    },
    exportButton: { justifyContent: 'center', width: size.sds_40 },
  });
