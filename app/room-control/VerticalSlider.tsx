/*
 * Draws a vertical slider that its owner controls through `value`, while a drag or a key press
 * puts a passing `held` in front of it. Touches and keys only move `held`; letting go clears it
 * and reports the number through `onRelease`. Screen-reader actions skip `held` and report at
 * once. Every number reported has gone through `snap`, so it lies between 0 and `max`.
 */
import { useRef, useState } from 'react';
import { type AccessibilityActionEvent, type GestureResponderEvent, View } from 'react-native';
import { styles, THUMB } from './VerticalSlider.styles';

interface Props {
  label: string;
  value: number;
  max: number;
  step: number;
  height: number;
  /** The thumb's colours, at rest and while it is held. */
  thumbColor?: string;
  heldColor?: string;
  /** Where the thumb was let go; nothing is reported before. */
  onRelease: (value: number) => void;
}

const KEYS: Partial<Record<string, (value: number, step: number, max: number) => number>> = {
  ArrowUp: (value, step) => value + step,
  ArrowRight: (value, step) => value + step,
  ArrowDown: (value, step) => value - step,
  ArrowLeft: (value, step) => value - step,
  Home: () => 0,
  End: (_value, _step, max) => max,
};

/** Slides from 0 at the bottom to `max` at the top, by finger, mouse, keyboard or screen reader. */
export function VerticalSlider({ label, value, max, step, height, thumbColor, heldColor, onRelease }: Props) {
  const [held, setHeld] = useState<number>();
  // Where the touch began, with its value before snapping: each move counts from here, so rounding
  // doesn't add up along a drag.
  const grip = useRef({ pageY: 0, value: 0 });
  const way = height - THUMB;
  const shown = held ?? value;

  // Clamped after rounding: with a step of 10 and a `max` of 25, 25 rounds to 30 and comes back to
  // 25.
  const snap = (wanted: number) => Math.min(max, Math.max(0, Math.round(wanted / step) * step));
  const valueAt = ({ nativeEvent }: GestureResponderEvent) =>
    snap(grip.current.value + ((grip.current.pageY - nativeEvent.pageY) / way) * max);

  function release(released: number) {
    // The thumb falls back to `value` here, so the owner has to take over the reported number for
    // it to stay.
    setHeld(undefined);
    onRelease(released);
  }

  const touch = {
    onStartShouldSetResponder: () => true,
    onResponderTerminationRequest: () => false,
    onResponderGrant(event: GestureResponderEvent) {
      const { locationY, pageY } = event.nativeEvent;
      // With a `way` of 200 and a `max` of 100, a touch at 68 gives (1 - 50 / 200) * 100 = 75. The
      // track and thumb take no touches, so `locationY` counts from the slider's top.
      grip.current = { pageY, value: (1 - (locationY - THUMB / 2) / way) * max };
      setHeld(valueAt(event));
    },
    onResponderMove: (event: GestureResponderEvent) => setHeld(valueAt(event)),
    onResponderRelease: (event: GestureResponderEvent) => release(valueAt(event)),
    onResponderTerminate: () => setHeld(undefined),
  };

  const keyboard = {
    onKeyDown(event: { key: string; preventDefault(): void }) {
      const move = KEYS[event.key];
      if (!move) return;
      event.preventDefault();
      setHeld(snap(move(shown, step, max)));
    },
    onKeyUp: () => held !== undefined && release(held),
    // Focus may leave before the key comes up; after a normal key-up `held` is empty and nothing
    // is reported twice.
    onBlur: () => held !== undefined && release(held),
  };

  const readers = {
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
      release(snap(value + (nativeEvent.actionName === 'increment' ? step : -step))),
  };

  const share = shown / max;
  return (
    <View
      {...touch}
      {...keyboard}
      {...readers}
      accessible
      tabIndex={0}
      role="slider"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={max}
      aria-valuenow={shown}
      aria-valuetext={`${Math.round(share * 100)} %`}
      style={[styles.slider, { height }]}
    >
      <View pointerEvents="none" style={styles.track}>
        <View style={[styles.filled, { height: `${share * 100}%` }]} />
      </View>
      <View
        pointerEvents="none"
        style={[styles.thumb, { bottom: share * way, backgroundColor: held === undefined ? thumbColor : heldColor }]}
      />
    </View>
  );
}
