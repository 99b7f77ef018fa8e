// Draws the avatars that guests choose from, as vectors in a folder: node --import tsx app/images/draw-avatars.ts FOLDER
// The app has them as PNG pictures of 240 by 240, which is also how the backend takes them.
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';

/**
 * Portraits step through this list three places at a time. As 3 and 7 share no factor, seven
 * portraits in a row get seven different skins. A change in the length of the list deals the skins
 * out anew, so drawings that already exist would change too.
 */
const SKINS = ['#f6d3b8', '#96603f', '#e8b48f', '#c98e63', '#7a4b33', '#f0c3a0', '#ad7650'];
/**
 * Compared with the chosen skin as plain strings, so each value here has to match its entry in
 * SKINS to the letter. A skin that is missing here gets the full row of hair colours.
 */
const DARK_SKINS = ['#96603f', '#7a4b33', '#ad7650'];
const CLOTHES = [
  '#2c2c2d',
  '#b3a258',
  '#5f7f8c',
  '#a4543f',
  '#e8dfd0',
  '#4d6650',
  '#7d6b86',
  '#d9956b',
  '#34506b',
  '#c7b49c',
];
const BACKGROUNDS = ['#e9dcc6', '#cfdcd6', '#e7cfc3', '#d3d9e4', '#ddd6e2', '#e5dfb9', '#c9d7de', '#e6d3d8'];
// For each age, dark hair first: the first three go with every skin.
const HAIR_BY_AGE = [
  ['#2b211e', '#1f1b1d', '#3f2a20', '#a3552f', '#c9964f', '#6b4429', '#8a5a34'],
  ['#2b211e', '#1f1b1d', '#3a2820', '#5a3a26', '#b9853f', '#8a4526', '#75492b'],
  ['#2b2422', '#3a2e2a', '#4a3a32', '#5f4838', '#a58053', '#7d6a5e', '#86604a'],
  ['#5e5653', '#8b8581', '#484340', '#6f6763', '#a89f97', '#b9b1a8', '#7a6d66'],
  ['#f1eeea', '#cfcac5', '#e3dfda', '#b7b1ac', '#f7f5f1', '#d9d4cd', '#c4bcb4'],
];

/** A hairstyle: what lies behind the head, and what lies over it. */
type Hair = { back?: string; front: string };

/**
 * An unfinished path: it ends inside a relative curve command, and the first two styles below
 * append further numbers, which SVG reads as more curves of the same command. Whatever is appended
 * must therefore come in groups of six numbers, and lead back to 38,52 before the z. The first
 * style does so by way of 75,37 and 46,36.
 */
const CAP = 'M38 52c-4-22 7-33 22-33s26 11 22 33c-2-8-4-12-7-15';
/**
 * All styles are drawn to fit one head, which spans 39 to 81 across and 26 to 79 down, with its
 * middle at 60. Like the list for women this one has ten entries, one for each place in an age
 * group.
 */
