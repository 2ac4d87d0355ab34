/*
 * Shows an instructor's name, the introduction and, when there are any, the research fields under
 * a heading of their own. Both longer texts are HTML and pass through the local Text component,
 * which gives them the same styles.
 */
import { AppText, type Theme, useStyledTheme } from 'design-system';
import { createCourseHtmlStyles } from '#/catalogue/course/courseHtmlStyles';
import { t } from '#/texts/t';
import { HtmlText } from '#/widgets/html-text/HtmlText';
import type { InstructorProfile } from './instructorApi';

/** Who the instructor is, in their own words. */
export function InstructorIntroduction({ instructor }: { instructor: InstructorProfile }) {
  const { name, content, instructor_research_fields: researchFields } = instructor;
  return (
    <>
      <AppText variant="Title_sm">{name}</AppText>
      <Text html={content} />
      {!!researchFields && (
        <>
          <AppText variant="Title_sm">{t('instructor.fields')}</AppText>
          <Text html={researchFields} />
        </>
      )}
    </>
  );
}

const Text = ({ html = '' }: { html?: string }) => (
  <HtmlText html={html} styles={useStyledTheme(createInstructorHtmlStyles)} />
);

/**
 * Starts from the course styles and changes only text. The order counts: Body_sm overrides the
 * course's values, and lineHeight, coming last, overrides the one in Body_sm.
 */
const createInstructorHtmlStyles = (theme: Theme) => {
  const styles = createCourseHtmlStyles(theme);
  return { ...styles, text: { ...styles.text, ...theme.typography.Body_sm, lineHeight: 22 } };
};
