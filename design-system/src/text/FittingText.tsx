import { type ReactNode, useState } from 'react';
import { Text, type TextProps } from 'react-native';

/**
 * A text that shrinks once it has turned out too long. Android's search for the size that fits takes up to a
 * seventh from letters that fit already, and leaves specks where a line is higher than its box.
 */
export function FittingText({ style, ...props }: TextProps) {
  const { children } = props;
  const [cutText, setCutText] = useState<ReactNode>();
  const isCut = !!cutText && cutText === children;
  return (
    <Text
      {...props}
      adjustsFontSizeToFit={isCut}
      onTextLayout={({ nativeEvent: { lines } }) => {
        if (lines.some(({ text }) => text.includes('…'))) setCutText(children);
      }}
      style={isCut ? [style, { lineHeight: undefined }] : style}
    />
  );
}
