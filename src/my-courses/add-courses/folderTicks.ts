import { createRunMemory } from '#/core/createRunMemory';

const NO_COURSES: readonly number[] = [];

const ticks = createRunMemory<readonly number[]>();

/**
 * The ids of the courses that are ticked for a folder, in the order of ticking. They outlive the page:
 * only adding them all clears them.
 */
export const useFolderCourseSelection = (folderId: number) =>
  ticks.useValue(String(folderId)) ?? NO_COURSES;

export const setFolderCourseSelection = (folderId: number, courseIds: readonly number[]) =>
  ticks.set(String(folderId), courseIds);

export const clearFolderCourseSelection = (folderId: number) =>
  setFolderCourseSelection(folderId, NO_COURSES);
