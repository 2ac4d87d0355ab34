import { memo, type Ref } from 'react';
import { StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';
import { type Theme, useTheme } from '../theme/theme';
import { FontWeights, type TextVariant, typography, typographyFN } from '../theme/typography';
import { FittingText } from './FittingText';
import { inReadingOrder } from './inReadingOrder';

const latinTypography = typographyFN(false);

export interface AppTextProps extends TextProps {
  ref?: Ref<Text>;
  variant?: TextVariant;
  /** Draws digits with Persian shapes; the characters stay as they are. */
  forcePersianNumbers?: boolean;
  /** A role of the theme's text colours, or a colour. */
  color?: keyof Theme['color']['text'] | (string & {});
  textAlign?: TextStyle['textAlign'];
  fontSize?: number;
  fontWeight?: TextStyle['fontWeight'];
}

export const AppText = memo(function AppText({
  variant = 'Body_md',
  forcePersianNumbers = true,
  color = 'primary',
  textAlign = 'right',
  fontSize,
  fontWeight,
  allowFontScaling = true,
  style,
  children,
  ...textProps
}: AppTextProps) {
  const theme = useTheme();
  const roles: Record<string, string> = theme.color.text;
  const DrawnText = textProps.adjustsFontSizeToFit ? FittingText : Text;
  const drawnStyle = withLoadedFace(
    StyleSheet.flatten<TextStyle>([
      (forcePersianNumbers ? typography : latinTypography)[variant],
      { color: roles[color] ?? color },
      style,
      { textAlign },
      !!fontSize && { fontSize },
      !!fontWeight && { fontWeight },
    ]),
  );

  return (
    <DrawnText
      testID="content"
      {...textProps}
      allowFontScaling={false}
      style={allowFontScaling ? theme.scaleText(drawnStyle) : drawnStyle}
    >
      {inReadingOrder(children)}
    </DrawnText>
  );
});

/** Asked for a weight from 700 on, a phone would drop a loaded font for the system's own bold one. */
function withLoadedFace(style: TextStyle): TextStyle {
  const { fontFamily, fontWeight } = style;
  if (fontWeight !== 'bold' && !(Number(fontWeight) >= 700)) return style;
  return {
    ...style,
    fontFamily: fontFamily?.replace(/regular|medium/, 'demibold'),
    fontWeight: FontWeights.DemiBold,
  };
}
