/*
 * Builds the styles of the bordered field from the theme, the measures of its size and a few facts
 * about its content. `InputField` layers them: read-only, focus and outcome styles come after the
 * base, so an outcome's border colour wins over that of the focus. Single-line fields centre their
 * text, while text areas start it at the top.
 */
import { StyleSheet } from 'react-native';
import type { Theme } from '../theme/theme';
import { typographyFN } from '../theme/typography';
import type { InputMeasures } from './inputSizes';

interface InputLook {
  measures: InputMeasures;
  isSingleLine: boolean;
  /**
   * With a button the left padding becomes the same `sds_4` as the button's margins above and
   * below, so the space around it is even.
   */
  hasButton: boolean;
  forcePersianNumbers: boolean;
}

export function createInputStyles(
  { color, spacing, border }: Theme,
  { measures, isSingleLine, hasButton, forcePersianNumbers }: InputLook,
) {
  // The line height is taken out of the font so that it can be given back to text areas alone.
  const { lineHeight, ...font } = typographyFN(forcePersianNumbers)[measures.text];

  // The placeholder lies over the text wrapper and must repeat the text's vertical placing. In a
  // medium text area both start 8 below the top; changing one padding alone would make the words
  // jump once typing starts.
  return StyleSheet.create({
    field: {
      width: '100%',
      height: measures.height,
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.sds_8,
      paddingRight: measures.padding,
      paddingLeft: hasButton ? spacing.sds_4 : measures.padding,
      backgroundColor: color.bg.primary,
      borderWidth: border.border_size_1,
      borderColor: color.border.default,
      borderRadius: measures.cornerRadius,
    },
    readOnly: { backgroundColor: color.bg.secondary },
    focused: { borderColor: color.border.select },
    success: { borderColor: color.border.success },
    danger: { borderColor: color.border.danger },
    button: { alignSelf: 'stretch', height: 'auto', marginVertical: spacing.sds_4 },
    textWrapper: { flex: 1, height: '100%' },
    text: {
      flex: 1,
      ...font,
      // A line height would push the text of a single line off its middle.
      ...(isSingleLine ? undefined : { lineHeight }),
      paddingHorizontal: 0,
      paddingVertical: isSingleLine ? 0 : measures.padding,
      color: color.text.primary,
      includeFontPadding: false,
      textAlignVertical: isSingleLine ? 'center' : 'top',
      // The field's border shows the focus.
      outlineWidth: 0,
    },
    placeholder: {
      ...StyleSheet.absoluteFill,
      justifyContent: isSingleLine ? 'center' : 'flex-start',
      paddingTop: isSingleLine ? 0 : measures.padding,
    },
  });
}
