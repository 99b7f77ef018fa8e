import { isRTL } from '#/platform/direction';

const TYPED_IN = 'input, textarea, select';

/** Tells by how many pages an arrow key leads on: 1 or -1, by the direction of reading. */
export function onArrowKey(listener: (step: number) => void) {
  const onKeyDown = ({ key, target }: KeyboardEvent) => {
    const isArrow = key === 'ArrowLeft' || key === 'ArrowRight';
    if (!isArrow || (target instanceof Element && target.matches(TYPED_IN))) return;
    listener((key === 'ArrowRight') === isRTL() ? -1 : 1);
  };
  document.addEventListener('keydown', onKeyDown);
  return () => document.removeEventListener('keydown', onKeyDown);
}
