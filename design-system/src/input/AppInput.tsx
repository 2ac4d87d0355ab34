/*
 * Lays out a whole form field: a label row, the field itself, and a row of messages below. The
 * error and success texts are reduced to one message and one outcome, which colours the message,
 * its icon and the field's border. Props not named here go on to `InputField`, while the variant
 * and size among them also choose the measures of the label and messages.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useReadOut } from '../alert/useReadOut';
import Icon, { type IconName } from '../icon/Icon';
import { AppText } from '../text/AppText';
import { InputField, type InputFieldProps } from './InputField';
import { sizeStyles } from './inputSizes';

/**
 * `outcome` is left out because it is worked out from the two messages.
 */
export interface AppInputProps extends Omit<InputFieldProps, 'outcome'> {
  label?: string;
  /** Marks the label with a star. */
  isRequired?: boolean;
  labelIcon?: IconName;
  helpText?: string;
  successMessage?: string;
  /** Wins over the success message. */
  errorMessage?: string;
  messageIcon?: IconName;
  style?: StyleProp<ViewStyle>;
}

/** A field between its label and what is said of the text. */
export const AppInput = memo(function Input({
  label,
  isRequired,
  labelIcon,
  helpText,
  successMessage,
  errorMessage,
  messageIcon,
  style,
  ...fieldProps
}: AppInputProps) {
  // These are only read here and still reach `InputField` through `fieldProps`, which fills in its
  // own defaults. Both sets of defaults must agree, or the label and messages would be sized for
  // another field than the one drawn.
  const {
    variant = 'input',
    size = 'md',
    disabled = false,
    forcePersianNumbers = true,
  } = fieldProps;
  const measures = sizeStyles[variant][size];
  const labelText = { variant: measures.label, forcePersianNumbers };
  const messageText = { variant: measures.message, forcePersianNumbers };
  // An empty error counts as none: `''` with the success text `free` gives `free` in the success
  // colour.
  const message = errorMessage || successMessage;
  // A disabled field says nothing of its text, and keeps the room for it.
  const hasOutcome = !!message && !disabled;
  // This is `success` even when there is no message at all, so it may be used only together with
  // `hasOutcome`.
  const outcome = errorMessage ? 'danger' : 'success';
  // Gets `false` or an empty text when there is nothing to tell, and its result is spread on the
  // view around the message.
  const readOut = useReadOut(hasOutcome && message, 'status');

  // `aria-label` stands before the spread, so a caller's own name for the field wins over the
  // label; `outcome` stands after it, so nothing in `fieldProps` can replace it.
  return (
    <View style={[styles.box, { gap: measures.gap }, style]}>
      {!!label && (
        <View style={styles.label}>
          {isRequired && (
            <AppText
              {...labelText}
              color={disabled ? 'disable' : 'danger'}
              style={{ marginLeft: measures.requiredMarkMargin }}
            >
              *
            </AppText>
          )}
          <AppText {...labelText} color={disabled ? 'disable' : 'primary'}>
            {label}
          </AppText>
          {labelIcon && (
            <Icon
              name={labelIcon}
              size={measures.labelIconSize}
              color={disabled ? 'disable' : 'tertiary'}
              style={{ marginRight: measures.gap }}
            />
          )}
        </View>
      )}
      <InputField
        aria-label={label || fieldProps.placeholder}
        {...fieldProps}
        outcome={hasOutcome ? outcome : undefined}
      />
      {!!(message || helpText) && (
        <View style={[styles.messages, { marginBottom: measures.gap }]}>
          {hasOutcome && (
            <View {...readOut} style={styles.message}>
              {messageIcon && (
                <Icon name={messageIcon} size={measures.messageIconSize} color={outcome} />
              )}
              <AppText {...messageText} color={outcome} style={styles.messageText}>
                {message}
              </AppText>
            </View>
          )}
          {!!helpText && (
            <AppText
              {...messageText}
              color={disabled ? 'disable' : 'tertiary'}
              style={styles.helpText}
            >
              {helpText}
            </AppText>
          )}
        </View>
      )}
    </View>
  );
});

/**
 * A long message shrinks and wraps within the row, while the help text takes the width that is
 * left.
 */
const styles = StyleSheet.create({
  box: { width: '100%' },
  label: { flexDirection: 'row-reverse', alignItems: 'center' },
  messages: { flexDirection: 'row-reverse', alignItems: 'center', gap: 8 },
  message: { flexDirection: 'row-reverse', alignItems: 'center', gap: 4, flexShrink: 1 },
  messageText: { flexShrink: 1 },
  helpText: { flex: 1 },
});
