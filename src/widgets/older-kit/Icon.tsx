import { NativeText } from 'design-system';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import codePoints from './icon/codePoints.json';
import { useTheme } from './theme/useTheme';

export type IconName = keyof typeof codePoints;
export type IconType = 'regular' | 'solid' | 'duotone';

export interface IconProps {
  name: IconName;
  type?: IconType;
  size?: number;
  color?: string;
  customStyle?: StyleProp<TextStyle>;
  testID?: string;
}

export function Icon({ name, type = 'regular', size = 18, color, customStyle, testID }: IconProps) {
  const theme = useTheme();
  return (
    <NativeText
      testID={testID}
      aria-hidden
      allowFontScaling={false}
      style={theme.scaleText(
        StyleSheet.flatten([
          { fontSize: size, lineHeight: size, color: color ?? theme.color.text.icon },
          customStyle,
          styles.glyph,
        ]),
      )}
    >
      {characterOf(name, type)}
    </NativeText>
  );
}

/** Nothing for a name that the font lacks: some come from the server. */
function characterOf(name: IconName, type: IconType): string {
  const codePoint: number | undefined = codePoints[name];
  // An icon's solid drawing follows its regular one; it stands for the one in two tones, too.
  return codePoint ? String.fromCodePoint(codePoint + Number(type !== 'regular')) : '';
}

/** A caller's style of a text may reach its icon: the font stays. */
const styles = StyleSheet.create({
  glyph: { fontFamily: 'AppIcons', fontWeight: 'normal', includeFontPadding: false },
});
