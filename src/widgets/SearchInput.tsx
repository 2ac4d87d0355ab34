/*
 * Draws a search field with a magnifier at its right end and, at its left, either a spinner or a
 * button that empties it. The text belongs to the owner, which gets changes through `onChangeText`
 * and hands them back as `value`. Focus is tracked here only to colour the border and the
 * magnifier, and the owner's own focus handlers go through the same hook.
 */
import { Icon, type IconName, Spinner, type Theme, useStyledTheme, useTheme } from 'design-system';
import { FAFontNames, MAX_TEXT_SCALE, TextField, useFocus } from 'design-system/foundation';
import type { Ref } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { t } from '#/texts/t';

interface SearchInputProps extends Omit<TextInputProps, 'style'> {
  /** Takes the place of emptying the text through `onChangeText`. */
  onClear?: () => void;
  /**
   * Shows the spinner in place of the clear button, even while there is text.
   */
  loading?: boolean;
  magnifyIcon?: IconName;
  clearIcon?: IconName;
  size?: keyof typeof sizes;
  /** Keeps the sheet that the field stands in above the keyboard. */
  inSheet?: boolean;
  inputRef?: Ref<TextInput>;
  style?: StyleProp<ViewStyle>;
  inputContainerStyle?: StyleProp<ViewStyle>;
}

/**
 * `side` is the padding at both ends of the field, and `suffixSide` replaces it at the left while
 * a spinner or clear button stands there. `magnifier` and `suffix` are icon sizes.
 */
const sizes = {
  sm: { height: 33, font: 10, magnifier: 16, suffix: 16, radius: 4, side: 8, suffixSide: 36 },
  md: { height: 40, font: 12, magnifier: 20, suffix: 18, radius: 6, side: 8, suffixSide: 40 },
  lg: { height: 48, font: 14, magnifier: 24, suffix: 20, radius: 8, side: 10, suffixSide: 44 },
};

/**
 * The remaining input props are spread after the defaults, so a caller can replace `returnKeyType`
 * or `aria-label`, but before `value`, `onChangeText`, the focus handlers and the text style,
 * which they can't override.
 */
export function SearchInput({
  value = '',
  onChangeText,
  onClear,
  onFocus,
  onBlur,
  loading = false,
  magnifyIcon = 'Search',
  clearIcon = 'IconlyCloseRemove',
  size = 'md',
  inSheet = false,
  inputRef,
  placeholder,
  style,
  inputContainerStyle,
  ...textInputProps
}: SearchInputProps) {
  const { color } = useTheme();
  const styles = useStyledTheme(createSearchInputStyles);
  // `onFocus` and `onBlur` are taken out of the rest props and handed over here, since
  // `focusHandlers` come last on the field and would otherwise replace them.
  const [isFocused, focusHandlers] = useFocus({ onFocus, onBlur });
  const { height, font, magnifier, suffix, radius, side, suffixSide } = sizes[size];
  // The suffix lies over the field and takes no room in its row, so the text must be kept clear by
  // padding: for `md` the left side goes from 8 to 40 as soon as there is text or loading starts.
  const hasSuffix = loading || !!value;

  return (
    <View style={[{ height }, style]}>
      <View
        style={[
          styles.field,
          { borderRadius: radius, paddingRight: side, paddingLeft: hasSuffix ? suffixSide : side },
          isFocused && styles.focused,
          inputContainerStyle,
        ]}
      >
        <TextField
          inSheet={inSheet}
          maxFontSizeMultiplier={MAX_TEXT_SCALE}
          ref={inputRef}
          role="searchbox"
          aria-label={placeholder}
          returnKeyType="search"
          placeholder={placeholder}
          placeholderTextColor={color.text.placeholder}
          {...textInputProps}
          value={value}
          onChangeText={onChangeText}
          {...focusHandlers}
          style={[styles.text, { fontSize: font, lineHeight: font + 4 }]}
        />
        <Icon name={magnifyIcon} size={magnifier} color={isFocused ? 'secondary' : 'tertiary'} />
      </View>
      {hasSuffix && (
        <View style={styles.suffix}>
          {loading ? (
            <Spinner size={suffix} color={color.text.primary} />
          ) : (
            <Pressable
              role="button"
              aria-label={t('common.clear')}
              hitSlop={8}
              onPress={onClear ?? (() => onChangeText?.(''))}
            >
              <Icon name={clearIcon} size={suffix} color="secondary" />
            </Pressable>
          )}
        </View>
      )}
    </View>
  );
}

/**
 * `minWidth: 0` lets a browser's input shrink below its natural width, so that it doesn't push the
 * magnifier out.
 */
const createSearchInputStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    field: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.sds_8,
      overflow: 'hidden',
      borderWidth: 1,
      borderColor: color.border.default,
      backgroundColor: color.bg.primary,
    },
    focused: { borderColor: color.border.select },
    text: {
      flex: 1,
      minWidth: 0,
      height: '100%',
      padding: 0,
      color: color.text.primary,
      fontFamily: FAFontNames.Regular,
      textAlign: 'right',
      // Else a browser puts the dots of an empty field's placeholder before its first word.
      writingDirection: 'rtl',
      textAlignVertical: 'center',
      includeFontPadding: false,
    },
    suffix: {
      position: 'absolute',
      top: 0,
      bottom: 0,
      left: spacing.sds_12,
      justifyContent: 'center',
    },
  });