const MALE_HAIR: Hair[] = [
  { front: `${CAP}-9 2-21 2-29-1-4 4-6 8-8 16z` },
  { front: `${CAP}-12 1-22-3-27-8-2 8-7 12-10 23z` },
  { front: 'M39 48c-3-18 8-28 21-28s24 10 21 28c-3-10-9-15-21-15s-18 5-21 15z' },
  { front: 'M38 50c-6-22 2-36 20-34 16-4 30 8 24 34-2-7-4-11-6-13-8-1-14-4-18-8-2 6-12 9-16 10-2 3-3 6-4 11z' },
  {
    back: 'M60 12c20 0 30 14 28 30s-8 18-28 18-26-2-28-18 8-30 28-30z',
    front: 'M39 47c0-10 8-17 21-17s21 7 21 17c5-18-5-29-21-29s-26 11-21 29z',
  },
  { front: 'M38 54c-2-8-1-14 1-18 1 6 2 8 3 10l-2 10zM82 54c2-8 1-14-1-18-1 6-2 8-3 10l2 10z' },
  {
    back: 'M34 46c0-18 10-28 26-28s26 10 26 28v34H34z',
    front: 'M38 54c-2-20 6-35 22-35s24 15 22 35c-3-10-10-18-22-26-5 10-16 14-22 26z',
  },
  {
    front:
      'M37 48a8 8 0 0 1 2-13 8 8 0 0 1 8-10 9 9 0 0 1 13-5 9 9 0 0 1 13 5 8 8 0 0 1 8 10 8 8 0 0 1 2 13c-3-5-5-8-8-9a9 9 0 0 1-15-3 9 9 0 0 1-15 3c-3 1-5 4-8 9z',
  },
  {
    back: 'M50 16a10 9 0 1 1 20 0 10 9 0 1 1-20 0z',
    front: 'M39 46c-1-16 8-25 21-25s22 9 21 25c-4-9-11-13-21-13s-17 4-21 13z',
  },
  {
    front:
      'M38 50c-3-12-1-20 4-25l2 4 5-10 3 5 8-8 3 6 9-3v6l8 0c4 5 3 15 2 25-3-7-5-11-8-13-9 2-19 2-28 0-4 3-6 6-8 13z',
  },
];
const FEMALE_HAIR: Hair[] = [
  {
    back: 'M33 50c-2-22 10-33 27-33s29 11 27 33l3 50H30z',
    front: 'M38 56c-3-22 6-36 22-36s25 14 22 36c-3-12-10-20-20-27-6 12-18 15-24 27z',
  },
  {
    back: 'M34 48c0-20 10-31 26-31s26 11 26 31v24q0 6-8 6H42q-8 0-8-6z',
    front: 'M38 52c-3-20 7-32 22-32s25 12 22 32l-3-8H41z',
  },
  {
    back: 'M48 14a12 11 0 1 1 24 0 12 11 0 1 1-24 0z',
    front: 'M38 50c-2-19 8-30 22-30s24 11 22 30c-5-12-12-18-22-18s-17 6-22 18z',
  },
  {
    back: 'M60 8c24 0 35 17 33 36s-11 28-33 28-31-9-33-28 9-36 33-36z',
    front: 'M39 48c0-12 8-18 21-18s21 6 21 18c6-20-5-30-21-30s-27 10-21 30z',
  },
  {
    back: 'M70 20c24-4 30 18 26 44-2 14-8 18-12 18 4-16 2-38-14-44z',
    front: 'M38 50c-3-20 8-31 22-31s25 11 22 31c-3-9-10-16-22-20-8 8-18 10-22 20z',
  },
  {
    back: 'M32 50c-4-24 10-34 28-34s32 10 28 34c6 8 0 14 3 20 4 10-4 20-10 22H39c-6-2-14-12-10-22 3-6-3-12 3-20z',
    front: 'M38 54c-3-20 6-34 22-34s25 14 22 34c-2-14-12-20-22-24-10 4-20 10-22 24z',
  },
  { front: 'M37 54c-5-24 7-36 23-36s28 12 23 36l-4-4c0-8-2-12-5-14-10 0-22-2-26-6-2 8-6 10-7 20z' },
  {
    back: 'M34 48c0-20 10-31 26-31s26 11 26 31l4 36q1 14-7 20-6-8-5-20H42q1 12-5 20-8-6-7-20z',
    front: 'M38 52c-2-20 8-32 22-32s24 12 22 32c-4-10-12-18-22-22-10 4-18 12-22 22z',
  },
  {
    back: 'M32 52a10 10 0 0 1 2-18 11 11 0 0 1 14-15 13 13 0 0 1 24 0 11 11 0 0 1 14 15 10 10 0 0 1 2 18 10 10 0 0 1-6 16H38a10 10 0 0 1-6-16z',
    front:
      'M39 50c-4-8 0-14 4-16a10 10 0 0 1 16-8 11 11 0 0 1 18 8c4 2 8 8 4 16-4-6-6-9-10-10a9 9 0 0 1-14-1c-6 3-12 0-18 11z',
  },
  {
    back: 'M32 56c-2-26 10-39 28-39s30 13 28 39l-4 16H36z',
    front: 'M37 58c-3-26 8-39 24-39 14 0 25 13 22 39-2-12-4-18-8-21H47c-6 4-8 10-10 21z',
  },
];

