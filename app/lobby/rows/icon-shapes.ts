interface Shape {
  /** Widths in shares of the icon's height. */
  width: number;
  picture: number;
  /** A poster is higher than wide. */
  ratio: number;
  isRound?: boolean;
  isAtTop?: boolean;
}

const POSTER_RATIO = 1.535;

const poster: Shape = { width: 20 / 33, picture: 20 / 33, ratio: POSTER_RATIO, isAtTop: true };
const square: Shape = { width: 23 / 33, picture: 23 / 33, ratio: 1 };

const shapes: Record<string, Shape> = {
  poster,
  poster_enlarge: { ...poster, width: 21 / 33 },
  round: { ...square, isRound: true },
  square,
  none: square,
};

/** How the presets' icon styles lay out an icon. On a cover a square one is larger. */
export function iconShape(style: string | undefined, isOnCover = false): Shape {
  if (style === 'square' && isOnCover) return { width: 28 / 33, picture: 28 / 33, ratio: 1 };
  return shapes[style ?? ''] ?? { ...square, ratio: POSTER_RATIO };
}
