import { Animated, PanResponder, type ViewStyle } from 'react-native';
import { useMadeOnce } from '#/core/screen-hooks';
import { glide } from '#/platform/touch/motion';
import {
  ARROWS,
  LARGE,
  NO_TAP,
  NORMAL,
  nextTap,
  type Place,
  pan,
  pinch,
  sideAfter,
  step,
  ZOOMS,
  zoomAround,
} from './picture-place';

interface Pager {
  width: number;
  /** The picture is dragged aside at its normal size. */
  onDrag: (offset: number) => void;
  /** The finger is gone; it moved to the right at so many points per millisecond. */
  onRelease: (velocity: number) => void;
}

interface Point {
  pageX: number;
  pageY: number;
}

const distance = (a: Point, b: Point) => Math.hypot(a.pageX - b.pageX, a.pageY - b.pageY);

/** So far a finger may still mean a tap. */
const SLACK = 4;
const RETURN = 100;

function followTouches(pager: () => Pager) {
  const scale = new Animated.Value(1);
  const translateX = new Animated.Value(0);
  const translateY = new Animated.Value(0);
  let place = NORMAL;
  let tap = NO_TAP;
  let start: Point | undefined;
  /** The finger, and the distance between two, at the last move. */
  let finger: Point | undefined;
  let spread: number | undefined;
  /** Of a drag at normal size: aside it moves the pages, up or down the picture. */
  let axis: 'x' | 'y' | undefined;

  function show(next: Place) {
    place = next;
    scale.setValue(next.scale);
    translateX.setValue(next.x);
    translateY.setValue(next.y);
  }

  function reset() {
    place = NORMAL;
    glide(scale, 1, RETURN);
    glide(translateX, 0, RETURN);
    glide(translateY, 0, RETURN);
  }

  function moveOne(to: Point) {
    start ??= to;
    if (!finger && distance(start, to) < SLACK) return;
    tap = { ...tap, at: 0 };
    const across = finger ? to.pageX - finger.pageX : 0;
    const down = finger ? to.pageY - finger.pageY : 0;
    finger = { pageX: to.pageX, pageY: to.pageY };
    if (place.scale !== 1) return show(pan(place, across, down));
    if (!across && !down) return;
    axis ??= Math.abs(across) > Math.abs(down) ? 'x' : 'y';
    place = { ...place, [axis]: place[axis] + (axis === 'x' ? across : down) };
    if (axis === 'x') pager().onDrag(place.x);
    else translateY.setValue(place.y);
  }

  function moveTwo(between: number) {
    if (axis === 'x') {
      pager().onDrag(0);
      place = NORMAL;
    }
    axis = undefined;
    finger = undefined;
    if (spread !== undefined) show(pinch(place, between - spread));
    spread = between;
  }

  function release(fingers: number, velocity: number) {
    const { width, onRelease } = pager();
    const side = place.scale === 1 ? 0 : sideAfter(place, width);
    if (fingers === 1 && (place.scale === 1 || side)) onRelease(side || velocity);
    if (side || place.scale <= 1) reset();
  }

  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onMoveShouldSetPanResponder: () => true,
    onPanResponderTerminationRequest: () => false,
    onPanResponderGrant({ nativeEvent: { pageX, pageY } }) {
      start = { pageX, pageY };
      finger = undefined;
      spread = undefined;
      axis = undefined;
      tap = nextTap(tap, Date.now());
      if (tap.isDouble && place.scale > 1) reset();
      else if (tap.isDouble && place.scale === 1) show(LARGE);
    },
    onPanResponderMove({ nativeEvent: { touches } }) {
      const [first, second] = touches;
      if (first && !second) {
        spread = undefined;
        moveOne(first);
      } else if (first && second && touches.length === 2) moveTwo(distance(first, second));
    },
    onPanResponderRelease: ({ nativeEvent }, { vx }) => release(nativeEvent.changedTouches.length, vx),
    onPanResponderTerminate: () => release(1, 0),
  });

  return {
    panHandlers,
    transform: [{ scale }, { translateX }, { translateY }],
    zoom: (factor: number, x?: number, y?: number) => show(zoomAround(place, factor, x, y)),
    /** Tells whether the key means something here. */
    press(key: string) {
      const arrow = ARROWS[key];
      const factor = ZOOMS[key];
      if (factor !== undefined) show(zoomAround(place, factor));
      else if (arrow && place.scale > 1) show(step(place, arrow, pager().width));
      else if (arrow?.[0]) pager().onRelease(arrow[0]);
      return Boolean(arrow) || factor !== undefined;
    },
  };
}

/** The browser leaves all touches to the picture. */
export const touched = { touchAction: 'none', cursor: 'grab' } as unknown as ViewStyle;

/** Moves and enlarges one picture, and tells the pager what it doesn't need itself. */
export const usePictureTouches = (pager: Pager) => useMadeOnce(pager, followTouches);
