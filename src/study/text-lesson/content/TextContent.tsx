/*
 * Draws the body of a note and, if there is one, its answer in an accordion below. Pictures of
 * both report a press into one state, and the viewer beside the page shows whatever address that
 * holds.
 */
import { useState } from 'react';
import type { NoteStep } from '#/core/records/CourseStep';
import { t } from '#/texts/t';
import { TextLessonHtmlRenderer } from '../html/TextLessonHtmlRenderer';
import { AnswerAccordion } from './AnswerAccordion';
import { PictureViewer } from './PictureViewer';
import { readNote } from './readNote';
import { TextPage } from './TextPage';

/** A text lesson or a summary, and the answer of its exercise. */
export function TextContent({ info }: Pick<NoteStep, 'info'>) {
  // A title that was missing or blank arrives as an empty string, hence the default title by ||
  // further down.
  const { body, answer, answerTitle } = readNote(info);
  // Undefined means that no picture is open; closing the viewer sets it back.
  const [picture, setPicture] = useState<string>();
  return (
    <>
      <TextPage>
        <TextLessonHtmlRenderer content={body} onImagePress={setPicture} />
        {!!answer && (
          <AnswerAccordion title={answerTitle || t('access.answerPractice')}>
            <TextLessonHtmlRenderer content={answer} onImagePress={setPicture} />
          </AnswerAccordion>
        )}
      </TextPage>
      <PictureViewer address={picture} onClose={() => setPicture(undefined)} />
    </>
  );
}
