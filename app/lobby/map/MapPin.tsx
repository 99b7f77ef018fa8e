/*
 * Draws one pin of the map with its title beside it, and places it by its share of the picture. An
 * empty space as wide as the label stands on the pin's other side, so the pin stays in the middle
 * of the row whichever side the label takes. The box is moved with the picture but scaled against
 * its zoom.
 */
import { Animated, TouchableOpacity, View } from 'react-native';
import { useAppSelector } from '#/core/state/store';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { hotelColor } from '#/theme/preset-looks';
import { typography } from '#/theme/typography';
import { AppText } from '#/widgets/AppText';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { LABEL, styles } from './MapPin.styles';
import type { MapPlace, Size } from './map-places';
import pin from './pictures/interactive_pin.svg';

interface Props {
  place: MapPlace;
  picture: Size;
  isSelected: boolean;
  /** 1 divided by the map's zoom: a pin stays as large as it is. */
  scale: Animated.AnimatedInterpolation<number> | Animated.Value;
  onPress: () => void;
}

/** The pin's point stands in the middle of its box, so that no zoom moves it away from its place. */
export function MapPin({ place: { x, y, node }, picture, isSelected, scale, onPress }: Props) {
  const tint = useAppSelector(({ property }) => hotelColor(property.presets, 'app_home_color_primary', color.primary));
  // The larger size must not exceed `LARGEST` in the styles, which sets the box's height.
  const size = isSelected ? 60 : 40;
  // The label moves to the left where it would pass the picture's right edge. In a picture 400
  // wide, a pin at 0.69 needs 276 + 20 + 100 = 396 and keeps it on the right; once selected it
  // needs 406, and the label changes sides.
  const isNearEdge = x * picture.width + size / 2 + LABEL > picture.width;
  const label = (
    <View style={styles.label}>
      <AppText
        noTranslate
        numberLines={2}
        style={[
          styles.text,
          { fontSize: (isSelected ? 13 : 11) + (metrics.isTablet ? 3 : 0) },
          typography.style.labelMarkerInteractiveMap,
        ]}
      >
        {node.title ?? ''}
      </AppText>
    </View>
  );
  // Counted from the picture's middle: 0.75 of 400 gives 100. The scale comes last, so it shrinks
  // the pin but not its distance.
  const away = [{ translateX: (x - 0.5) * picture.width }, { translateY: (y - 0.5) * picture.height }, { scale }];

  return (
    <Animated.View style={[styles.box, isSelected && styles.inFront, { transform: away }]}>
      <View style={[styles.row, { height: size }]}>
        {!isNearEdge && <View style={styles.space} />}
        <TouchableOpacity
          role="button"
          aria-label={node.title}
          aria-pressed={isSelected}
          activeOpacity={0.8}
          onPress={onPress}
          style={styles.pin}
        >
          {isNearEdge && label}
          <View style={styles.still}>
            <ImagesComponent source={pin} resizeMode="contain" tintColor={tint} style={{ width: size, height: size }} />
          </View>
          {!isNearEdge && label}
        </TouchableOpacity>
        {isNearEdge && <View style={styles.space} />}
      </View>
    </Animated.View>
  );
}
