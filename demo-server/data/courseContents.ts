/*
 * Expands the short chapter texts of a sketch into full chapters, and derives from these what
 * visitors may see and how long a course lasts. `createChapters` makes the lessons, puts notes,
 * questions and exams among them and numbers the result. `createPreview`, `lessonsOf` and
 * `minutesOf` read those chapters without changing them.
 */
import type { CourseStep } from '../../src/core/records/CourseStep';
import type { PreviewCollection } from '../../src/core/records/PreviewCollection';
import type { CourseSketch } from './CourseSketch';
import { FILM_LENGTH, film } from './film';
import { notes } from './notes';
import type { CourseChapter } from './records';
import { supplementsOf } from './supplements';

const INTRODUCTION = 'مقدمه';
const FREE_LESSONS = 3;

/** Its film can't be found any more. */
const LOST_LESSON = 'انتشار مدل';
const lostFilm = { online_link: '/files/lost-720.mp4', online_link_480: '/files/lost-480.mp4' };

/** The chapters as an owner gets them. */
export function createChapters(sketch: CourseSketch): CourseChapter[] {
  const firstId = sketch.id * 1000;
  let lastId = firstId;
  const chapters = sketch.chapters.map((text, index) => {
    // A text reads "name: lesson | lesson". Only the first two pieces are used, so a lesson title
    // with a colon and a space in it would be cut off there.
    const [name = '', lessons = ''] = text.split(': ');
    const steps = lessons.split(' | ').flatMap((title) => {
      lastId += 1;
      return [createLesson(sketch, lastId, title), ...notesAfter(title, lastId)];
    });
    if (!sketch.type && name !== INTRODUCTION) {
      // Offsets keep the ids of a course apart while it has under 100 lessons and chapters: in
      // course 1001, lesson 5 is 1001005, a note after it 1001705, and the second chapter's
      // question and exam are 1001802 and 1001902.
      const place = firstId + index + 1;
      steps.push(
        { id: place + 800, type: 'single_question', name: `یک پرسش از ${name}` },
        { id: place + 900, type: 'exam', name: `آزمون ${name}`, info: { type: 'quiz' } },
      );
    }
    return { name, steps };
  });
  if (!sketch.type) chapters.push({ name: 'راهنمایی ادامه مسیر', steps: supplementsOf(sketch) });
  // Numbering waits until the questions and supplements are in, so that `order` covers them too.
  return chapters.map(({ name, steps }) => ({
    name,
    steps: steps.map((step, index) => ({ ...step, order: index + 1 })),
  }));
}

function createLesson(sketch: CourseSketch, id: number, name: string): CourseStep {
  const step = { id, name, online_title: name };
  if (sketch.type === 'exam') return { ...step, type: 'exam', info: { type: 'quiz' } };
  if (sketch.type === 'text') {
    const text = `<h2>${name}</h2>${sketch.about.map((one) => `<p>${one}</p>`).join('')}`;
    return { ...step, type: 'note', info: text };
  }
  const { subtitle, ...links } = film;
  return {
    ...step,
    type: 'lesson',
    duration: sketch.type === 'video' ? FILM_LENGTH : lengthOf(id),
    is_constant: false,
    subtitle,
    info: { ...(name === LOST_LESSON ? lostFilm : links), duration: `00:${FILM_LENGTH}` },
  };
}

/** What is read after a lesson, beside the ids of the lessons. */
function notesAfter(lesson: string, lessonId: number): CourseStep[] {
  const note = notes[lesson];
  return note ? [{ ...note, id: lessonId + 700, type: 'note' }] : [];
}

/** Between four and seventeen minutes, always the same for a lesson. */
const lengthOf = (lessonId: number) =>
  [4 + ((lessonId * 7) % 13), (lessonId * 23) % 60]
    .map((part) => String(part).padStart(2, '0'))
    .join(':');

/** The chapters as visitors see them: the first lessons may be tried. */
export function createPreview(chapters: CourseChapter[]): PreviewCollection[] {
  // Kept outside the loop, so the three free lessons are counted over the whole course, not per
  // chapter.
  let left = FREE_LESSONS;
  const firstNumbered = chapters.findIndex(({ name }) => name !== INTRODUCTION);
  return chapters.map(({ name, steps }, index) => ({
    name,
    expanded: index === firstNumbered,
    not_numbering: name === INTRODUCTION,
    steps: steps.map(({ id, type, name, online_title, duration }) => {
      // Leaves out `info`, which holds the links of a full lesson.
      const step = { id, type, name, online_title, duration };
      if (type !== 'lesson' || left === 0) return step;
      left -= 1;
      return { ...step, ...film };
    }),
  }));
}

export const lessonsOf = (chapters: CourseChapter[]) =>
  chapters.flatMap(({ steps }) => steps).filter((step) => step.type === 'lesson');

export function minutesOf(chapters: CourseChapter[]): number {
  // Rounds once, at the end: two lessons of 04:20 make 520 seconds and so 9 minutes, not twice 4.
  const seconds = lessonsOf(chapters).map(({ duration }) => {
    const [minutes = 0, rest = 0] = String(duration).split(':').map(Number);
    return minutes * 60 + rest;
  });
  return Math.round(seconds.reduce((sum, one) => sum + one, 0) / 60);
}
