import {
  MAX_TEXT_SCALE,
  TextField,
  useFocus,
  useReadOut,
  useTyping,
} from 'design-system/foundation';
import { type ReactNode, type Ref, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { AppText } from './AppText';
import type { IconName, IconType } from './Icon';
import { FieldEnd } from './input/FieldEnd';
import { FloatingPlaceholder } from './input/FloatingPlaceholder';
import { fieldColors } from './input/fieldColors';
import type { AppTheme } from './theme/appTheme';
import { useStyledTheme, useTheme } from './theme/useTheme';

export interface InputProps extends Omit<TextInputProps, 'style'> {
  /** A flat field hides its placeholder behind the text, the others float it onto their border. */
  mode?: 'flat' | 'outlined' | 'text-area';
  hasFloatPlaceholder?: boolean;
  label?: string;
  disabled?: boolean;
  errorMessage?: string;
  /** Shows `errorMessage` as good news. */
  successStatus?: boolean;
  /** Stands at the right end, in place of `iconRight`. */
  prefixComponent?: ReactNode;
  /** Stands at the left end, in place of `iconLeft`. */
  suffixComponent?: ReactNode;
  iconRight?: IconName;
  iconLeft?: IconName;
  iconStyle?: IconType;
  /** Draws typed digits with Persian shapes; the value keeps them as typed. */
  forcePersianNumbers?: boolean;
  /** Takes a code, as of a coupon, and gives its digits as Latin ones. */
  isCode?: boolean;
  /** Keeps the sheet that the field stands in above the keyboard. */
  inSheet?: boolean;
  inputRef?: Ref<TextInput>;
  style?: StyleProp<ViewStyle>;
}

/** How far an icon reaches into the field, with the space behind it. */
const ICON_END = 40;

export function Input({
  mode,
  value,
  defaultValue,
  onChangeText,
  onFocus,
  onBlur,
  placeholder,
  hasFloatPlaceholder = true,
  label,
  disabled = false,
  errorMessage,
  successStatus = false,
  prefixComponent,
  suffixComponent,
  iconRight,
  iconLeft,
  iconStyle,
  forcePersianNumbers = false,
  isCode = false,
  textAlign = 'right',
  inSheet = false,
  inputRef,
  style,
  testID,
  ...textInputProps
}: InputProps) {
  const { color } = useTheme();
  const styles = useStyledTheme(createInputStyles);
  const [suffixEnd, setSuffixEnd] = useState(ICON_END);
  const [isFocused, focusHandlers] = useFocus({ onFocus, onBlur });
  // What was typed counts until the owner starts the field anew with another text.
  const [typed, setTyped] = useState({ over: defaultValue, text: defaultValue });
  const typing = useTyping({
    value,
    isCode,
    onChangeText(text) {
      setTyped({ over: defaultValue, text });
      onChangeText?.(text);
    },
  });
  const hasText = !!(value ?? (typed.over === defaultValue ? typed.text : defaultValue));

  const isFlat = mode === 'flat';
  const isTextArea = mode === 'text-area';
  const isGrowing = !isTextArea && textInputProps.multiline;
  const outcome = errorMessage ? (successStatus ? 'success' : 'error') : undefined;
  const readOut = useReadOut(errorMessage, 'status');
  const colors = fieldColors(color.input, { isFlat, isFocused, disabled, outcome });

  return (
    <View testID={testID} style={style}>
      {!!label && (
        <AppText testID="label" variant="Caption01" color="onBackground" style={styles.label}>
          {label}
        </AppText>
      )}
      <View
        testID="container"
        style={[
          styles.field,
          isTextArea && styles.textArea,
          isGrowing && styles.growing,
          { backgroundColor: colors.background },
          (isTextArea || mode === 'outlined') && { borderWidth: 1, borderColor: colors.border },
        ]}
      >
        <FieldEnd
          side="left"
          component={suffixComponent}
          icon={iconLeft}
          onLayout={({ nativeEvent: { layout } }) => setSuffixEnd(layout.x + layout.width)}
          type={iconStyle}
          color={colors.iconLeft}
        />
        <TextField
          inSheet={inSheet}
          maxFontSizeMultiplier={MAX_TEXT_SCALE}
          testID="textInput"
          ref={inputRef}
          aria-label={label || placeholder}
          multiline={isTextArea}
          editable={!disabled}
          value={value}
          defaultValue={defaultValue}
          // The dots at its end belong at the left, as the text runs.
          placeholder={isTextArea && placeholder ? `${placeholder}\u200F` : undefined}
          placeholderTextColor={color.text.icon}
          {...typing}
          {...textInputProps}
          {...focusHandlers}
          style={[
            styles.text,
            isTextArea && styles.textAreaText,
            isGrowing && growingText,
            forcePersianNumbers && styles.persianDigits,
            { color: colors.text, textAlign },
          ]}
        />
        {hasFloatPlaceholder && !isTextArea && !(isFlat && hasText) && (
          <FloatingPlaceholder
            // A phone's screen reader says a field's name only while that is empty.
            aria-hidden={!hasText && !label}
            isFloating={hasText || (isFocused && mode === 'outlined')}
            color={colors.placeholder}
            backgroundColor={colors.background}
            right={prefixComponent ? 48 : iconRight ? 40 : 12}
            left={Math.max(suffixEnd, ICON_END)}
          >
            {placeholder}
          </FloatingPlaceholder>
        )}
        <FieldEnd
          side="right"
          component={prefixComponent}
          icon={iconRight}
          type={iconStyle}
          color={colors.iconRight}
        />
      </View>
      {!!errorMessage && (
        <AppText
          testID="errorHint"
          {...readOut}
          variant="Caption01"
          color={successStatus ? color.input.hintSuccess : color.input.hintError}
          style={styles.message}
        >
          {errorMessage}
        </AppText>
      )}
    </View>
  );
}

/** As high as its lines, up to six. A browser needs to be told. */
const growingText = {
  height: 'auto',
  maxHeight: 148,
  paddingVertical: 8,
  fieldSizing: 'content',
} as TextStyle;

const createInputStyles = ({ spacing, radii, typography }: AppTheme) => {
  const { lineHeight, ...font } = typography.Body01;
  return StyleSheet.create({
    label: {
      marginTop: 10,
      marginBottom: spacing.sizeSpacing2,
      marginHorizontal: spacing.sizeSpacing1,
    },
    field: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      height: 48,
      paddingHorizontal: spacing.sizeSpacing3,
      borderRadius: radii.sizeRadiiLg,
    },
    growing: { height: 'auto', minHeight: 48 },
    textArea: { height: 'auto', minHeight: 111, alignItems: 'flex-start' },
    // A line height would push the text of a single line off its middle.
    text: {
      ...font,
      flex: 1,
      // A browser's field would keep its own width in a narrow row.
      minWidth: 0,
      height: '100%',
      padding: 0,
      textAlignVertical: 'center',
      includeFontPadding: false,
    },
    textAreaText: {
      lineHeight,
      alignSelf: 'stretch',
      height: 'auto',
      minHeight: 109,
      paddingVertical: spacing.sizeSpacing3,
      textAlignVertical: 'top',
    },
    persianDigits: typography.persianDigitFontFamily,
    message: { marginTop: 8, marginRight: 4 },
  });
};
