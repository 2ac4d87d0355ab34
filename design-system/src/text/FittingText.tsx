import { useState } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';

/**
 * A text that shrinks once it has turned out too long. Android's search for the size that fits takes up to a
 * seventh from letters that fit already, and leaves specks where a line is higher than its box.
 */
export function FittingText({ style, ...props }: TextProps) {
  // At another size of letters it may fit.
  const drawn = `${StyleSheet.flatten(style)?.fontSize} ${props.children}`;
  const [cut, setCut] = useState<string>();
  const isCut = cut === drawn;
  return (
    <Text
      {...props}
      adjustsFontSizeToFit={isCut}
      onTextLayout={({ nativeEvent: { lines } }) => {
        if (lines.some(({ text }) => text.includes('…'))) setCut(drawn);
      }}
      style={isCut ? [style, { lineHeight: undefined }] : style}
    />
  );
}
