import { useRef } from 'react';
import type { AccessibilityActionEvent, GestureResponderEvent } from 'react-native';

interface SliderInput {
  label: string;
  /** What is shown now, and how it is said. */
  value: number;
  text: string;
  min?: number;
  max: number;
  step: number;
  /** At a point of the slider, from its upper left corner; it may lie outside. */
  valueAt: (x: number, y: number) => number;
  /** Where a touch may begin, if not everywhere. */
  isHandle?: (x: number, y: number) => boolean;
  /** For one that runs from right to left. */
  isMirrored?: boolean;
  onSlide: (value: number) => void;
  /** The finger, the mouse or the key was let go, or a screen reader has chosen. */
  onRelease?: (value: number) => void;
  /** Something else took the finger over. */
  onCancel?: () => void;
}

type Move = (value: number, input: { step: number; min: number; max: number }) => number;

const more: Move = (value, { step }) => value + step;
const less: Move = (value, { step }) => value - step;

type Keys = Partial<Record<string, Move>>;

const KEYS: Keys = {
  ArrowUp: more,
  ArrowRight: more,
  ArrowDown: less,
  ArrowLeft: less,
  Home: (_, { min }) => min,
  End: (_, { max }) => max,
};
const MIRRORED: Keys = { ...KEYS, ArrowRight: less, ArrowLeft: more };

/** What lets a view be slid by finger, mouse, keyboard or screen reader. Its children must take no touches. */
export function useSliderInput(input: SliderInput) {
  const { label, value, text, min = 0, max, step, valueAt, isHandle, isMirrored, onSlide, onRelease, onCancel } = input;
  /** The slider's corner on the screen, and the last value of this touch or key. */
  const grip = useRef<{ x: number; y: number; value?: number }>({ x: 0, y: 0 });

  const within = (wanted: number) => Math.min(max, Math.max(min, wanted));

  function slide(next: number) {
    grip.current.value = next;
    onSlide(next);
  }

  function letGo() {
    const last = grip.current.value;
    grip.current.value = undefined;
    if (last !== undefined) onRelease?.(last);
  }

  const follow = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) =>
    slide(valueAt(pageX - grip.current.x, pageY - grip.current.y));

  return {
    onStartShouldSetResponder: ({ nativeEvent: { locationX, locationY } }: GestureResponderEvent) =>
      isHandle?.(locationX, locationY) ?? true,
    onResponderTerminationRequest: () => false,
    onResponderGrant(event: GestureResponderEvent) {
      const { locationX, locationY, pageX, pageY } = event.nativeEvent;
      grip.current = { x: pageX - locationX, y: pageY - locationY };
      follow(event);
    },
    onResponderMove: follow,
    onResponderRelease: letGo,
    onResponderTerminate() {
      grip.current.value = undefined;
      onCancel?.();
    },

    onKeyDown(event: { key: string; preventDefault(): void }) {
      const move = (isMirrored ? MIRRORED : KEYS)[event.key];
      if (!move) return;
      event.preventDefault();
      slide(within(move(value, { step, min, max })));
    },
    onKeyUp: letGo,
    onBlur: letGo,

    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction({ nativeEvent }: AccessibilityActionEvent) {
      slide(within(value + (nativeEvent.actionName === 'increment' ? step : -step)));
      letGo();
    },

    accessible: true,
    tabIndex: 0 as const,
    role: 'slider' as const,
    'aria-label': label,
    'aria-valuemin': min,
    'aria-valuemax': max,
    'aria-valuenow': value,
    'aria-valuetext': text,
  };
}
