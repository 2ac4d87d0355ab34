/*
 * Defines the choices for a share text and the record that ties a sentence to them.
 */
import type { CertificateLanguage } from '../examApi';

export const CERTIFICATE_TONE = { FORMAL: 'formal', INFORMAL: 'informal' } as const;
export const CERTIFICATE_LANG = { FA: 'fa', EN: 'en' } as const;
export const CERTIFICATE_DETAIl = {
  WITH_EMOJI: 'with_emoji',
  WITH_COURSE_TITLE: 'without_course_title',
} as const;

type ValueOf<Table> = Table[keyof Table];
export type CertificateTone = ValueOf<typeof CERTIFICATE_TONE>;

/**
 * Marks the place of the title within a sentence.
 */
export const COURSE_TITLE = '{COURSE_TITLE}';

export interface ShareSentence {
  sentence: string;
  tone: CertificateTone;
  /** The sentence has a place for the course's title. */
  course_title: boolean;
  lang: CertificateLanguage;
  using_emoji: boolean;
}

/**
 * The sentences of a list share one kind. course_title is read from the wording: 'I passed
 * {COURSE_TITLE} today' gets true, 'I passed' gets false.
 */
export const createSentences = (
  kind: Omit<ShareSentence, 'sentence' | 'course_title'>,
  sentences: string[],
): ShareSentence[] =>
  sentences.map((sentence) => ({
    ...kind,
    sentence,
    course_title: sentence.includes(COURSE_TITLE),
  }));
