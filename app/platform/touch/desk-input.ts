import type { View } from 'react-native';

/** So many points of the wheel, over a point of the element counted from its middle. */
export type WheelListener = (turn: number, x: number, y: number) => void;

/** Only a browser has a keyboard that is no text field's. */
export const onKey = (_listener: (key: string) => boolean) => () => {};

/** Nor has a phone a mouse wheel. */
export const onMouseWheel = (_view: View | null, _listener: WheelListener) => () => {};

/** On a phone, Enter is a key of the screen. */
export const hasKeyboard = () => false;
