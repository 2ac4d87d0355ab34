import type { ComponentProps } from 'react';
import { TextLessonHtmlRenderer } from '../html/TextLessonHtmlRenderer';
import { isHtml } from '../html/textDirection';
import { DirectedText } from './DirectedText';

/** A text that the platform sends as HTML or plain. */
export const LessonText = ({ children, ...text }: ComponentProps<typeof DirectedText>) =>
  isHtml(children) ? (
    <TextLessonHtmlRenderer content={children} />
  ) : (
    <DirectedText {...text}>{children}</DirectedText>
  );
