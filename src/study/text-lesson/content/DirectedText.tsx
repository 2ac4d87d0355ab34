import { AppText } from 'design-system';
import type { ComponentProps } from 'react';
import { getTextAlign, isRtlText } from '../html/textDirection';

interface DirectedTextProps extends ComponentProps<typeof AppText> {
  children?: string;
}

/** A plain text that stands and counts the way it reads: an English one at the left, in Latin digits. */
export const DirectedText = ({ children, ...text }: DirectedTextProps) => (
  <AppText textAlign={getTextAlign(children)} forcePersianNumbers={isRtlText(children)} {...text}>
    {children}
  </AppText>
);
