/*
 * Builds an instructor's portrait as SVG from fixed shapes and colours. Each choice is a remainder
 * of the id, so nothing is random or stored, and woman or man supplies the head that goes between
 * the clothes and the facial features. Adding to a list or reordering it changes the faces of
 * existing instructors.
 */
import type { SampleInstructor } from '../data/instructors';

const SKINS = ['#f2c9a5', '#e8b48c', '#d99f75'];
const HAIRS = ['#2b2220', '#4a2f22', '#1d1b22', '#5d5550'];
const CLOTHES = ['#2f6f8f', '#8b3a62', '#35654d', '#4b4a8c', '#a65a2e'];
const GROUNDS = ['#dbeafe', '#fde2e4', '#d8f3e6', '#ede4ff', '#ffe8cf', '#e3edf2', '#fff1c9'];

const FACE = 'M67 84c0-25 13-41 33-41s33 16 33 41c0 28-15 48-33 48S67 112 67 84z';
const HAIRCUTS = [
  'M64 86c-6-32 10-52 38-52 26 0 40 18 34 52l-4-2c0-12-3-20-8-25-16 3-34 2-48-4-5 6-7 16-8 29z',
  'M64 84c-4-30 8-50 36-50s40 20 36 50l-4-4c0-14-6-22-14-26-12 6-36 6-46-2-3 8-4 18-4 28z',
  'M65 82c-2-28 10-46 35-46s37 18 35 46h-3c-1-14-6-24-14-28-10-3-26-3-36 0-8 4-13 14-14 28z',
];

/** An instructor's picture: always the same face for an id. */
export function drawPortrait({ id, gender }: SampleInstructor): string {
  // A step may share no factor with the list's length, or some entries are never picked. Id 6
  // takes hair 18 % 4 = 2 and ground 30 % 7 = 2. Ids have to be whole and not negative.
  const pick = (list: string[], step = 1) => list[(id * step) % list.length] ?? '';
  const skin = pick(SKINS);
  const hair = pick(HAIRS, 3);
  const clothes = pick(CLOTHES);
  const face = `<path fill="${skin}" d="${FACE}"/>`;
  // Scarf and clothes come from the same list with different steps, so they match only when the id
  // is a multiple of 5.
  const head =
    gender === 'female'
      ? woman(face, hair, pick(CLOTHES, 3))
      : man(face, skin, hair, pick(HAIRCUTS), id % 4 !== 3);
  // The features follow the head because they lie on the face. Ids that end in 0, 1, 5 or 6 wear
  // glasses.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="200" height="200" viewBox="0 0 200 200">
<path fill="${pick(GROUNDS, 5)}" d="M0 0h200v200H0z"/>
<path fill="${clothes}" d="M20 200c2-34 26-48 56-52 8 12 40 12 48 0 30 4 54 18 56 52z"/>
${head}
<g fill="none" stroke="#2a2320" stroke-width="2.6" stroke-linecap="round">
<path stroke-width="6.4" d="M87 90h.01M113 90h.01"/>
<path d="M81 80q6-4 12-1M107 79q6-3 12 1"/>
<path stroke="#000" stroke-opacity=".2" d="M100 92l-3 12h5"/>
<path stroke="#9c4a3c" d="M90 114q10 8 20 0"/>
${id % 5 < 2 ? '<path d="M75 91a11 11 0 1 0 22 0a11 11 0 1 0-22 0M103 91a11 11 0 1 0 22 0a11 11 0 1 0-22 0M97 90q3-3 6 0"/>' : ''}
</g>
</svg>`;
}

/**
 * Painted from back to front: the scarf would cover the face if it came later.
 */
const woman = (face: string, hair: string, scarf: string) => `
<path fill="${scarf}" d="M100 24c-32 0-50 24-50 58 0 26-4 44-14 62 18 22 38 34 64 34s46-12 64-34c-10-18-14-36-14-62 0-34-18-58-50-58z"/>
<path fill-opacity=".1" d="M60 132c10 18 26 26 40 26s30-8 40-26c4 10 12 18 18 24-16 14-34 22-58 22s-42-8-58-22c6-6 14-14 18-24z"/>
${face}
<path fill="${hair}" d="M68 78c0-21 13-35 32-35s32 14 32 35c-4-12-14-20-27-22-14 2-31 8-37 22z"/>`;

/**
 * The beard goes over the face, and a patch of skin over the beard leaves room for the mouth.
 */
const man = (face: string, skin: string, hair: string, haircut: string, hasBeard: boolean) => `
<path fill="#fff" d="M76 148l24 26 24-26-8-5-16 16-16-16z"/>
<path fill="${skin}" d="M84 118h32v34c0 10-32 10-32 0z"/>
<path fill-opacity=".1" d="M84 130c8 10 24 10 32 0v10c-8 8-24 8-32 0z"/>
${face}
${
  hasBeard
    ? `<path fill="${hair}" d="M67 88c2 8 5 14 10 18 8-6 38-6 46 0 5-4 8-10 10-18 1 28-14 47-33 47S66 116 67 88z"/><path fill="${skin}" d="M88 112q12-5 24 0-2 10-12 10t-12-10z"/>`
    : ''
}
<path fill="${hair}" d="${haircut}"/>`;
