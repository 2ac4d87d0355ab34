/*
 * Draws an icon as one character of an icon font. The type and name pick a code point from a JSON
 * table; the font family is the same for each type.
 */
import { NativeText } from 'design-system';
import type { StyleProp, TextStyle } from 'react-native';
import codePoints from './icon/codePoints.json';
import { useTheme } from './theme/useTheme';

export type IconName = keyof typeof codePoints.regular;
export type IconType = keyof typeof codePointsByType;

/**
 * "duotone" has no glyphs of its own here: it gives the same ones as "solid".
 */
const codePointsByType = { ...codePoints, duotone: codePoints.solid };

export interface IconProps {
  name: IconName;
  type?: IconType;
  size?: number;
  /**
   * Without it the theme's icon colour is used.
   */
  color?: string;
  /**
   * Comes last, so it wins over size and colour.
   */
  customStyle?: StyleProp<TextStyle>;
  testID?: string;
}

export function Icon({ name, type = 'regular', size = 18, color, customStyle, testID }: IconProps) {
  const { text } = useTheme().color;
  return (
    <NativeText
      testID={testID}
      style={[
        { fontFamily: 'AppIcons', fontSize: size, lineHeight: size, color: color ?? text.icon },
        customStyle,
      ]}
    >
      {String.fromCodePoint(codePointsByType[type][name])}
    </NativeText>
  );
}
