/*
 * Lets a person draw on a canvas by means of `signature_pad`. An effect sizes the canvas once, on
 * mounting, and keeps the pad in a ref, through which the handle's `clear` and `read` reach it.
 * Each stroke that begins is told to `onDraw`.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import Pad from 'signature_pad';
import type { SignaturePadHandle, SignaturePadProps } from './signature-pad';

export type { SignaturePadHandle, SignaturePadProps };

/** A field to sign in with a finger, a pen or a mouse. */
export function SignaturePad({ ref, name, onDraw, onRead }: SignaturePadProps) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const pad = useRef<Pad>(undefined);
  const tellDrawn = useEffectEvent(onDraw);

  useEffect(() => {
    const element = canvas.current;
    if (!element) return;
    // As fine as the screen, or a signature looks blurred.
    const { offsetWidth, offsetHeight } = element;
    element.width = offsetWidth * devicePixelRatio;
    element.height = offsetHeight * devicePixelRatio;
    // Has to follow the sizes, since setting them resets the context. At a ratio of 2, a field of
    // 300 by 150 gets 600 by 300 pixels, and strokes still count in the field's own units.
    element.getContext('2d')?.scale(devicePixelRatio, devicePixelRatio);
    const own = new Pad(element);
    own.addEventListener('beginStroke', () => tellDrawn());
    pad.current = own;
    return () => own.off();
  }, []);

  useImperativeHandle(ref, () => ({
    clear: () => pad.current?.clear(),
    read() {
      // An empty field gives no answer at all: `onRead` isn't called.
      if (pad.current && !pad.current.isEmpty()) onRead(pad.current.toDataURL());
    },
  }));

  return (
    <canvas
      ref={canvas}
      role="img"
      aria-label={name}
      style={{ display: 'block', width: '100%', height: '100%', touchAction: 'none', cursor: 'crosshair' }}
    />
  );
}
