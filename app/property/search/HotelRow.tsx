/*
 * Draws one pressable hotel row from plain props and keeps no state, so the list that renders it
 * decides what is shown and what a press does. While isOpening is set, the row keeps its pressed
 * background and a spinner takes the place of the distance.
 */
import { Pressable, View } from 'react-native';
import { color } from '#/theme/color';
import { imageRegistry } from '#/theme/image-registry';
import { AppText } from '#/widgets/AppText';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { Icon } from '#/widgets/icons/Icon';
import { TaActivityIndicator } from '#/widgets/TaActivityIndicator';
import { styles } from './HotelRow.styles';

interface HotelRowProps {
  name?: string;
  /** The address of the hotel's picture. */
  icon?: string;
  /**
   * Shown with noTranslate, so the caller passes the final text and not a translation key.
   */
  detail: string;
  /**
   * Without it, the marker icon is left out together with the text.
   */
  distance?: string;
  /** It has just been chosen. */
  isOpening?: boolean;
  /**
   * The row is not disabled while isOpening, so further presses still reach the caller.
   */
  onPress: () => void;
}

/** A hotel in a list to choose from. */
export const HotelRow = ({ name, icon, detail, distance, isOpening, onPress }: HotelRowProps) => (
  <Pressable
    role="button"
    aria-busy={isOpening}
    onPress={onPress}
    style={({ pressed }) => [styles.row, (pressed || isOpening) && styles.pressed]}
  >
    <ImagesComponent source={icon ? { uri: icon } : imageRegistry.hotel_search} style={styles.picture} />
    <View style={styles.texts}>
      <AppText noTranslate numberLines={2} style={styles.name}>
        {name}
      </AppText>
      <AppText noTranslate numberLines={1} style={styles.detail}>
        {detail}
      </AppText>
    </View>
    {isOpening ? (
      <TaActivityIndicator show />
    ) : (
      distance && (
        <View style={styles.distance}>
          <Icon name="map-marker" size={15} color={color.titleTextColor} />
          <AppText noTranslate numberLines={1} style={styles.detail}>
            {distance}
          </AppText>
        </View>
      )
    )}
  </Pressable>
);
