/*
 * Draws one line of an opened chapter: an icon, a title, perhaps a length, and a sign at the end.
 * `isPreview` alone decides whether the row is a button, how it is coloured and whether it ends in
 * a play sign or a lock.
 */
import { AppText, Icon, type IconName, type Theme, useStyledTheme } from 'design-system';
import { Pressable, StyleSheet } from 'react-native';

interface LessonRowProps {
  icon: IconName;
  title: string;
  /**
   * Left out when missing or empty. The double negation below keeps an empty string from being
   * rendered bare, outside a text.
   */
  length?: string;
  /** Visitors may try it; what is locked can't be pressed. */
  isPreview?: boolean;
  /**
   * Without `isPreview` the row is disabled and this isn't called, even when it is given.
   */
  onPress?: () => void;
}

/** What a chapter holds: a lesson, a text or a file. */
export function LessonRow({ icon, title, length, isPreview = false, onPress }: LessonRowProps) {
  const styles = useStyledTheme(createLessonRowStyles);
  return (
    <Pressable
      role={isPreview ? 'button' : undefined}
      disabled={!isPreview}
      onPress={onPress}
      style={styles.row}
    >
      <Icon name={icon} size={16} color={isPreview ? 'secondary' : 'disable'} />
      <AppText
        variant="Body_sm"
        color={isPreview ? 'primary' : 'secondary'}
        numberOfLines={1}
        style={styles.title}
      >
        {title}
      </AppText>
      {!!length && (
        <AppText variant="Body_sm" color="tertiary">
          {length}
        </AppText>
      )}
      {isPreview ? (
        <Icon name="Play1Fill" size={20} color="brand" />
      ) : (
        <Icon name="Lock" size={20} color="tertiary" />
      )}
    </Pressable>
  );
}

/**
 * The title takes the width that is left and is cut to one line, so the length and the sign keep
 * their places.
 */
const createLessonRowStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    row: {
      minHeight: 44,
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_8,
    },
    title: { flex: 1 },
  });
