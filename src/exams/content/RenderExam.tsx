/*
 * Turns a piece of exam HTML into styled text and pictures through HtmlText, with sizes and fonts
 * the caller may override.
 */
import { AppImage, useTheme } from 'design-system';
import { FAFontNames } from 'design-system/foundation';
import type { TextStyle } from 'react-native';
import { containsPersianLetters } from '#/core/validation/validators';
import { HtmlText } from '#/widgets/html-text/HtmlText';

const FONT_FAMILIES = {
  regular: FAFontNames.Regular,
  medium: FAFontNames.Medium,
  demibold: FAFontNames.DemiBold,
};

interface RenderExamProps {
  /** HTML of the server. */
  content?: string;
  fontFamily?: keyof typeof FONT_FAMILIES;
  textSize?: number;
  lineHeight?: number;
  textWeight?: TextStyle['fontWeight'];
  textColor?: string;
}

/** A question, an option or an explanation of an exam. */
export function RenderExam({
  content = '',
  fontFamily = 'regular',
  textSize = 14,
  lineHeight = 24,
  textWeight = '500',
  textColor,
}: RenderExamProps) {
  const { color } = useTheme();
  // List markers spread this same style, so they follow the font, size and colour of the text.
  const text: TextStyle = {
    fontFamily: FONT_FAMILIES[fontFamily],
    fontSize: textSize,
    lineHeight,
    fontWeight: textWeight,
    color: textColor ?? color.text.primary,
  };

  // Direction is judged by the whole content: text without Persian letters runs left to right, yet
  // stays aligned to the right. Pictures get a fixed 4:1 frame and are fitted whole into it.
  return (
    <HtmlText
      html={content}
      styles={{
        text,
        marker: { ...text, marginHorizontal: 6 },
        tags: {
          b: { text: BOLD },
          strong: { text: BOLD },
          a: { text: { color: color.link.linkDefault } },
        },
      }}
      // An exam of a language course asks in that language.
      flow={{ direction: containsPersianLetters(content) ? 'rtl' : 'ltr', align: 'right' }}
      drawPicture={({ attributes }) => (
        <AppImage source={attributes.src} aspectRatio={4} resizeMode="contain" />
      )}
    />
  );
}

/**
 * Bold is a font family of its own here, not a weight. The constant may stand below the component
 * because it is read at render time, after the module has run.
 */
const BOLD: TextStyle = { fontFamily: FAFontNames.DemiBold };
