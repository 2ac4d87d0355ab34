/*
 * Builds from the theme the styles that HtmlText applies to a lesson: the default text, the list
 * markers and their indent, and for a tag a text style, a box style or both. A few shared pieces
 * are put together by spreading, where the later value wins, so the order within an object
 * matters.
 */
import type { Theme } from 'design-system';
import type { HtmlStyles } from '#/widgets/html-text/HtmlStyles';

/** The look of a lesson's text. */
export function createLessonHtmlStyles(theme: Theme): HtmlStyles {
  const { border, color, radius, spacing, typography } = theme;
  // Just the font families are borrowed from these two styles; sizes are set apart from them.
  const { fontFamily: medium } = typography.Title_md_medium;
  const { fontFamily: demibold } = typography.Headline_md;
  // Kept as one piece so that rules, tables, rows and cells share a colour.
  const line = { borderColor: color.border.default };

  const text = { ...typography.Body_md, color: color.text.secondary };
  // Same type as the default text but in the primary colour; paragraphs, list items, quotes, code
  // and headings start from it.
  const body = { ...text, color: color.text.primary };
  // Has neither size nor colour, so headings and header cells can spread it in and keep their own.
  // The const assertion keeps 600 a literal, which the type of fontWeight asks for, instead of
  // widening it to number.
  const strong = { text: { fontFamily: demibold, fontWeight: 600 } } as const;
  // Used for inline code and for pre; the background is added separately, since pre paints its
  // whole box and inline code just its text.
  const code = { ...body, fontSize: 13, lineHeight: 22 };
  // The strong piece follows body so that its font family wins, and the sizes come last to replace
  // those of body. The margins go to the box, not to the text.
  const heading = (
    fontSize: number,
    lineHeight: number,
    marginTop: number,
    marginBottom: number,
  ) => ({
    text: { ...body, ...strong.text, fontSize, lineHeight },
    box: { marginTop, marginBottom },
  });
  // One object for h5 and h6, which therefore look alike.
  const small = heading(14, 22, spacing.sds_8, spacing.sds_4);
  const list = { box: { marginBottom: spacing.sds_8 } };
  // Draws the right edge alone; a full border would double the lines between neighbouring cells.
  // Header cells spread it and add a background.
  const cell = { padding: spacing.sds_8, borderRightWidth: border.border_size_1, ...line };

  // Entries such as sub, sup and td name just what differs, mostly a smaller font size. In table,
  // tr and hr, the shared line gives the colour and the width beside it decides which edge is
  // drawn.
  return {
    text,
    marker: { ...text, marginHorizontal: spacing.sds_6 },
    listIndent: spacing.sds_20,
    // They were chosen for white paper.
    hasOwnColors: theme.name === 'light',
    tags: {
      p: { text: body, box: { marginBottom: spacing.sds_12 } },
      h1: heading(20, 32, 0, spacing.sds_12),
      h2: heading(18, 28, spacing.sds_16, spacing.sds_8),
      h3: heading(16, 26, spacing.sds_12, spacing.sds_8),
      h4: heading(15, 24, spacing.sds_12, spacing.sds_8),
      h5: small,
      h6: small,
      strong,
      b: strong,
      sub: { text: { fontSize: 10 } },
      sup: { text: { fontSize: 10 } },
      ul: list,
      ol: list,
      li: { text: body },
      hr: {
        box: {
          marginVertical: spacing.sds_16,
          borderTopWidth: border.border_size_1,
          ...line,
        },
      },
      a: { text: { fontFamily: medium, color: color.link.linkDefault } },
      code: { text: { ...code, backgroundColor: color.bg.secondary } },
      pre: {
        text: code,
        box: {
          marginVertical: spacing.sds_12,
          paddingVertical: spacing.sds_12,
          paddingHorizontal: spacing.sds_16,
          overflow: 'hidden',
          borderLeftWidth: 3,
          borderLeftColor: color.border.accent,
          borderRadius: radius.rounded8,
          backgroundColor: color.bg.secondary,
        },
      },
      blockquote: {
        text: body,
        box: {
          marginVertical: spacing.sds_12,
          padding: spacing.sds_16,
          borderRadius: radius.rounded8,
          backgroundColor: color.bg.infoLight,
        },
      },
      table: {
        // The cells and the rows draw the other two edges.
        box: {
          marginBottom: spacing.sds_8,
          borderTopWidth: border.border_size_1,
          borderLeftWidth: border.border_size_1,
          ...line,
        },
      },
      tr: { box: { borderBottomWidth: border.border_size_1, ...line } },
      td: { text: { fontSize: 13 }, box: cell },
      th: {
        text: { ...strong.text, fontSize: 13, color: color.text.primary },
        box: { ...cell, backgroundColor: color.bg.secondary },
      },
    },
  };
}
