/*
 * Shows a picture that can be moved and scaled, with a pin for each place and cards that appear
 * once a pin is chosen. useMapMoves holds the position and scale, while this component holds the
 * selected index and whether the cards are up. Pins and cards both select through the same
 * function, which also moves the map, and pressing a card runs the node it links to. A tap on the
 * map or Escape puts the cards away.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, View } from 'react-native';
import { getImageUrl } from '#/core/backend/image-url';
import type { GuestServiceNode } from '#/core/service-tree';
import { currentState, useAppSelector } from '#/core/state/store';
import { spokenName } from '#/i18n/spoken-names';
import { executeNodeType } from '#/lobby/services/execute-node';
import type { Navigation } from '#/navigation/screen-props';
import { leftToRight } from '#/platform/direction';
import { onKey } from '#/platform/touch/desk-input';
import { getScreenWidth } from '#/theme/metrics';
import { setBackgroundColorPreset } from '#/theme/preset-looks';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { cardSizes, styles } from './InteractiveImage.styles';
import { InteractiveImageCards } from './InteractiveImageCards';
import { MapPin } from './MapPin';
import { centredOn, placesOf } from './map-places';
import ownMap from './pictures/interactive_image_bg.svg';
import { useMapMoves } from './use-map-moves';

interface Props {
  node?: GuestServiceNode;
  isBrandLobby?: boolean;
  navigation: Navigation;
}

const short = getScreenWidth();
/**
 * Worked out once at import, so turning the device does not change it: a width of 400 gives a
 * height of 280.
 */
const picture = { width: short, height: 0.7 * short };

/**
 * An empty address counts as none and gets the bundled drawing.
 */
function pictureOf(node?: GuestServiceNode) {
  const url = node?.interactive_map_image?.url;
  return url ? { uri: getImageUrl(url) } : ownMap;
}

/** The house and what lies around it, with a pin for each place and a card for each pin. */
export function InteractiveImage({ node, navigation }: Props) {
  const lobby = useAppSelector(({ property }) => property.guestServices?.lobby);
  const isLandscape = useAppSelector(({ metaInfo }) => metaInfo.isLandscape);
  const background = useAppSelector((state) => setBackgroundColorPreset(node, state)) || undefined;
  const isFocused = useIsFocused();
  // Keeps its value when the cards close, so a pin counts as selected only while hasCards is true
  // as well.
  const [selected, setSelected] = useState(0);
  const [hasCards, setCards] = useState(false);
  const places = placesOf(node, lobby);
  const { panHandlers, transform, scale, view, onLayout, moveTo, press } = useMapMoves({
    picture,
    onTap: () => setCards(false),
  });
  // Pins lie inside the scaled picture, so they are scaled by the inverse to keep their size: at
  // scale 2 a pin is drawn at 0.5. The state initialiser creates this animated value only once.
  const [pinScale] = useState(() => Animated.divide(1, scale));

  function select(index: number) {
    const place = places[index];
    // An index past either end is ignored, and the current selection stays.
    if (!place) return;
    setSelected(index);
    setCards(true);
    // Passing a function lets the target be worked out from the map's state at that moment. On a
    // phone 400 wide a card is 260 + 25 = 285 high, so 142.5 is handed over.
    moveTo((now) => centredOn(place, now, picture, cardSizes(isLandscape).height / 2));
  }

  // Escape closes open cards and reports the key as handled. Without cards it goes to the map like
  // any other key.
  const answerKey = useEffectEvent((key: string) => {
    if (key !== 'Escape' || !hasCards) return press(key);
    setCards(false);
    return true;
  });
  // Listens only while this screen is in front, and what onKey returns serves as the cleanup. The
  // effect event sees the current hasCards without subscribing again.
  useEffect(() => (isFocused ? onKey((key) => answerKey(key)) : undefined), [isFocused]);

  function open(linked: Partial<GuestServiceNode>) {
    // A link without an id names no node that could be run.
    if (!node || !('id' in linked)) return;
    const { presets } = currentState().property;
    executeNodeType({ node: linked as GuestServiceNode, parentNode: node, presets, navigation });
  }

  // The cards stand outside the animated view, so they stay in place while the map moves. The pins
  // follow the picture in order to lie on top of it.
  return (
    <View style={[styles.screen, { backgroundColor: background }]}>
      <View ref={view} onLayout={onLayout} {...panHandlers} style={styles.map}>
        <Animated.View style={[picture, { transform }]}>
          <View {...leftToRight}>
            <View style={[picture, styles.ground]}>
              <View style={styles.still}>
                <ImagesComponent
                  source={pictureOf(node)}
                  resizeMode="contain"
                  accessibilityLabel={node?.title || spokenName('map')}
                  style={picture}
                />
              </View>
              {places.map((place, index) => (
                <MapPin
                  // biome-ignore lint/suspicious/noArrayIndexKey: two pins may lead to the same page
                  key={index}
                  place={place}
                  picture={picture}
                  isSelected={hasCards && index === selected}
                  scale={pinScale}
                  onPress={() => select(index)}
                />
              ))}
            </View>
          </View>
        </Animated.View>
      </View>
      {hasCards && <InteractiveImageCards places={places} selected={selected} onSelect={select} onPress={open} />}
    </View>
  );
}
