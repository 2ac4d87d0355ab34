/**
 * Persian texts about learning paths and their FAQs, two of which need a value: `hours` or
 * `count`.
 */
export const howToLearn = {
  hoursOfCourse: 'ساعت آموزش',
  hoursOfCourseN: '{{hours}} آموزش',
  studentCont: '{{count}} دانشجو',
  showAllRelatedLandings: 'مشاهده آموزش‌ها',
  relatedLandingsTitle: 'دسته‌بندی‌های آموزشی مرتبط',
  yourFAQs: 'پرسش‌های متداول شما',
  parentLandingListTitle: 'موضوعات و زمینه‌های آموزشی',
} as const;
