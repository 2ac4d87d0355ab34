/*
 * Makes the page of an instructor out of the products they teach: totals, fields of work and a
 * list of course cards. `coursesOf` finds the products and `profileOf` derives the rest, filling
 * in the biography from the id so that it doesn't change between requests. The account matters
 * only for the cards.
 */
import { getFullName } from '../../src/core/getFullName';
import type { InstructorProfile } from '../../src/explore/instructor/instructorApi';
import type { Account } from '../accounts';
import type { SampleInstructor } from './instructors';
import { toProductCard } from './productCards';
import { products } from './products';
import { totalMinutes, totalStudents } from './totals';

const UNIVERSITIES = ['دانشگاه تهران', 'دانشگاه صنعتی شریف', 'دانشگاه شیراز', 'دانشگاه اصفهان'];

/**
 * Compares objects, not ids. It works because `findInstructor` hands out the very entries of the
 * `instructors` list; a copy of one would find no courses.
 */
export const coursesOf = (instructor: SampleInstructor) =>
  products.filter(({ instructors }) => instructors.includes(instructor));

/** What an instructor's page tells, made from their courses. */
export function profileOf(
  instructor: SampleInstructor,
  account: Account | null,
): InstructorProfile {
  const { id, degree = '', profile_picture } = instructor;
  const name = getFullName(instructor);
  const courses = coursesOf(instructor);
  // Takes the first category of each course and drops repeats in order of appearance, so
  // `subjects[0]` is that of the first course.
  const subjects = [...new Set(courses.flatMap(({ categories }) => categories[0]?.name ?? []))];
  const students = totalStudents(courses);
  const minutes = totalMinutes(courses);

  // `total_count` covers all the courses, though at most ten become cards.
  return {
    id,
    name,
    photo: profile_picture,
    instructor_degree: degree,
    instructor_field: subjects[0],
    content: `<p>${name} بیش از ${5 + (id % 9)} سال است که درس می‌دهد و هنوز هم پیش از هر دوره، درس‌ها را با چند نفر که چیزی از موضوع نمی‌دانند امتحان می‌کند. هر جا کسی گیر کند، همان‌جا از نو نوشته می‌شود.</p><p>در کنار تدریس در شرکت‌ها هم کار می‌کند؛ مثال‌های درس‌ها از همان‌جا می‌آیند: کوتاه، واقعی و گاهی همراه با اشتباهی که همه ما یک بار کرده‌ایم.</p>`,
    instructor_research_fields: `<ul>${subjects.map((subject) => `<li>${subject}</li>`).join('')}</ul>`,
    instructor_educational_background: [
      { degree, university: UNIVERSITIES[id % 4] },
      { degree: 'کارشناسی', university: UNIVERSITIES[(id + 1) % 4] },
    ],
    total_count: courses.length,
    total_students: students,
    total_duration: minutes,
    total_study_time: Math.round((students * minutes) / 1e7) / 10,
    total_study_time_multiplier: 'میلیون',
    years: Math.round(students / 900),
    products: courses.slice(0, 10).map((product) => toProductCard(product, account)),
    seo: { bread_crumb: name },
  };
}