const BODY = 'M12 120c0-23 15-31 34-34h28c19 3 34 11 34 34z';
/**
 * Every entry is called with both colours and takes what it needs: skin makes the neckline look
 * open, the clothes colour makes a high collar part of the garment, and the rest use fixed colours
 * or a translucent shade that suits any garment.
 */
const COLLARS: ((skin: string, clothes: string) => string)[] = [
  () => '<path d="M47 86q13 14 26 0l3 1q-16 19-32 0z" fill="#fff" fill-opacity=".35"/>',
  () => '<path d="M50 84l10 16 10-16 6 3-16 26-16-26z" fill="#fff" fill-opacity=".85"/>',
  (skin) => `<path d="M47 86l13 20 13-20z" fill="${skin}"/>`,
  () =>
    '<path d="M45 86l15 34 15-34-5-2-10 12-10-12z" fill="#fff"/><path d="M57 98h6l-1 4 3 18H55l3-18z" fill="#b3a258"/>',
  (_, clothes) =>
    `<path d="M48 77q12 7 24 0l2 13q-14 9-28 0z" fill="${clothes}"/><path d="M46 90q14 9 28 0" fill="none" stroke="#000" stroke-opacity=".2" stroke-width="2"/>`,
  () =>
    '<path d="M42 87q18 26 36 0l7 3q-25 34-50 0z" fill="#000" fill-opacity=".16"/><path d="M53 102v12M67 102v12" stroke="#fff" stroke-width="2" stroke-linecap="round"/>',
];
/**
 * Makes a copy with entry 3 exchanged and leaves COLLARS as it is. Both lists keep the same length
 * and order, so the same seed finds the same collar for both sexes everywhere else.
 */
const WOMEN_COLLARS = COLLARS.with(
  3,
  (skin) =>
    `<path d="M46 86l14 30 14-30z" fill="${skin}"/><path d="M48 98h24l-12 22z" fill="#fff"/><path d="M46 85l14 35-20-22zM74 85l-14 35 20-22z" fill="#000" fill-opacity=".18"/>`,
);
const BEARDS = [
  'M39 56c2 12 6 24 21 25 15-1 19-13 21-25-3 6-6 8-10 8-7-3-15-3-22 0-4 0-7-2-10-8zM53 68q7 5 14 0-7-3-14 0z',
  'M50 65q10-6 20 0-4 2-10 1-6 1-10-1z',
  'M50 64q10-5 20 0l-1 12q-9 8-18 0zM54 68q6 5 12 0-6-2-12 0z',
];
const GLASSES = [
  '<path d="M45 53a7 7 0 1 0 14 0 7 7 0 1 0-14 0zM61 53a7 7 0 1 0 14 0 7 7 0 1 0-14 0zM59 52h2M45 52l-5-2M75 52l5-2" fill="#fff" fill-opacity=".25" stroke="#2c2c2d" stroke-width="1.6"/>',
  '<path d="M44 48h14v7q0 4-7 4t-7-4zM62 48h14v7q0 4-7 4t-7-4zM58 50h4M44 50l-4-1M76 50l4-1" fill="#fff" fill-opacity=".25" stroke="#8a6a3b" stroke-width="1.8"/>',
];
/**
 * Two closed shapes in one path: the cloth and an opening for the face. The even-odd fill rule
 * leaves the inner one empty. That matters because the scarf is painted after the face and would
 * otherwise hide it.
 */
const HEADSCARF =
  'M60 16c-20 0-29 15-27 37 1 16-3 26-11 38 12 10 64 10 76 0-8-12-12-22-11-38 2-22-7-37-27-37zm0 13c13 0 19 9 19 23 0 15-7 26-19 26s-19-11-19-26c0-14 6-23 19-23z';
