import { useEffect, useRef, useState } from 'react';
import { type AccessibilityProps, Animated, useWindowDimensions, View } from 'react-native';
import { useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import { onKey, onMouseWheel } from '#/platform/touch/desk-input';
import { metrics } from '#/theme/metrics';
import { AppButton } from '../AppButton';
import { AppText } from '../AppText';
import { ImagesComponent } from '../ImagesComponent';
import { TaActivityIndicator } from '../TaActivityIndicator';
import { styles } from './ImageViewer.styles';
import { touched, usePictureTouches } from './use-picture-touches';

interface Props {
  /** How a screen reader calls the picture, and what it can ask of it. */
  spoken?: AccessibilityProps;
  imageUrl: string;
  /** Spinner and texts, over the background. */
  inkColor?: string;
  /** The picture in front: it answers the keyboard. */
  isActive?: boolean;
  /** Less high in landscape. */
  preview?: boolean;
  /** "chat-image-viewer": nearly as high as the screen. */
  imageViewerType?: string;
  horizontalOuterRangeOffset: (offset: number) => void;
  responderRelease: (velocity: number) => void;
}

/** Points of the wheel that make a picture about 2.7 times as large. */
const WHEEL = 400;

function useHeight({ preview, imageViewerType }: Pick<Props, 'preview' | 'imageViewerType'>) {
  const { height } = useWindowDimensions();
  const isLandscape = useAppSelector((state) => state.metaInfo.isLandscape);
  if (imageViewerType === 'chat-image-viewer') return height * 0.85;
  if (!isLandscape) return height / 2;
  return preview ? height - metrics.screenHeight / 4 : height;
}

/** One picture, to look at closely: it grows between two fingers, at a double tap, by mouse wheel and by key. */
export function ImageViewer({
  spoken,
  imageUrl,
  inkColor,
  isActive,
  horizontalOuterRangeOffset: onDrag,
  responderRelease: onRelease,
  ...look
}: Props) {
  const { width } = useWindowDimensions();
  const height = useHeight(look);
  const page = useRef<View>(null);
  const { panHandlers, transform, zoom, press } = usePictureTouches({ width, onDrag, onRelease });
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');

  useEffect(() => onMouseWheel(page.current, (turn, x, y) => zoom(Math.exp(-turn / WHEEL), x, y)), [zoom]);
  useEffect(() => (isActive ? onKey(press) : undefined), [isActive, press]);

  return (
    <View ref={page} {...panHandlers} style={[styles.page, touched]}>
      {state !== 'failed' && (
        <Animated.View accessible role="img" {...spoken} style={[styles.picture, { transform }]}>
          <ImagesComponent
            source={{ uri: imageUrl }}
            resizeMode="contain"
            cachePolicy={look.imageViewerType ? 'memory' : 'memory-disk'}
            style={{ width, height }}
            onLoad={() => setState('shown')}
            onError={() => setState('failed')}
          />
        </Animated.View>
      )}
      <View style={styles.state}>
        <TaActivityIndicator show={state === 'loading'} color={inkColor} />
        {state === 'failed' && (
          <>
            <AppText noTranslate role="alert" color={inkColor} style={styles.message}>
              {translate('SOMETHING_WENT_WRONG')}
            </AppText>
            <AppButton
              preset="ROUNDED_BUTTON"
              noTranslateText
              label={translate('RETRY')}
              textStyle={styles.button}
              onPress={() => setState('loading')}
            />
          </>
        )}
      </View>
    </View>
  );
}
