/*
 * Draws an instructor's page as one scroll view: a header, a bar of tabs, three titled sections,
 * the band of years and a row of courses. The record, the scroll props and the section refs all
 * come from useInstructor. A pressed tab goes back to it through page.handleClick, and
 * page.activeIndex tells the bar which tab to mark. The numbers given to page.sectionRef must
 * follow the order of the tabs in InstructorSections, with COURSES (3) after 0, 1 and 2.
 */
import { type Theme, useStyledTheme } from 'design-system';
import { ScrollView, StyleSheet, View } from 'react-native';
import { HorizontalProductsList } from '#/catalogue/sections/HorizontalProductsList';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { t } from '#/texts/t';
import { AppHeader } from '#/widgets/AppHeader';
import { AwaitedPage } from '#/widgets/AwaitedPage';
import { stickyScrollView, stickyStyle } from '#/widgets/tab-view/stickySection';
import { InstructorAchievements } from './InstructorAchievements';
import { InstructorEducationResume } from './InstructorEducationResume';
import { InstructorHeader } from './InstructorHeader';
import { InstructorIntroduction } from './InstructorIntroduction';
import { InstructorSection } from './InstructorSection';
import { InstructorSections } from './InstructorSections';
import { InstructorYears } from './InstructorYears';
import { COURSES, useInstructor } from './useInstructor';

/** Who teaches, and what. */
export function InstructorScreen({ route }: ScreenProps<'Instructor'>) {
  const styles = useStyledTheme(createInstructorScreenStyles);
  const page = useInstructor(route.params.instructorId);
  const { instructor } = page;
  const title = t('common.aboutInstructor');

  // No record is there while the request runs, nor when the reply carries no id; AwaitedPage then
  // takes over with the state of the request. The hooks stand above this return, so that their
  // order is the same in every render.
  if (!instructor) return <AwaitedPage title={title} {...page.request} />;
  const { products } = instructor;
  // For the degree, join turns a missing part into an empty string and trim takes off the space
  // left over: undefined and "Professor" give "Professor".
  return (
    <ScrollView {...page.scroll} {...stickyScrollView} showsVerticalScrollIndicator={false}>
      <View>
        <AppHeader back options={{ headerTitle: title }} />
        <InstructorHeader
          name={instructor.name}
          field={instructor.instructor_field}
          degree={[instructor.instructor_degree, instructor.instructor_grade].join(' ').trim()}
          profilePic={instructor.photo}
        />
      </View>
      <View style={stickyStyle}>
        <InstructorSections
          activeIndex={page.activeIndex}
          hasCourses={!!products?.length}
          onClickSectionItem={page.handleClick}
        />
      </View>
      <InstructorSection title={t('instructor.intro')} icon="address-card" ref={page.sectionRef(0)}>
        <InstructorIntroduction instructor={instructor} />
      </InstructorSection>
      <InstructorSection
        title={t('instructor.educationalResume')}
        icon="user-graduate"
        ref={page.sectionRef(1)}
      >
        <InstructorEducationResume instructor={instructor} />
      </InstructorSection>
      <InstructorSection
        title={t('instructor.achievements')}
        icon="user-crown"
        ref={page.sectionRef(2)}
      >
        <InstructorAchievements instructor={instructor} />
      </InstructorSection>
      <InstructorYears years={instructor.years} />
      {products && (
        <HorizontalProductsList
          ref={page.sectionRef(COURSES)}
          title={t('instructor.tutorialOfTeacher')}
          data={products}
          openProductsInNewScreen={false}
          onClickSeeAll={page.seeAllCourses}
          style={styles.courses}
        />
      )}
    </ScrollView>
  );
}

const createInstructorScreenStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    courses: { paddingVertical: spacing.sds_24 },
  });
