/*
 * Draws one note: its time as a badge in Persian digits, a button for its options, an optional
 * step title and the note's HTML. It changes nothing itself; the button passes the note's id up,
 * and the parent decides what opens.
 */
import {
  AppBadge,
  AppText,
  type Theme,
  toPersianDigits,
  useStyledTheme,
  useTheme,
} from 'design-system';
import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { Note } from '#/core/records/Note';
import { RenderQuillHtml } from '#/editor/rendered/RenderQuillHtml';
import { t } from '#/texts/t';
import { Icon } from '#/widgets/older-kit/Icon';

interface NoteCardProps {
  note: Note;
  /**
   * Left out or empty, it draws no line.
   */
  stepTitle?: string;
  /** Gets the note's id. */
  onMorePress: (id: number) => void;
}

/**
 * `memo` skips a redraw while `note`, `stepTitle` and `onMorePress` keep their identity, which
 * spares rendering the HTML again. A parent that passes a new `onMorePress` function on each
 * render loses that gain.
 */
export const NoteCard = memo(function NoteCard({ note, stepTitle, onMorePress }: NoteCardProps) {
  const styles = useStyledTheme(createNoteCardStyles);
  const { color } = useTheme();
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <AppBadge
          label={toPersianDigits(note.time ?? '')}
          size="sm"
          variant="light"
          color="brand"
          appearance="rounded"
        />
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={t('access.notesTab.options')}
          hitSlop={12}
          onPress={() => onMorePress(note.id)}
        >
          <Icon name="ellipsis" size={16} color={color.icon.secondary} />
        </TouchableOpacity>
      </View>
      {!!stepTitle && (
        <AppText variant="Body_xsm" color="secondary" numberOfLines={2}>
          {stepTitle}
        </AppText>
      )}
      <RenderQuillHtml html={note.note} />
    </View>
  );
});

/**
 * In a left-to-right layout `row-reverse` puts the badge, first in the markup, at the right and
 * the options button at the left.
 */
const createNoteCardStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    card: { gap: spacing.sds_8, padding: spacing.sds_16 },
    header: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      justifyContent: 'space-between',
    },
  });
