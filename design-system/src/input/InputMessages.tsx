/*
 * Draws the row below an input, with the outcome message first and the help text after it.
 * Disabling the field removes the message but only mutes the help text.
 */
import { StyleSheet, View } from 'react-native';
import Icon from '../icon/Icon';
import type { IconName } from '../icon/iconNames';
import { AppText } from '../text/AppText';
import type { InputMeasures, InputOutcome } from './inputSizes';

interface InputMessagesProps {
  /** What went right or wrong with the text; a disabled field says nothing of it. */
  message?: string;
  /**
   * Used directly as the colour of both the message and its icon.
   */
  outcome?: InputOutcome;
  icon?: IconName;
  helpText?: string;
  disabled: boolean;
  forcePersianNumbers: boolean;
  measures: InputMeasures;
}

export function InputMessages({
  message,
  outcome,
  icon,
  helpText,
  disabled,
  forcePersianNumbers,
  measures,
}: InputMessagesProps) {
  const text = { variant: measures.message, forcePersianNumbers };

  // The row is drawn even with nothing in it, and its bottom margin still takes room, so a caller
  // that wants no gap must leave the component out.
  return (
    <View style={[styles.row, { marginBottom: measures.gap }]}>
      {!disabled && !!message && (
        <View style={styles.message} aria-live="polite">
          {icon && <Icon name={icon} size={measures.messageIconSize} color={outcome} />}
          <AppText {...text} color={outcome} style={styles.messageText}>
            {message}
          </AppText>
        </View>
      )}
      {!!helpText && (
        <AppText {...text} color={disabled ? 'disable' : 'tertiary'} style={styles.helpText}>
          {helpText}
        </AppText>
      )}
    </View>
  );
}

/**
 * The message may shrink so that a long one wraps instead of pushing the help text out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row-reverse', alignItems: 'center', gap: 8 },
  message: { flexDirection: 'row-reverse', alignItems: 'center', gap: 4, flexShrink: 1 },
  messageText: { flexShrink: 1 },
  helpText: { flex: 1 },
});
