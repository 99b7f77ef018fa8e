import { useRef, useState } from 'react';
import { View } from 'react-native';
import { Carousel, type CarouselPanGesture, type CarouselRef } from 'react-native-reanimated-carousel';
import { shallowEqual } from 'react-redux';
import type { Presets } from '#/core/records';
import type { GuestServiceNode } from '#/core/service-tree';
import { useAppSelector } from '#/core/store';
import { lookOf } from '#/lobby/rows/lobby-look';
import { visibleChildren } from '#/lobby/services/node-visibility';
import type { Navigation } from '#/navigation/screen-props';
import { theme } from '#/theme/theme';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { styles } from './Promotion.styles';
import { PromotionMarks } from './PromotionMarks';
import { SliderEntryV2 } from './SliderEntryV2';

interface Props {
  /** Its children are the slides. */
  node?: Partial<GuestServiceNode> | null;
  presets?: Presets | null;
  isBrandLobby?: boolean;
  logo?: string;
  navigation: Navigation;
}

const { lobbyRowHeight, lobbyPromoHeight, lobbyHotelLogoWidth, lobbyBrandLogoWidth } = theme.lobby;
const INTERVAL = 6;

// A browser tells a swipe's speed in another unit: taken for a phone's, it would never do for the next slide.
const SNAP = process.env.EXPO_OS === 'web' ? 'nearest' : 'page';

/** "50x35": where the logo's middle stands across the block, and its top, in percent. */
function logoPosition(isBrandLobby: boolean | undefined, presets?: Presets | null) {
  const key = isBrandLobby ? 'app_brand_logo_size' : 'app_hotel_logo_size';
  const [x, y] = String(presets?.[key] || '50x50').split('x');
  return { x: Number.parseInt(x ?? '', 10) || 0, y: Number.parseInt(y ?? '', 10) || 0 };
}

/** A finger that moves up or down scrolls the lobby. */
function swipeAcross(gesture: CarouselPanGesture) {
  gesture.activeOffsetX([-10, 10]).failOffsetY([-10, 10]).config.touchAction = 'pan-y';
}

/** The hotel's logo over its promotions, which change by themselves. */
export function Promotion({ node, presets, isBrandLobby, logo, navigation }: Props) {
  const carousel = useRef<CarouselRef>(null);
  const [active, setActive] = useState(0);
  const [ratio, setRatio] = useState(0.5);
  // Whoever is at a slide's button with the keyboard would lose it to the next slide.
  const [isHeld, setHeld] = useState(false);
  const slides = useAppSelector((state) => visibleChildren(node, presets, state), shallowEqual);
  const isLandscape = useAppSelector((state) => state.metaInfo.isLandscape);
  const look = lookOf(isBrandLobby, presets);
  const hasLogo = look('app_home_row_logo');
  const hasSlides = look('app_home_row_promotion');
  if (!hasLogo && !hasSlides) return null;

  const { x, y } = logoPosition(isBrandLobby, presets);
  const width = (isBrandLobby ? lobbyBrandLogoWidth : lobbyHotelLogoWidth) * (isLandscape ? 0.6 : 1);
  const logoHeight = logo ? width * ratio : 0;
  const top = (y / 100) * lobbyRowHeight * (isLandscape ? 0.2 : 1);
  const height = top + logoHeight + (hasSlides ? lobbyPromoHeight : 0);
  const seconds = Number(presets?.app_promotion_slideshow_speed);

  return (
    <View style={{ height }} onFocus={() => setHeld(true)} onBlur={() => setHeld(false)}>
      {hasSlides && slides.length > 0 && (
        <Carousel
          ref={carousel}
          data={slides}
          keyExtractor={({ id }) => String(id)}
          loop
          snapMode={SNAP}
          autoplay={slides.length > 1 && !isHeld}
          autoplayInterval={(seconds > 0 ? seconds : INTERVAL) * 1000}
          onSnapToItem={setActive}
          onConfigurePanGesture={swipeAcross}
          style={[styles.slides, { height }]}
          renderItem={({ item, index }) => (
            <SliderEntryV2
              data={item}
              presets={presets}
              isBrandLobby={isBrandLobby}
              isActive={index === active}
              height={height}
              navigation={navigation}
            />
          )}
        />
      )}
      {logo && hasLogo && (
        <View
          pointerEvents="none"
          style={[styles.logo, { top, start: `${x}%`, marginStart: (-width * x) / 100, width, height: logoHeight }]}
        >
          <ImagesComponent
            source={{ uri: logo }}
            resizeMode="contain"
            onLoad={({ source }) => setRatio(source.height / source.width)}
            onError={() => setRatio(0)}
            style={styles.picture}
          />
        </View>
      )}
      {hasSlides && (
        <PromotionMarks
          slides={slides}
          active={active}
          isLine={look('app_home_row_promotion_style') === 'line'}
          activeColor={look('app_home_row_promotion_dot_active') ?? '#c7242a'}
          color={look('app_home_row_promotion_dot_inactive') ?? '#BCBCBC'}
          onPress={(index) => carousel.current?.scrollTo({ index, animated: true })}
        />
      )}
    </View>
  );
}
