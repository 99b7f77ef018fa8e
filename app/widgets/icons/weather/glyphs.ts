const through = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, step) => first + step);

/** The weather service's numbers for what the sky does. */
const CODES = [
  ...[200, 201, 202, 210, 211, 212, 221, 230, 231, 232],
  ...[300, 301, 302, 310, 311, 312, 313, 314, 321],
  ...[500, 501, 502, 503, 504, 511, 520, 521, 522, 531],
  ...[600, 601, 602, 611, 612, 615, 616, 620, 621, 622],
  ...[701, 711, 721, 731, 741, 751, 761, 762, 771, 781],
  ...through(800, 804),
  ...through(900, 906),
  ...through(950, 962),
];

const DAY = 60_000;
const NIGHT = 61_000;

/** A glyph for each number, by day ("800-d") and by night ("800-n"); most look the same. */
export const weatherGlyphs: Record<string, number> = {
  ...Object.fromEntries(CODES.flatMap((code) => ['', '-d', '-n'].map((time) => [`${code}${time}`, DAY + code]))),
  '800-n': NIGHT + 800,
  '801-n': NIGHT + 801,
  '802-n': NIGHT + 802,
  // A calm is a clear sky.
  '951': DAY + 800,
  '951-d': DAY + 800,
  '951-n': NIGHT + 800,
};
