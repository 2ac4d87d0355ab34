/*
 * Checks the functions that turn a product record into what the course page shows: objectives,
 * chapters open to visitors, lines of contents and the stage of publishing. They are called
 * directly, without rendering. One preview fixture serves both the test of the chapters and a case
 * of the contents.
 */
import { aCourse } from '#/catalogue/course/aCourse';
import type { PreviewStep } from '#/core/records/PreviewCollection';
import type { Product } from '#/core/records/Product';
import { getCourseContents } from './getCourseContents';
import { getObjectives } from './getObjectives';
import { getNumberedChapters, getPreviewSteps } from './previewChapters';
import { getStageIndex } from './publishStages';

test('objectives are plain texts in the order of their priority', () => {
  // A missing priority counts as 0, so the third comes first. The second has no text once its tags
  // are gone and is dropped. The first and the fourth share priority 2 and keep their order, as
  // sorting is stable.
  const klo = [
    { id: 1, objective: '<p>دو&nbsp;واژه &amp;lt; &lt;b&gt;</p>', priority: 2 },
    { id: 2, objective: '<p><br></p>', priority: 1 },
    { id: 3, objective: 'بدون <b>اولویت' },
    { id: 4, objective: 'همراه اولی <', priority: 2 },
  ];
  // Entities are decoded once: `&amp;lt;` becomes `&lt;` and goes no further. The lone `<` at the
  // end of the fourth is cut off as an unfinished tag.
  expect(getObjectives(klo)).toEqual(['بدون اولویت', 'دو واژه &lt; <b>', 'همراه اولی']);
  // The cast is needed because the type doesn't allow a string here; what isn't an array has to
  // give an empty list.
  expect(getObjectives('' as unknown as Product['klo'])).toEqual([]);
});

/**
 * Leaves out the address field unless it is passed, which makes the step a locked one. Passing it
 * as undefined would not do the same, since isPreview asks whether the key exists.
 */
const step = (id: number, fields: Partial<PreviewStep> = {}): PreviewStep => ({
  id,
  type: 'lesson',
  ...fields,
});
/**
 * Step 4 has a type and a subtitle of its own for the contents test, where they bring the lines
 * for the glossary and the subtitles.
 */
const preview = {
  collections: [
    { name: 'مقدمه', not_numbering: true, steps: [step(1, { online_link_480: 'a' })] },
    { name: 'اول', steps: [step(2), step(3, { online_link_480: '' })] },
    { name: 'دوم', steps: [step(4, { online_link_480: 'b', subtitle: 'c', type: 'glossary' })] },
  ],
};

test('visitors may try the steps with an address in the numbered chapters', () => {
  // Step 1 goes with its unnumbered chapter and step 2 has no address field. Step 3 stays because
  // the field is present, whatever its value.
  const steps = getPreviewSteps(getNumberedChapters({ preview }));
  expect(steps.map(({ id }) => id)).toEqual([3, 4]);
});

// Each case has a name, the fields given to the course and the icons expected in order. "Chat1" is
// in all of them, for that line has no condition. A `note_download` of undefined brings no slides,
// and a course to read gets no length in spite of its 9 minutes.
test.each<[string, Partial<Product>, string[]]>([
  ['nothing but questions', {}, ['Chat1']],
  [
    'a length, files and a certificate',
    {
      duration: { hours: 12, in_minutes: 750, rounded_in_hour: 13 },
      download_links: { file_download: {}, note_download: undefined },
      hasCertificate: true,
    },
    ['Reels', 'Foldercode', 'Chat1', 'Medal'],
  ],
  ['texts to read', { attribute_type: 'text', duration: { in_minutes: 9 } }, ['Chat1']],
  [
    'a glossary and subtitles among its steps',
    { preview },
    ['Chat1', 'NotebookSearch1', 'Subtitle'],
  ],
  [
    'counts of everything',
    {
      examCount: 1,
      practiceCount: 1,
      jobCount: 1,
      supplementary_content_counts: { course_summary: 1, glossary: 1, transcript: 1 },
    },
    [
      'Boardtasks',
      'Chat1',
      'Docuemtn2lineedit',
      'Documentgem',
      'NotebookSearch1',
      'Work',
      'Subtitle',
    ],
  ],
])('a course with %s', (_, product, expected) => {
  // Compares icons and not texts, so wording can change freely, while a missing, extra or
  // misplaced line fails.
  expect(getCourseContents(aCourse(product).product).map(({ icon }) => icon)).toEqual(expected);
});

// "publishing" isn't a stage of its own and takes the place of "quality_inspection", 4. The last
// two aren't found, and their -1 is raised to 0.
test.each([
  ['recording', 2],
  ['publishing', 4],
  ['published', 5],
  ['unPublished', 0],
  [undefined, 0],
] as const)('the stage %s lights the timeline up to step %d', (status, index) => {
  expect(getStageIndex(status)).toBe(index);
});
