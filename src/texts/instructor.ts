/**
 * Persian texts for a teacher's page. Only `learningTime` has a tag and a placeholder, so it needs
 * `MarkedText` and a value for `year`.
 */
export const instructor = {
  intro: 'معرفی مدرس',
  introduction: 'معرفی',
  fields: 'زمینه‌های پژوهشی',
  educationalResume: 'سوابق تحصیلی',
  achievements: 'دستاوردها',
  tutorials: 'آموزش‌ها',
  tutorialOfTeacher: 'آموزش‌های مدرس',
  tutorialTitle: 'عنوان آموزش',
  studentCount: 'دانشجو',
  tutorialMinutes: 'دقیقه آموزش',
  minutiteStudentInClass: 'دقیقه حضور دانشجویان در کلاس',
  learningTime:
    'تعلیم این تعداد دانشجو در نظام آموزشی رایج نیازمند حداقل <bold>{{year}}</bold> فعالیت آموزشی است',
} as const;
