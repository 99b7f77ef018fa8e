/*
 * Lays a changed picture over the one before it, holding two layers at most; keys are addresses,
 * so the lower picture keeps its view.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Picture } from '#/theme/image-registry';
import { ImagesComponent } from '#/widgets/ImagesComponent';

const addressOf = (picture: Picture) => (typeof picture === 'object' ? picture.uri : picture);

/** Fills the screen with a picture; the next one appears slowly over the last. */
export function CrossFade({ picture }: { picture: Picture }) {
  const [layers, setLayers] = useState([picture]);
  const top = layers.at(-1) ?? picture;
  // Set while rendering, so React renders again at once; it ends there because the top then has
  // the wanted address. After A, B and C, [B, C] remains.
  if (addressOf(top) !== addressOf(picture)) setLayers([top, picture]);
  return (
    <View style={StyleSheet.absoluteFill} pointerEvents="none">
      {layers.map((layer, index) => (
        <ImagesComponent
          key={addressOf(layer)}
          source={layer}
          useAnimated={index > 0}
          style={StyleSheet.absoluteFill}
        />
      ))}
    </View>
  );
}
