import { PanResponder, type ViewStyle } from 'react-native';
import { useMadeOnce } from '#/core/screen-hooks';

/** So far a finger may still mean a press. */
const SLACK = 10;

interface Swipe {
  /** How far the finger has gone to the right, in points. */
  onMove: (distance: number) => void;
  /** 0 when something else took the finger over. */
  onEnd: (distance: number) => void;
}

/** A browser scrolls up and down itself, and leaves the other way to the app. */
const style = { touchAction: 'pan-y' } as ViewStyle;

/** Follows a finger that moves across; one that moves up or down scrolls the page. The answer goes to a view. */
export function useSwipe(swipe: Swipe) {
  const { panHandlers } = useMadeOnce(swipe, (latest) =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > SLACK && Math.abs(dx) > Math.abs(dy),
      onPanResponderTerminationRequest: () => false,
      onPanResponderMove: (_, { dx }) => latest().onMove(dx),
      onPanResponderRelease: (_, { dx }) => latest().onEnd(dx),
      onPanResponderTerminate: () => latest().onEnd(0),
    }),
  );
  return { ...panHandlers, style };
}
