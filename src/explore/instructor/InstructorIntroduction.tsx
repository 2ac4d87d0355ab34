import { AppText, type Theme, useStyledTheme } from 'design-system';
import { createCourseHtmlStyles } from '#/catalogue/course/courseHtmlStyles';
import { useOpenUrl } from '#/core/appConfig/useOpenUrl';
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

function Text({ html = '' }: { html?: string }) {
  const styles = useStyledTheme(createInstructorHtmlStyles);
  const { openUrl } = useOpenUrl();
  return (
    <HtmlText
      html={html}
      styles={styles}
      onLinkPress={(address) => {
        openUrl(address).catch((error) => console.warn('Instructor link error:', error));
      }}
    />
  );
}

const createInstructorHtmlStyles = (theme: Theme) => {
  const styles = createCourseHtmlStyles(theme);
  return { ...styles, text: { ...styles.text, ...theme.typography.Body_sm, lineHeight: 22 } };
};
