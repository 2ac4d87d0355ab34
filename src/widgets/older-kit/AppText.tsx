import { FittingText, inReadingOrder } from 'design-system/foundation';
import type { Ref } from 'react';
import { StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';
import type { TextColor } from './theme/color';
import { resolveFontFamilyForWeight, withFace } from './theme/fontFace';
import type { TextVariant } from './theme/typography';
import { useTheme } from './theme/useTheme';

export interface AppTextProps extends TextProps {
  ref?: Ref<Text>;
  variant?: TextVariant;
  /** A text role of the theme, or a colour. */
  color?: TextColor | (string & {});
  /** Draws digits with Persian shapes; the characters stay as they are. */
  forcePersianNumbers?: boolean;
  fontWeight?: TextStyle['fontWeight'];
  fontSize?: number;
  textAlign?: TextStyle['textAlign'];
}

/** The text of the older screens. Its alignment comes from `textAlign` alone, never from `style`. */
export function AppText({
  variant = 'Body01',
  color = 'body',
  forcePersianNumbers,
  fontWeight,
  fontSize,
  textAlign = 'right',
  style,
  children,
  ...textProps
}: AppTextProps) {
  const theme = useTheme();
  const textStyle = theme.typography[variant];
  const roles: Record<string, string> = theme.color.text;
  const DrawnText = textProps.adjustsFontSizeToFit ? FittingText : Text;

  const drawnStyle = StyleSheet.flatten<TextStyle>([
    textStyle,
    !!fontWeight && { fontFamily: resolveFontFamilyForWeight(textStyle.fontFamily, fontWeight) },
    { color: roles[color] ?? color },
    forcePersianNumbers && theme.typography.persianDigitFontFamily,
    style,
    !!fontSize && { fontSize },
    !!fontWeight && { fontWeight },
    { textAlign },
  ]);
  return (
    <DrawnText
      testID="content"
      {...textProps}
      allowFontScaling={false}
      style={theme.scaleText(withFace(drawnStyle))}
    >
      {inReadingOrder(children)}
    </DrawnText>
  );
}
