const BLOCKS = [0, 1, 2, 3, 4];
const TEN = Array.from({ length: 10 }, (_, index) => index + 1);

/** Each ten pictures follow one that stands for nobody in particular. */
export const avatarKeys = (kind: 'Male' | 'Female') =>
  BLOCKS.flatMap((block) => [
    `avatarDefault${kind}${20 * block}`,
    ...TEN.map((number) => `avatar${kind}${10 * block + number}`),
  ]);
