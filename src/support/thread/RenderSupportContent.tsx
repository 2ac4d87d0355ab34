/*
 * Renders the HTML of a support answer with the app's fonts and colours. The content first goes
 * through withLinkNames, which fills links that have no text, and then to HtmlText with a style
 * for each tag and a way to draw pictures.
 */
import { AppImage } from 'design-system';
import { ENFontNames } from 'design-system/foundation';
import { HtmlText } from '#/widgets/html-text/HtmlText';
import { useTheme } from '#/widgets/older-kit/theme/useTheme';

/** A link without words shows where it leads. */
const withLinkNames = (html: string) =>
  html.replace(/(<a\s[^<>]*href=["']([^"'<>]+)["'][^<>]*>)\s*(?=<\/a>)/gi, '$1$2');

/** An answer of the support team. */
export function RenderSupportContent({ content = '' }: { content?: string }) {
  const { color, palette, typography } = useTheme();
  const text = {
    ...typography.Body01,
    // "shabnam" under the name that a phone can slant.
    fontFamily: ENFontNames.Regular,
    fontSize: 14,
    lineHeight: 24,
    color: palette.zinc07,
  };

  // An empty link such as <a href="x"></a> becomes <a href="x">x</a>, as otherwise there would be
  // nothing to see or press. List markers spread the digit font after the text style, so that it
  // wins.
  return (
    <HtmlText
      html={withLinkNames(content)}
      styles={{
        text,
        marker: { ...text, ...typography.persianDigitFontFamily, marginHorizontal: 6 },
        tags: {
          p: { text: { fontSize: 12, lineHeight: 20 } },
          b: { text: BOLD },
          strong: { text: BOLD },
          a: { text: { color: color.text.primary, textDecorationLine: 'underline' } },
        },
      }}
      drawPicture={({ attributes }) => (
        <AppImage
          source={attributes.src}
          aspectRatio={16 / 9}
          resizeMode="cover"
          style={{ marginVertical: 8, borderRadius: 8 }}
        />
      )}
    />
  );
}

/**
 * Stands below its use, which works because it is read only when the component renders.
 */
const BOLD = { fontFamily: ENFontNames.DemiBold };
