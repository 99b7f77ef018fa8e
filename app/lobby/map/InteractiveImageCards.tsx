/*
 * Shows the map's places as a row of cards that can be swiped, with `selected` and the slides' own
 * `active` kept in step. A swipe reports its new index through `onSelect`, while a new `selected`
 * from outside makes the row glide to that card. Every place keeps its animated box, but the card
 * inside is built for the active one and two on either side: with 5 in front, 3 to 7.
 */
import { useEffect, useEffectEvent } from 'react';
import { Animated, View } from 'react-native';
import type { GuestServiceNode } from '#/core/service-tree';
import { useAppSelector } from '#/core/state/store';
import { useSlides } from '#/widgets/slides/use-slides';
import { cardSizes, styles } from './InteractiveImage.styles';
import type { MapPlace } from './map-places';
import { PlaceCard } from './PlaceCard';

interface Props {
  places: readonly MapPlace[];
  selected: number;
  onSelect: (index: number) => void;
  onPress: (node: Partial<GuestServiceNode>) => void;
}

/** Cards beside the one in front are a little smaller, and nearer to it. */
const BESIDE = 0.9;
/**
 * A share of the whole width: at 300 wide, 300 * 0.04 * 0.9 brings a neighbour 10.8 nearer.
 */
const NEARER = 0.2 / 5;

/** A card for each pin. They follow the pins, and the map follows them. */
export function InteractiveImageCards({ places, selected, onSelect, onPress }: Props) {
  const isLandscape = useAppSelector(({ metaInfo }) => metaInfo.isLandscape);
  const { whole, width, height, step, picture } = cardSizes(isLandscape);
  const { active, place, show, swipe, forwards } = useSlides({
    first: selected,
    last: places.length - 1,
    width: step,
    onTurn: onSelect,
  });

  // An effect event reads the latest `active` without being run by it. As a dependency, `active`
  // would start the effect after a swipe too, and a `selected` not yet updated would pull the row
  // back.
  const follow = useEffectEvent(() => {
    if (selected !== active) show(selected);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another pin was pressed
  useEffect(() => follow(), [selected]);

  function styleOf(index: number) {
    // Counted in cards: with `place` at 2.5 on the way from 2 to 3, card 3 is 0.5 away and its
    // scale is 0.95. The shift is not clamped, so a card two away lies twice as far, but the scale
    // stays at 0.9 from one card on.
    const distance = Animated.subtract(index, place);
    const shift = step - whole * NEARER * BESIDE;
    return {
      transform: [
        {
          translateX: distance.interpolate({
            inputRange: [-1, 0, 1],
            outputRange: [forwards * shift, 0, -forwards * shift],
          }),
        },
        {
          scale: distance.interpolate({
            inputRange: [-1, 0, 1],
            outputRange: [BESIDE, 1, BESIDE],
            extrapolate: 'clamp',
          }),
        },
      ],
    };
  }

  return (
    <View style={[styles.cards, { height }]}>
      <View {...swipe} style={[{ width, height, alignSelf: 'center' }, swipe.style]}>
        {places.map(({ node }, index) => (
          <Animated.View
            // biome-ignore lint/suspicious/noArrayIndexKey: two pins may lead to the same page
            key={index}
            style={[styles.card, styleOf(index)]}
          >
            {Math.abs(index - active) <= 2 && (
              <PlaceCard
                node={node}
                width={width}
                pictureHeight={picture}
                isActive={index === active}
                onPress={() => onPress(node)}
              />
            )}
          </Animated.View>
        ))}
      </View>
    </View>
  );
}
