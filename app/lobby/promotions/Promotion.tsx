/*
 * Builds the lobby block that shows a logo over a slide show of promotions. Both exported versions
 * run through Carousel and differ in slide component, height and place of the marks. Carousel
 * takes the visible children of the node as slides, works out the block's height from logo and
 * presets, and gets the active index from useSlideShow; slides and marks both follow that one
 * index. Keyboard focus inside the block takes the interval away from the slide show until it
 * leaves.
 */
import { type ComponentType, useState } from 'react';
import { Animated, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import type { Presets } from '#/core/records';
import type { GuestServiceNode } from '#/core/service-tree';
import { useAppSelector } from '#/core/state/store';
import { lookOf } from '#/lobby/rows/lobby-look';
import { visibleChildren } from '#/lobby/services/node-visibility';
import type { Navigation } from '#/navigation/screen-props';
import { getScreenHeight } from '#/theme/metrics';
import { theme } from '#/theme/theme';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { useSlideShow } from '#/widgets/slides/use-slide-show';
import { styles } from './Promotion.styles';
import { PromotionMarks } from './PromotionMarks';
import { SliderEntryV2 } from './SliderEntryV2';
import { SliderEntryV3 } from './SliderEntryV3';
import type { SlideProps } from './slide';

interface Props {
  /** Its children are the slides. */
  node?: Partial<GuestServiceNode> | null;
  presets?: Presets | null;
  isBrandLobby?: boolean;
  logo?: string;
  navigation: Navigation;
}

interface Version {
  Slide: ComponentType<SlideProps>;
  /** What the slides add to the logo's height. */
  wantedHeight: number;
  /** Where the marks stand, in shares of the block's height; at its foot unless it is given. */
  marksAt?: number;
}

const { lobbyRowHeight, lobbyPromoHeight, lobbyPromoHeightV3, lobbyHotelLogoWidth, lobbyBrandLogoWidth } = theme.lobby;
const INTERVAL = 6;
/** Of the screen's height: below the slides the lobby goes on. */
const LARGEST = 0.56;

/** "50x35": where the logo's middle stands across the block, and its top, in percent. */
function logoPosition(isBrandLobby: boolean | undefined, presets?: Presets | null) {
  const key = isBrandLobby ? 'app_brand_logo_size' : 'app_hotel_logo_size';
  // "50x35" gives 50 and 35; a part that is missing or no number becomes 0, so "50" gives 50 and
  // 0.
  const [x, y] = String(presets?.[key] || '50x50').split('x');
  return { x: Number.parseInt(x ?? '', 10) || 0, y: Number.parseInt(y ?? '', 10) || 0 };
}

/** The hotel's logo over its promotions, which change by themselves. */
function Carousel({ node, presets, isBrandLobby, logo, navigation, Slide, wantedHeight, marksAt }: Props & Version) {
  // Height by width of the logo. 0.5 holds the place until the picture has loaded and tells its
  // real size; a failed load sets 0, which folds the logo's space away.
  const [ratio, setRatio] = useState(0.5);
  // Whoever is at a slide's button with the keyboard would lose it to the next slide.
  const [isHeld, setHeld] = useState(false);
  // The list is compared item by item, so a new array with the same nodes causes no new render.
  const slides = useAppSelector((state) => visibleChildren(node, presets, state), shallowEqual);
  const speed = Number(presets?.app_promotion_slideshow_speed);
  // A missing preset gives NaN, which isn't above 0, so the 6 seconds apply, as they do for zero
  // and negative values.
  const seconds = speed > 0 ? speed : INTERVAL;
  const { active, show, swipe, styleOf } = useSlideShow({
    count: slides.length,
    seconds: isHeld ? undefined : seconds,
  });
  const isLandscape = useAppSelector((state) => state.metaInfo.isLandscape);
  const look = lookOf(isBrandLobby, presets);
  const hasLogo = look('app_home_row_logo');
  const hasSlides = look('app_home_row_promotion');
  // On a screen 800 high the slides get at most 448.
  const slidesHeight = Math.min(wantedHeight, getScreenHeight(isLandscape) * LARGEST);
  // Stands below the hooks, which must run on each render.
  if (!hasLogo && !hasSlides) return null;

  // x also shifts the logo back by that share of its own width: at 50 and a width of 200, start is
  // 50% and the margin -100, which centres it; 0 sets it flush with the start and 100 with the
  // end.
  const { x, y } = logoPosition(isBrandLobby, presets);
  const width = (isBrandLobby ? lobbyBrandLogoWidth : lobbyHotelLogoWidth) * (isLandscape ? 0.6 : 1);
  const logoHeight = logo ? width * ratio : 0;
  const top = (y / 100) * lobbyRowHeight * (isLandscape ? 0.2 : 1);
  // Top 35, logo 100 and slides 300 make 435. The slides are given this whole height and so reach
  // up behind the logo.
  const height = top + logoHeight + (hasSlides ? slidesHeight : 0);

  // The logo lets touches through, so a swipe that begins on it still reaches the slides.
  return (
    <View style={{ height }} onFocus={() => setHeld(true)} onBlur={() => setHeld(false)}>
      {hasSlides && slides.length > 0 && (
        <View {...swipe} style={[styles.slides, { height }, swipe?.style]}>
          {slides.map((slide, index) => (
            <Animated.View key={slide.id} style={[styles.slide, styleOf(index)]}>
              <Slide
                data={slide}
                presets={presets}
                isBrandLobby={isBrandLobby}
                isActive={index === active}
                height={height}
                navigation={navigation}
              />
            </Animated.View>
          ))}
        </View>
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
          top={marksAt && height * marksAt}
          active={active}
          isLine={look('app_home_row_promotion_style') === 'line'}
          activeColor={look('app_home_row_promotion_dot_active') ?? '#c7242a'}
          color={look('app_home_row_promotion_dot_inactive') ?? '#BCBCBC'}
          onPress={show}
        />
      )}
    </View>
  );
}

/** Texts over the picture. */
export const Promotion = (props: Props) => (
  <Carousel {...props} Slide={SliderEntryV2} wantedHeight={lobbyPromoHeight} />
);

/** Texts below it. */
export const PromotionVersion3 = (props: Props) => (
  <Carousel {...props} Slide={SliderEntryV3} wantedHeight={lobbyPromoHeightV3} marksAt={1 / 2.1} />
);
