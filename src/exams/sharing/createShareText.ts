import type { CertificateInfo, CertificateLanguage } from '../examApi';
import { recommendedList } from './recommendedList';
import { type CERTIFICATE_DETAIl, type CertificateTone, COURSE_TITLE } from './ShareSentence';

export interface ShareChoice {
  tone: CertificateTone;
  lang: CertificateLanguage;
  detail: {
    emoji: typeof CERTIFICATE_DETAIl.WITH_EMOJI | null;
    title: typeof CERTIFICATE_DETAIl.WITH_COURSE_TITLE | null;
  };
}

/** A ready-made sentence of the wanted kind. `random` is at least 0 and below 1. */
export function createShareText(
  { tone, lang, detail }: ShareChoice,
  certificates: Record<CertificateLanguage, CertificateInfo | undefined>,
  random = Math.random(),
): string {
  const otherLang = lang === 'fa' ? 'en' : 'fa';
  const title = certificates[lang]?.product_name || certificates[otherLang]?.product_name;
  // A certificate whose record didn't load has no title to put in.
  const hasTitle = Boolean(detail.title && title);
  const sentences = recommendedList[lang][tone][detail.emoji ?? ''].filter(
    ({ course_title }) => course_title === hasTitle,
  );
  const place = Math.abs(Math.floor(random * sentences.length - 1 + 0.5));
  const sentence = sentences[place]?.sentence ?? '';
  // Most titles begin with the very word that may stand before them.
  const echo = ` ${title?.split(' ')[0]} ${COURSE_TITLE}`;
  return ` ${sentence}`
    .replace(echo, () => ` ${COURSE_TITLE}`)
    .replace(COURSE_TITLE, () => ` 📚 ${title} 📚 `)
    .trim();
}