const TURBAN = 'M35 46c-8-24 5-37 25-37s33 13 25 37c-5-9-14-14-25-17-11 3-20 8-25 17z';
const TURBAN_FOLDS =
  'M60 29C48 26 38 30 34 36M60 29c12-3 22 1 26 7M60 20c-12-4-22-1-26 6M60 20c12-4 22-1 26 6M60 29V14';

/**
 * Wraps the seed around the list, so a seed beyond the end is fine: 18 in a list of ten gives
 * entry 8. The seed must be a whole number from zero up and the list must not be empty, since the
 * cast would hide an undefined result.
 */
const pick = <T>(list: readonly T[], seed: number) => list[seed % list.length] as T;

/**
 * Draws brows, eyes, nose and mouth, with creases from age group 3 on. The oldest group has nearly
 * white hair, so its brows get a darker grey of their own. The lashes are appended to the path of
 * nose and mouth and thus share its stroke. The eyes are lines one unit long whose thick round
 * ends make them ovals.
 */
function face(age: number, hair: string, woman: boolean) {
  const brow = age === 4 ? '#a39b94' : hair;
  const lines =
    age > 2
      ? '<path d="M43 58l-3 2M77 58l3 2M49 63q-2 4-1 7M71 63q2 4 1 7" stroke="#000" stroke-opacity=".18" stroke-width="1.3" fill="none" stroke-linecap="round"/>'
      : '';
  const lashes = woman ? 'M48 51l-2-2M72 51l2-2' : '';
  return `<path d="M48 46q4-3 8-1M64 45q4-2 8 1" stroke="${brow}" stroke-width="${woman ? 1.6 : 2.4}" fill="none" stroke-linecap="round"/>
<path d="M52 53v1M68 53v1" stroke="#2c2423" stroke-width="4" stroke-linecap="round"/>
<path d="M60 55l-2 6h3M53 68q7 6 14 0${lashes}" stroke="#3b211a" stroke-opacity=".65" stroke-width="1.7" fill="none" stroke-linecap="round" stroke-linejoin="round"/>${lines}`;
}

/**
 * Everything follows from sex and number, without chance, so a new run draws the same guest again.
 * Numbers 1 to 50 fall into five age groups of ten: number 23 has age 2 and place 2.
 */
function portrait(woman: boolean, number: number) {
  const age = Math.floor((number - 1) / 10);
  const place = (number - 1) % 10;
  // The offset gives a man and a woman of the same number different skins: for number 1 the seeds
  // are 3 and 5.
  const skin = pick(SKINS, number * 3 + (woman ? 2 : 0));
  const hairColours = HAIR_BY_AGE[age] as string[];
  // Dark skins draw from the first three colours of the row only. Man 5 has skin seed 15, entry 1,
  // which is dark; his hair seed 25 then gives entry 1 of three, where the whole row would have
  // given entry 4.
  const hairColour = pick(DARK_SKINS.includes(skin) ? hairColours.slice(0, 3) : hairColours, number * 5 + age);
  const clothes = pick(CLOTHES, number * 3 + age * 2 + (woman ? 1 : 0));
  const background = pick(BACKGROUNDS, number * 3 + age);
  // Steps of three through ten styles give each place of an age group a style of its own: group 0
  // takes 0, 3, 6, 9, 2, 5, 8, 1, 4, 7. Adding the age moves this order on by one for the next
  // group.
  const hair = pick(woman ? FEMALE_HAIR : MALE_HAIR, place * 3 + age);
  // True for 6, 23 and 40. Both layers of hair and the earrings are then left out, but the hair
  // colour still serves for the brows.
  const covered = number % 17 === 6;
  const beard = !woman && age > 0 && number % 3 === 1 ? pick(BEARDS, number) : undefined;
  // One in six wears glasses in the three younger groups, one in three in the two older ones.
  // Number 35 is in group 3, and 38 leaves 2 when divided by 3, so it gets the second pair.
  const glasses = (number + age) % (age > 2 ? 3 : 6) === 2 ? pick(GLASSES, number) : '';
  const headwear = covered
    ? `<path d="${woman ? HEADSCARF : TURBAN}" fill="${pick(CLOTHES, number + 2)}" fill-rule="evenodd"/>${woman ? '' : `<path d="${TURBAN_FOLDS}" fill="none" stroke="#fff" stroke-opacity=".3" stroke-width="1.6"/>`}`
    : '';
  const earrings =
    woman && !covered && number % 3 === 0
      ? '<path d="M39 62v1M81 62v1" stroke="#b3a258" stroke-width="4" stroke-linecap="round"/>'
      : '';

  // SVG paints in this order, later shapes over earlier ones. Back hair must come before the body,
  // the collar before the head so that the chin lies over it, and front hair after the face. Parts
  // that do not apply are empty strings and vanish in the join.
  return [
    `<path d="M0 0h120v120H0z" fill="${background}"/>`,
    hair.back && !covered ? `<path d="${hair.back}" fill="${hairColour}"/>` : '',
    `<path d="${BODY}" fill="${clothes}"/>`,
    `<path d="M50 70h20v17q-10 10-20 0z" fill="${skin}"/><path d="M50 76q10 8 20 0v4q-10 9-20 0z" fill="#000" fill-opacity=".14"/>`,
    pick(woman ? WOMEN_COLLARS : COLLARS, number + age)(skin, clothes),
    `<path d="M35 54a5 6 0 0 1 10 0 5 6 0 0 1-10 0zM75 54a5 6 0 0 1 10 0 5 6 0 0 1-10 0zM39 48c0-14 8-22 21-22s21 8 21 22c0 18-8 31-21 31S39 66 39 48z" fill="${skin}"/>`,
    beard ? `<path d="${beard}" fill="${hairColour}" fill-rule="evenodd"/>` : '',
    face(age, hairColour, woman),
    covered ? '' : `<path d="${hair.front}" fill="${hairColour}"/>`,
    headwear,
    glasses,
    earrings,
  ].join('');
}

