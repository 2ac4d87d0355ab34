import { IconButton, type Theme, useStyledTheme, useTheme } from 'design-system';
import { FAFontNames, MAX_TEXT_SCALE, TextField } from 'design-system/foundation';
import { useRef } from 'react';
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
import { Icon } from './older-kit/Icon';

interface ExploreSearchInputProps extends Omit<TextInputProps, 'style'> {
  onBackPress: () => void;
  /** Keeps the sheet that the field stands in above the keyboard. */
  inSheet?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The bar of a page or sheet that is there for searching: the way back, and the text. */
export function ExploreSearchInput({
  value,
  onChangeText,
  onBackPress,
  inSheet = false,
  placeholder,
  style,
  ...textInputProps
}: ExploreSearchInputProps) {
  const { color } = useTheme();
  const styles = useStyledTheme(createExploreSearchInputStyles);
  const field = useRef<TextInput>(null);

  const clear = () => {
    onChangeText?.('');
    // Another text follows. In a browser the button has taken the focus.
    field.current?.focus();
  };

  return (
    <View style={[styles.bar, style]}>
      <IconButton icon="ArrowRight" accessibilityLabel={t('common.back')} onPress={onBackPress} />
      <TextField
        inSheet={inSheet}
        maxFontSizeMultiplier={MAX_TEXT_SCALE}
        ref={field}
        role="searchbox"
        aria-label={placeholder}
        placeholder={placeholder}
        placeholderTextColor={color.text.placeholder}
        {...textInputProps}
        value={value}
        onChangeText={onChangeText}
        style={styles.text}
      />
      {!!value && (
        <Pressable
          role="button"
          aria-label={t('common.clear')}
          hitSlop={8}
          onPress={clear}
          style={styles.clear}
        >
          <Icon name="circle-xmark" type="solid" color={color.icon.tertiary} />
        </Pressable>
      )}
    </View>
  );
}

const createExploreSearchInputStyles = ({ color, spacing, typography }: Theme) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      height: 40,
      paddingRight: spacing.sds_6,
      paddingLeft: spacing.sds_12,
      borderBottomWidth: 1,
      borderColor: color.border.default,
    },
    text: {
      flex: 1,
      height: '100%',
      padding: 0,
      fontSize: typography.Body_md.fontSize,
      fontFamily: FAFontNames.Regular,
      color: color.text.primary,
      textAlign: 'right',
      // Else a browser puts the dots of an empty field's placeholder before its first word.
      writingDirection: 'rtl',
      textAlignVertical: 'center',
      includeFontPadding: false,
    },
    clear: { width: 30, height: 40, alignItems: 'center', justifyContent: 'center' },
  });
