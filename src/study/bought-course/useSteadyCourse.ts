import { useState } from 'react';
import type { Course } from '#/core/records/Course';
import type { CourseChapter } from '#/core/records/CourseChapter';

/** A course that stays the same record while only more of its lessons is watched. */
export function useSteadyCourse<Some extends Course>(course: Some | null): Some | null {
  const [steady, setSteady] = useState(course);
  if (course === steady || (course && steady && isSameBesidesPercents(course, steady))) {
    return steady;
  }
  setSteady(course);
  return course;
}

/** One percent changed leaves all other parts of the record as they were. */
const isSameBesidesPercents = (one: Course, other: Course) =>
  isSameBut('original_lessons', one, other) &&
  isSameList(one.original_lessons, other.original_lessons, isSameChapter);

const isSameChapter = (one: CourseChapter, other: CourseChapter) =>
  isSameBut('steps', one, other) &&
  isSameList(one.steps, other.steps, (step, before) => isSameBut('watch_percent', step, before));

const isSameList = <Item>(
  ones: Item[] = [],
  others: Item[] = [],
  isSame: (one: Item, other: Item) => boolean,
) =>
  ones.length === others.length &&
  ones.every((one, place) => {
    const other = others[place];
    return one === other || (other !== undefined && isSame(one, other));
  });

function isSameBut(field: string, one: object, other: object): boolean {
  const values = new Map(Object.entries(other));
  return Object.entries(one).every(([name, value]) => name === field || value === values.get(name));
}