/** The default of an age group: a face that could be anybody's. */
function silhouette(woman: boolean, age: number) {
  // The youngest group gets no hair, and body, neck and head then share one colour, which leaves a
  // plain outline. The other groups have seeds 4, 7, 10 and 13, hence styles 4, 7, 0 and 3.
  const hair = age > 0 ? pick(woman ? FEMALE_HAIR : MALE_HAIR, age * 3 + 1) : undefined;
  const hairColour = age > 2 ? '#f4eee6' : '#7f6b60';
  return [
    `<path d="M0 0h120v120H0z" fill="${pick(BACKGROUNDS, age + (woman ? 2 : 0))}"/>`,
    hair?.back ? `<path d="${hair.back}" fill="${hairColour}"/>` : '',
    `<path d="${BODY}" fill="#a48e81"/><path d="M50 70h20v17q-10 10-20 0z" fill="${hair ? '#b9a291' : '#a48e81'}"/>`,
    `<path d="M39 48c0-14 8-22 21-22s21 8 21 22c0 18-8 31-21 31S39 66 39 48z" fill="${hair ? '#cfbaa9' : '#a48e81'}"/>`,
    hair ? `<path d="${hair.front}" fill="${hairColour}"/>` : '',
    age > 2 ? pick(GLASSES, age) : '',
  ].join('');
}

/**
 * The drawings use a grid of 120 units shown at 240 pixels, so one unit is two pixels. A file of
 * the same name is overwritten, and the folder has to exist already, or the write throws. Without
 * an argument the files land in the current folder.
 */
function save(name: string, drawing: string) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="240" height="240" viewBox="0 0 120 120">${drawing}</svg>\n`;
  writeFileSync(join(process.argv[2] ?? '.', `${name}.svg`), svg);
}

// Writes 110 files, 55 for each sex. The defaults are named by group times twenty, so group 3 of
// the men becomes avatarDefaultMale60.
for (const sex of ['Male', 'Female']) {
  for (let age = 0; age < 5; age++) save(`avatarDefault${sex}${20 * age}`, silhouette(sex === 'Female', age));
  for (let number = 1; number <= 50; number++) save(`avatar${sex}${number}`, portrait(sex === 'Female', number));
}
