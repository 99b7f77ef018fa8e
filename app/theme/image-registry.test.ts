/*
 * Checks the picture registry against the brand's replacements and the files on disk: which names
 * can be looked up, what the brand changes, and that files and entries match in both directions.
 * `pathsIn` flattens nested entries into one list for these comparisons. The disk is read by
 * relative paths, so the tests must run from the folder that holds `app`.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { brandImages } from '#/images/SOLVERA/brand-images';
import { baseImages, imageRegistry, pictureNamed } from './image-registry';

// Imported pictures are paths here, such as /app/images/key.svg.
const pathsIn = (entry: unknown): unknown[] =>
  typeof entry === 'object' && entry !== null ? Object.values(entry).flatMap(pathsIn) : [entry];

test('a name from outside gives its picture or nothing', () => {
  for (const sex of ['Male', 'Female']) {
    const numbered = Array.from({ length: 50 }, (_, index) => `avatar${sex}${index + 1}`);
    for (const key of [...numbered, ...[0, 20, 40, 60, 80].map((age) => `avatarDefault${sex}${age}`)]) {
      expect(pictureNamed(key)).toBe(`/app/images/Avatars/${key}.png`);
    }
  }
  // 51 is one past the last numbered avatar, and `toString` is a name that plain objects inherit.
  // `halfPageImagePromotions` holds several slides, not one picture.
  for (const name of ['avatarMale51', 'avatar', 'toString', 'halfPageImagePromotions', 'useLobbyLogoInLoginOption']) {
    expect(pictureNamed(name)).toBeUndefined();
  }
});

test('the brand replaces ten entries whole and leaves the others', () => {
  // The comparison is by identity, so an entry counts as replaced once the brand supplies another
  // value, nested or not.
  const replaced = Object.keys(baseImages).filter(
    (key) => imageRegistry[key as keyof typeof baseImages] !== baseImages[key as keyof typeof baseImages],
  );
  expect(replaced.toSorted()).toEqual(Object.keys(brandImages).toSorted());
  expect(replaced).toHaveLength(10);
  expect(pathsIn(imageRegistry.halfPageImagePromotions)).toEqual(
    [1, 2, 3].map((slide) => `/app/images/SOLVERA/promo${slide}.svg`),
  );
});

test('the five membership cards are one picture until a brand has its own', () => {
  const cards = ['silverCard', 'goldCard', 'platinumCard', 'titaniumCard', 'redCard'] as const;
  // A set keeps equal values once: size 1 means that the five names share a picture, size 5 that
  // no two do.
  expect(new Set(cards.map((card) => baseImages[card])).size).toBe(1);
  expect(new Set(cards.map((card) => imageRegistry[card])).size).toBe(5);
  expect(imageRegistry.aboutBrandIcon).toBe(imageRegistry.brandIcon);
  expect(baseImages.aboutBrandIcon).not.toBe(baseImages.brandIcon);
});

test('every picture file is in use and can be drawn on every platform', () => {
  const files = readdirSync('app/images', { recursive: true, encoding: 'utf8' }).filter((file) =>
    /^Avatars.|\.svg$/.test(file),
  );
  // Entries may hold values other than paths, so only strings are kept, and the set merges a
  // picture that several names share.
  const used = new Set([baseImages, brandImages].flatMap(pathsIn).filter((path) => typeof path === 'string'));
  expect(files.map((file) => `/app/images/${file}`).toSorted()).toEqual([...used].toSorted());

  const undrawable = /<(style|filter|foreignObject|use|image|text|mask|pattern)\b|href=|class=|currentColor/;
  // Comparing a list with an empty one makes a failure name the files concerned.
  expect(files.filter((file) => undrawable.test(readFileSync(`app/images/${file}`, 'utf8')))).toEqual([]);
});
