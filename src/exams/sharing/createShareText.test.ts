/*
 * Checks the stock of sentences first and then the texts made from them. Random numbers are passed
 * in, so the outcomes are repeatable.
 */
import { createShareText, type ShareChoice } from './createShareText';
import { recommendedList } from './recommendedList';

const all = Object.values(recommendedList)
  .flatMap((tones) => Object.values(tones))
  .flatMap((lists) => Object.values(lists));
/**
 * The Set compares lists by identity, so one that is reused under several keys is gone through
 * once.
 */
const sentences = [...new Set(all)].flat();

test('the sentences are as many, as long and as different as they should be', () => {
  expect(new Set(sentences.map(({ sentence }) => sentence)).size).toBe(190);
  // Collects the offenders instead of stopping at the first, so a failure prints them. Lengths
  // from 54 to 130 pass, and a title's place must have text on both sides.
  const odd = sentences.filter(
    ({ sentence, course_title, using_emoji }) =>
      sentence.length < 54 ||
      sentence.length > 130 ||
      (course_title && !/^[^{]* {COURSE_TITLE}(،)? [^{]+$/.test(sentence)) ||
      using_emoji !== /\p{Extended_Pictographic}/u.test(sentence),
  );
  expect(odd).toEqual([]);
});

const choice: ShareChoice = {
  tone: 'formal',
  lang: 'fa',
  detail: { emoji: null, title: 'without_course_title' },
};
/**
 * In a replacement string $& would stand for the matched text, so this title shows that it is
 * inserted literally.
 */
const fa = { product_name: 'گیت $&' };
const en = { product_name: 'Git' };

test('the word that a title begins with does not stand before it once more', () => {
  const certificates = { fa: { product_name: 'آموزش گیت' }, en };
  // Gives each sentence its own number from 0 up to but not including 1; four of them would get 0,
  // 0.25, 0.5 and 0.75.
  const texts = recommendedList.fa.formal[''].map((_, place, { length }) =>
    createShareText(choice, certificates, place / length),
  );
  expect(texts.filter((text) => /آموزش\s+📚 آموزش/u.test(text))).toEqual([]);
  expect(texts).toContainEqual(expect.stringMatching(/^📚 آموزش گیت 📚 /u));
});

test.each([
  ['the title of its language', choice, { fa, en }, / 📚 گیت \$& 📚 /],
  ['the other title when its own is missing', choice, { fa: undefined, en }, / 📚 Git 📚 /],
  ['no gap where no title is known', choice, { fa: undefined, en: undefined }, /^[^📚{]+$/u],
  [
    'emoji also where English is formal',
    { ...choice, lang: 'en', detail: { emoji: 'with_emoji', title: null } } as const,
    { fa, en },
    /^[^📚]+! \p{Extended_Pictographic}$/u,
  ],
])('a text has %s', (_, wanted, certificates, expected) => {
  // Tries both ends of the range as well as its middle.
  for (const random of [0, 0.03, 0.5, 0.9999]) {
    expect(createShareText(wanted, certificates, random)).toMatch(expected);
  }
});
