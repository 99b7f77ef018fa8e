import { useEffect, useRef } from 'react';
import { Animated, PanResponder, type View } from 'react-native';
import { useMadeOnce } from '#/core/screen-hooks';
import { onMouseWheel } from '#/platform/touch/desk-input';
import { glide } from '#/platform/touch/motion';
import { ARROWS, NORMAL, type Place, pan, step, ZOOMS, zoomAround } from '#/widgets/image-viewer/picture-place';
import { keptInView, type Size } from './map-places';

const LARGEST = 10;
/** So far a finger may still mean a tap. */
const SLACK = 6;
const GLIDE = 350;
/** Points of the wheel that make the map about 2.7 times as large. */
const WHEEL = 400;

interface Finger {
  pageX: number;
  pageY: number;
}

interface Options {
  picture: Size;
  onTap: () => void;
}

/** Two fingers, or one: where their middle is, and how far they are apart. */
function hold(fingers: readonly Finger[]) {
  const [first, second = first] = fingers;
  if (!first || !second) return undefined;
  return {
    count: fingers.length,
    x: (first.pageX + second.pageX) / 2,
    y: (first.pageY + second.pageY) / 2,
    spread: Math.hypot(first.pageX - second.pageX, first.pageY - second.pageY),
  };
}

function followMoves(options: () => Options) {
  const scale = new Animated.Value(1);
  const translateX = new Animated.Value(0);
  const translateY = new Animated.Value(0);
  let place = NORMAL;
  let held: ReturnType<typeof hold>;
  let hasMoved = false;
  /** The view's middle on the page, around which places are counted. */
  let middle = { x: 0, y: 0 };

  function show(next: Place, duration = 0) {
    place = keptInView(next, options().picture);
    const values = [
      [scale, place.scale],
      [translateX, place.x],
      [translateY, place.y],
    ] as const;
    for (const [value, to] of values) {
      if (duration) glide(value, to, duration);
      else value.setValue(to);
    }
  }

  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    // A pin keeps its tap; a finger that goes on from there moves the map.
    onMoveShouldSetPanResponder: (_, { dx, dy, numberActiveTouches }) =>
      numberActiveTouches > 1 || Math.hypot(dx, dy) > SLACK,
    onPanResponderTerminationRequest: () => false,
    onPanResponderGrant({ nativeEvent: { touches } }) {
      held = hold(touches);
      hasMoved = false;
    },
    onPanResponderMove({ nativeEvent: { touches } }, { dx, dy }) {
      const now = hold(touches);
      const before = held?.count === now?.count ? held : undefined;
      held = now;
      hasMoved ||= touches.length > 1 || Math.hypot(dx, dy) > SLACK;
      if (!now || !before || !hasMoved) return;
      const factor = before.spread && now.spread ? now.spread / before.spread : 1;
      const zoomed = zoomAround(place, factor, now.x - middle.x, now.y - middle.y, LARGEST);
      show(pan(factor === 1 ? place : zoomed, now.x - before.x, now.y - before.y));
    },
    onPanResponderRelease: () => {
      if (!hasMoved) options().onTap();
    },
  });

  return {
    panHandlers,
    scale,
    transform: [{ scale }, { translateX }, { translateY }],
    measure(view: View | null) {
      view?.measureInWindow((x, y, width, height) => {
        middle = { x: x + width / 2, y: y + height / 2 };
      });
    },
    zoom: (factor: number, x = 0, y = 0) => show(zoomAround(place, factor, x, y, LARGEST)),
    /** The next place is worked out from the present one. */
    moveTo: (next: (now: Place) => Place) => show(next(place), GLIDE),
    /** Tells whether the key means something here. */
    press(key: string) {
      const arrow = ARROWS[key];
      const factor = ZOOMS[key];
      if (factor !== undefined) show(zoomAround(place, factor, 0, 0, LARGEST), GLIDE / 2);
      else if (arrow) show(step(place, arrow, options().picture.width), GLIDE / 2);
      return Boolean(arrow) || factor !== undefined;
    },
  };
}

/** Lets a map be walked over: by one finger or two, by mouse, mouse wheel and keyboard. */
export function useMapMoves(options: Options) {
  const view = useRef<View>(null);
  const moves = useMadeOnce(options, followMoves);
  useEffect(() => onMouseWheel(view.current, (turn, x, y) => moves.zoom(Math.exp(-turn / WHEEL), x, y)), [moves]);
  return { ...moves, view, onLayout: () => moves.measure(view.current) };
}
