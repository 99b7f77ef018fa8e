import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Animated, Pressable, useWindowDimensions, View } from 'react-native';
import { getImageUrl } from '#/core/backend/image-url';
import { spokenName } from '#/i18n/spoken-names';
import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { isRTL } from '#/platform/direction';
import { onKey } from '#/platform/touch/desk-input';
import { glide } from '#/platform/touch/motion';
import { color } from '#/theme/color';
import { Icon } from '#/widgets/icons/Icon';
import { StatusBarStyle } from '../StatusBarStyle';
import { ImageViewer } from './ImageViewer';
import { GAP, styles } from './ImageViewerScreen.styles';
import { pagesTurned } from './picture-place';

export interface ImageViewerParams {
  imageUrls?: { url: string }[];
  /** The one shown first. */
  imageIndex?: number;
  backgroundColor?: string;
  closeColor?: string;
}

const TURN = 300;
const RETURN = 150;

/** Pictures one beside the other, each as large as the screen. They follow the direction of reading. */
function usePages(count: number, first: number) {
  const pageWidth = useWindowDimensions().width + GAP;
  const last = Math.max(0, count - 1);
  const [current, setCurrent] = useState(Math.min(Math.max(first, 0), last));
  /** The page in front; a fraction while one makes room for another. */
  const [place] = useState(() => new Animated.Value(current));
  const moved = useRef(0);
  const forwards = isRTL() ? 1 : -1;

  return {
    current,
    translateX: place.interpolate({ inputRange: [0, 1], outputRange: [0, forwards * pageWidth] }),
    follow(offset: number) {
      moved.current = forwards * offset;
      place.setValue(current + moved.current / pageWidth);
    },
    turn(pages: number) {
      const next = Math.min(Math.max(current + pages, 0), last);
      moved.current = 0;
      glide(place, next, next === current ? RETURN : TURN);
      setCurrent(next);
    },
    /** By how many pages a finger leads on that leaves at this speed. */
    pagesAt: (velocity: number) => pagesTurned(forwards * velocity, moved.current),
  };
}

/** Pictures over the whole screen: a swipe or an arrow key leads to the next one. */
export function ImageViewerScreen({ navigation, route }: Pick<ScreenProps<'ImageViewer'>, 'navigation' | 'route'>) {
  const {
    imageUrls = [],
    imageIndex = 0,
    backgroundColor = color.black,
    closeColor = 'white',
  }: ImageViewerParams = route.params ?? {};
  const isFocused = useIsFocused();
  const { width, height } = useWindowDimensions();
  const { current, translateX, follow, turn, pagesAt } = usePages(imageUrls.length, imageIndex);

  useEffect(() => {
    if (!isFocused) return;
    return onKey((key) => {
      if (key === 'Escape') navigation.goBack();
      return key === 'Escape';
    });
  }, [isFocused, navigation]);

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
                  onAccessibilityAction: ({ nativeEvent }) => turn(nativeEvent.actionName === 'next' ? 1 : -1),
                }}
                imageUrl={getImageUrl(url)}
                inkColor={closeColor}
                isActive={isFocused && index === current}
                preview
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
        style={[styles.close, { top: height / 10 }]}
        onPress={() => navigation.goBack()}
      >
        <Icon name="times" size={30} color={closeColor} />
      </Pressable>
    </View>
  );
}
