/*
 * Shows pictures in a row and slides it sideways by an animated position that is counted in pages.
 * A drag in the picture in front shifts that position by a fraction; letting go, an arrow key or a
 * screen reader's action then turns by whole pages, and the position glides to the page reached.
 * Pictures more than one page away aren't mounted. Escape and the cross both end in the caller's
 * onClose.
 */
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Pressable, useWindowDimensions, View } from 'react-native';
import { getImageUrl } from '#/core/backend/image-url';
import { spokenName } from '#/i18n/spoken-names';
import { translate } from '#/i18n/translate';
import { isRTL } from '#/platform/direction';
import { onKey } from '#/platform/touch/desk-input';
import { glide } from '#/platform/touch/motion';
import { color } from '#/theme/color';
import { Icon } from '#/widgets/icons/Icon';
import { StatusBarStyle } from '../StatusBarStyle';
import { ImageViewer } from './ImageViewer';
import { GAP, styles } from './PicturePages.styles';
import { pagesTurned } from './picture-place';

interface Props {
  imageUrls: readonly { url: string }[];
  /** The one shown first. */
  first: number;
  backgroundColor?: string;
  closeColor?: string;
  /** Nearly as high as the screen. */
  isHigh?: boolean;
  onClose: () => void;
  /** What can be done with the picture in front. */
  toolFor?: (url: string) => ReactNode;
}

const TURN = 300;
const RETURN = 150;

/** Pictures one beside the other, each as large as the screen. They follow the direction of reading. */
function usePages(count: number, first: number) {
  const pageWidth = useWindowDimensions().width + GAP;
  // An empty list would give -1; with 0 the limits below still hold, and the current index points
  // at nothing.
  const last = Math.max(0, count - 1);
  // A start outside the list is pulled into it: of 3 pictures, 7 gives index 2 and -1 gives 0.
  const [current, setCurrent] = useState(Math.min(Math.max(first, 0), last));
  /** The page in front; a fraction while one makes room for another. */
  const [place] = useState(() => new Animated.Value(current));
  // Points dragged so far, positive towards the next page. The release reads it, and as a ref it
  // changes without a render for each move of the finger.
  const moved = useRef(0);
  // Reading from left to right, the next page comes in as the row moves left, so a drag of -40
  // counts as 40 forwards. From right to left the sign stays.
  const forwards = isRTL() ? 1 : -1;

  return {
    current,
    translateX: place.interpolate({ inputRange: [0, 1], outputRange: [0, forwards * pageWidth] }),
    follow(offset: number) {
      moved.current = forwards * offset;
      // If a page with its gap takes 400 points, a drag of 100 forwards from page 1 puts the row
      // at 1.25.
      place.setValue(current + moved.current / pageWidth);
    },
    turn(pages: number) {
      const next = Math.min(Math.max(current + pages, 0), last);
      // A mere tap releases too, without a drag before it; a distance left from the last swipe
      // would then turn the page again.
      moved.current = 0;
      // At either end the limits give back the current page, so the row only returns to its place,
      // with RETURN instead of TURN.
      glide(place, next, next === current ? RETURN : TURN);
      setCurrent(next);
    },
    /** By how many pages a finger leads on that leaves at this speed. */
    pagesAt: (velocity: number) => pagesTurned(forwards * velocity, moved.current),
  };
}

/** Pictures over the whole screen: a swipe or an arrow key leads to the next one. */
export function PicturePages({
  imageUrls,
  first,
  backgroundColor = color.black,
  closeColor = 'white',
  isHigh,
  onClose,
  toolFor,
}: Props) {
  const isFocused = useIsFocused();
  const { width, height } = useWindowDimensions();
  const { current, translateX, follow, turn, pagesAt } = usePages(imageUrls.length, first);

  // Calls the latest onClose, so a new function from the parent doesn't make the effect below
  // remove its key listener and add it again.
  const close = useEffectEvent(onClose);
  useEffect(() => {
    // Without focus there is no listener, so an Escape meant for a screen on top doesn't close
    // this one as well.
    if (!isFocused) return;
    return onKey((key) => {
      if (key === 'Escape') close();
      // True for Escape alone; the picture in front listens for the arrows and the zoom keys
      // itself.
      return key === 'Escape';
    });
  }, [isFocused]);

  // Undefined for an empty list, which also leaves the tool out.
  const shown = imageUrls[current];

  return (
    <View style={[styles.screen, { backgroundColor }]}>
      <StatusBarStyle screenName="gallery" />
      <Animated.View style={[styles.strip, { transform: [{ translateX }] }]}>
        {imageUrls.map(({ url }, index) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: the same picture may come twice
            key={index}
            aria-hidden={index !== current}
            style={[styles.page, { width }]}
          >
            {Math.abs(index - current) <= 1 && (
              <ImageViewer
                spoken={{
                  'aria-label': `${index + 1} / ${imageUrls.length}`,
                  accessibilityActions: [
                    { name: 'next', label: spokenName('nextPage') },
                    { name: 'previous', label: spokenName('previousPage') },
                  ],
                  // Goes by the order of the pages, so it needs no change of sign for
                  // right-to-left reading, as a swipe does.
                  onAccessibilityAction: ({ nativeEvent }) => turn(nativeEvent.actionName === 'next' ? 1 : -1),
                }}
                imageUrl={getImageUrl(url)}
                inkColor={closeColor}
                isActive={isFocused && index === current}
                preview={!isHigh}
                imageViewerType={isHigh ? 'chat-image-viewer' : undefined}
                horizontalOuterRangeOffset={follow}
                responderRelease={(velocity) => turn(pagesAt(velocity))}
              />
            )}
          </View>
        ))}
      </Animated.View>
      <Pressable
        role="button"
        aria-label={translate('CLOSE')}
        style={[styles.close, { top: height / (isHigh ? 15 : 10) }]}
        onPress={onClose}
      >
        <Icon name="times" size={30} color={closeColor} />
      </Pressable>
      {shown && toolFor && <View style={[styles.tool, { bottom: height / 15 }]}>{toolFor(shown.url)}</View>}
    </View>
  );
}
