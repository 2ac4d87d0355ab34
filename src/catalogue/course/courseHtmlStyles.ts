/*
 * Turns a theme into the styles of an HTML text: a base text, a list marker, an indent and entries
 * by tag. Shared pieces are built first and reused, so a change to one of them reaches several
 * tags. In an entry, text holds the font and colour, and box the spacing, borders and background.
 */
import type { Theme } from 'design-system';
import { ENFontNames } from 'design-system/foundation';
import type { HtmlStyles } from '#/widgets/html-text/HtmlStyles';

/** The look of what the platform writes about a course. */
export function createCourseHtmlStyles(theme: Theme): HtmlStyles {
  const { border, color, spacing, typography } = theme;
  const { fontFamily: medium } = typography.Title_md_medium;
  const { fontFamily: demibold } = typography.Headline_md;

  const text = { ...typography.Body_md, color: color.text.secondary };
  // Serves strong and b as it stands, and lends its font and colour to the headings and to th.
  const strong = { text: { fontFamily: demibold, color: color.text.primary } };
  // Its digits stand as they are written.
  const code = { fontFamily: ENFontNames.Regular, color: color.text.primary };
  // For h4 the call passes 18, 28 and sds_10: letters of 18 on lines of 28 with sds_10 above. The
  // space below is sds_4 at all levels.
  const heading = (fontSize: number, lineHeight: number, marginTop: number) => ({
    text: { ...strong.text, fontSize, lineHeight, fontWeight: 600 } as const,
    box: { marginTop, marginBottom: spacing.sds_4 },
  });
  const list = { box: { marginBottom: spacing.sds_8 } };
  // A cell draws only its right edge. The bottom border of tr and the frame of table supply the
  // rest, so a full border here would double the lines.
  const cell = {
    padding: spacing.sds_8,
    borderRightWidth: border.border_size_1,
    borderColor: color.border.default,
  };

  return {
    text,
    marker: { ...text, marginLeft: spacing.sds_6 },
    listIndent: spacing.sds_20,
    tags: {
      p: { box: { marginBottom: spacing.sds_8 } },
      h1: heading(20, 32, spacing.sds_12),
      h2: heading(20, 32, spacing.sds_12),
      h3: heading(20, 32, spacing.sds_12),
      h4: heading(18, 28, spacing.sds_10),
      h5: heading(16, 24, spacing.sds_8),
      strong,
      b: strong,
      a: { text: { fontFamily: medium, color: color.link.linkDefault } },
      pre: { text: code, box: { marginBottom: spacing.sds_8 } },
      code: { text: code },
      ul: list,
      ol: list,
      img: { box: { marginVertical: spacing.sds_8 } },
      table: {
        box: {
          marginBottom: spacing.sds_8,
          borderWidth: border.border_size_1,
          borderColor: color.border.default,
        },
      },
      tr: { box: { borderBottomWidth: border.border_size_1, borderColor: color.border.default } },
      td: { text: { fontSize: 13 }, box: cell },
      th: {
        text: { ...strong.text, fontSize: 13, fontWeight: 600 },
        box: { ...cell, backgroundColor: color.bg.secondary },
      },
    },
  };
}
