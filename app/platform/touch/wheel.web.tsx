import { WheelPicker } from '@ncdai/react-wheel-picker';
import { type CSSProperties, useLayoutEffect, useMemo, useReducer, useRef } from 'react';
import { useStop } from './turning-wheels';
import type { WheelProps } from './wheel';
import { WHEEL_LOOK } from './wheel-look';

export type { WheelProps };

/** Labels around the whole wheel, and its height when each is 1 high. */
const AROUND = 16;
const HEIGHT_OF_16 = 5.08;

/** A list to turn by mouse, mouse wheel, touch and keyboard. */
export function Wheel({ name, labels, place, height, textStyle, onTurn }: WheelProps) {
  const frame = useRef<HTMLDivElement>(null);
  const itemHeight = height / HEIGHT_OF_16;
  const [turns, countTurn] = useReducer((count: number) => count + 1, 0);
  // A fresh list stops the wheel and brings it back from where it may not stay: only after a turn, or for other labels.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  const options = useMemo(() => labels.map((label, value) => ({ label, value })), [labels.join('\n'), turns]);

  function turn(to: number) {
    countTurn();
    onTurn(to);
  }

  // The package tells of a turn when it has come to its end.
  useStop(() => {
    const list = frame.current?.querySelector<HTMLElement>('[data-rwp-highlight-list]');
    const [, shift = 0] = /translateY\((.+)px\)/.exec(list?.style.transform ?? '') ?? [];
    const shown = Math.min(Math.max(Math.round(-shift / itemHeight), 0), labels.length - 1);
    if (shown !== place) turn(shown);
  });

  useLayoutEffect(() => {
    const facts = {
      role: 'spinbutton',
      'aria-label': name,
      'aria-valuemin': 0,
      'aria-valuemax': labels.length - 1,
      'aria-valuenow': place,
      'aria-valuetext': labels[place],
    };
    const wheel = frame.current?.querySelector('[data-rwp]');
    for (const [fact, value] of Object.entries(facts)) wheel?.setAttribute(fact, String(value));
  });

  return (
    <div ref={frame} data-rwp-wrapper style={textStyle as CSSProperties}>
      <style href="wheel" precedence="default">
        {WHEEL_LOOK}
      </style>
      <WheelPicker
        value={place}
        options={options}
        visibleCount={AROUND}
        // Quick enough for whoever turns it and goes on at once.
        scrollSensitivity={40}
        optionItemHeight={itemHeight}
        onValueChange={turn}
      />
    </div>
  );
}
