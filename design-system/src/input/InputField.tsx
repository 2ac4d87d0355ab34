import { type Ref, useState } from 'react';
import {
  type StyleProp,
  type TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { useBottomSheetContext } from '../bottom-sheet/BottomSheetContext';
import { AppButton, type AppButtonProps } from '../button/AppButton';
import Icon, { type IconName } from '../icon/Icon';
import { AppText } from '../text/AppText';
import { MAX_TEXT_SCALE } from '../text/textScale';
import { useStyledTheme } from '../theme/theme';
import { createInputStyles } from './createInputStyles';
import { type InputOutcome, type InputSize, type InputVariant, sizeStyles } from './inputSizes';
import { TextField } from './TextField';
import { useFocus } from './useFocus';
import { useTyping } from './useTyping';

export interface InputFieldProps extends Omit<TextInputProps, 'style'> {
  variant?: InputVariant;
  size?: InputSize;
  outcome?: InputOutcome;
  iconLeft?: IconName;
  iconRight?: IconName;
  /** A button at the left end, in place of `iconLeft`. */
  buttonProps?: AppButtonProps;
  /** What the typed number counts, at the left end. */
  unit?: string;
  disabled?: boolean;
  /** Whether to use the sheet's own text field; unset, the field looks where it stands. */
  inSheet?: boolean;
  /** Draws digits with Persian shapes; the value keeps them as typed. */
  forcePersianNumbers?: boolean;
  /** Takes a code, as of a coupon, and gives its digits as Latin ones. */
  isCode?: boolean;
  /** Shows a text that can't be changed here, and looks it. What opens a list is `editable={false}`. */
  readOnly?: boolean;
  placeholderTextAlign?: TextInputProps['textAlign'];
  inputRef?: Ref<TextInput>;
  inputContainerStyle?: StyleProp<ViewStyle>;
}

/** The bordered field: the typed text between its icons, or beside its button. */
export function InputField({
  variant = 'input',
  size = 'md',
  outcome,
  iconLeft,
  iconRight,
  buttonProps,
  unit,
  disabled = false,
  inSheet,
  forcePersianNumbers = true,
  isCode = false,
  readOnly,
  textAlign = 'right',
  placeholder,
  placeholderTextAlign = 'right',
  onChangeText,
  onFocus,
  onBlur,
  inputRef,
  inputContainerStyle,
  ...fieldProps
}: InputFieldProps) {
  const [isFocused, focusHandlers] = useFocus({ onFocus, onBlur });
  const [isEmpty, setIsEmpty] = useState(!fieldProps.defaultValue);
  const typing = useTyping({
    value: fieldProps.value,
    isCode,
    onChangeText(text) {
      setIsEmpty(!text);
      onChangeText?.(text);
    },
  });
  const { isInSheet } = useBottomSheetContext();

  const isSingleLine = variant === 'input';
  const measures = sizeStyles[variant][size];
  const hasButton = !!buttonProps;
  const styles = useStyledTheme((theme) =>
    createInputStyles(theme, { measures, isSingleLine, hasButton, forcePersianNumbers }),
  );
  const showsPlaceholder =
    !!placeholder && !isFocused && (fieldProps.value === undefined ? isEmpty : !fieldProps.value);
  const icon = {
    size: measures.iconSize,
    color: disabled ? 'disable' : isFocused ? 'secondary' : 'tertiary',
  };

  return (
    <View
      style={[
        styles.field,
        readOnly && styles.readOnly,
        isFocused && styles.focused,
        outcome && styles[outcome],
        inputContainerStyle,
      ]}
    >
      {isSingleLine && buttonProps && (
        <AppButton size={size} disabled={disabled} style={styles.button} {...buttonProps} />
      )}
      {isSingleLine && !buttonProps && iconLeft && <Icon {...icon} name={iconLeft} />}
      {isSingleLine && !!unit && (
        <AppText variant={measures.text} color="secondary">
          {unit}
        </AppText>
      )}
      <View style={styles.textWrapper}>
        <TextField
          inSheet={inSheet ?? isInSheet}
          maxFontSizeMultiplier={MAX_TEXT_SCALE}
          ref={inputRef}
          editable={!disabled}
          multiline={!isSingleLine}
          readOnly={readOnly}
          {...typing}
          {...fieldProps}
          {...focusHandlers}
          style={[styles.text, { textAlign }]}
        />
        {showsPlaceholder && (
          <View
            // An empty field says its name itself.
            aria-hidden={placeholder === fieldProps['aria-label']}
            style={styles.placeholder}
            pointerEvents="none"
          >
            <AppText
              variant={measures.text}
              forcePersianNumbers={forcePersianNumbers}
              color={disabled ? 'disable' : 'placeholder'}
              textAlign={placeholderTextAlign}
              numberOfLines={isSingleLine ? 1 : undefined}
            >
              {placeholder}
            </AppText>
          </View>
        )}
      </View>
      {isSingleLine && iconRight && <Icon {...icon} name={iconRight} />}
    </View>
  );
}
