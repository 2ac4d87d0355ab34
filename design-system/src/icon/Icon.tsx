import { memo } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { type Theme, useTheme } from '../theme/theme';
import type { ICON_NAMES } from './iconNames';
import { characterOf, resolveIconName } from './selection';

const ICON_FONT_NAME = 'Sorvenda';

export type IconName = (typeof ICON_NAMES)[number];

export interface IconProps {
  name: IconName;
  size?: number;
  /** A role of the theme's icon or text colours, or a colour. */
  color?: keyof Theme['color']['icon'] | keyof Theme['color']['text'] | (string & {});
  allowFontScaling?: boolean;
  /** May set another size or colour for the glyph, never another font. */
  style?: StyleProp<TextStyle>;
}

function Icon({ name, size = 20, color, allowFontScaling = true, style }: IconProps) {
  const theme = useTheme();
  const drawnStyle = StyleSheet.flatten<TextStyle>([
    { fontSize: size, color: colorOf(color || 'primary', theme) },
    style,
    {
      fontFamily: ICON_FONT_NAME,
      fontWeight: 'normal',
      lineHeight: size,
      includeFontPadding: false,
      verticalAlign: 'middle',
    },
  ]);

  return (
    <Text
      aria-hidden
      allowFontScaling={false}
      style={allowFontScaling ? theme.scaleText(drawnStyle) : drawnStyle}
    >
      {characterOf(resolveIconName(name))}
    </Text>
  );
}

/** The colour that a role of the theme's icons or texts stands for. */
export function colorOf(color: string, theme: Theme) {
  const icon: Record<string, string> = theme.color.icon;
  const text: Record<string, string> = theme.color.text;
  return icon[color] ?? text[color] ?? color;
}

export default memo(Icon);
