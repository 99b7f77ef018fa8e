import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { styles } from './ClockBackground.styles';
import { FadeIn } from './FadeIn';
import type { Slides } from './slides';

const CHANGE = 2000;
const NIGHTFALL = 500;

const shade = (...opacities: number[]) => opacities.map((opacity) => `rgba(0,0,0,${opacity})`) as [string, string];
// Dark enough for the words on it; it ends so softly that nobody sees where.
const ABOVE = shade(0.8, 0.74, 0.67, 0.58, 0.42, 0.2, 0.06, 0);
const BELOW = shade(0, 0.6, 0.8);

const Picture = ({ uri, onLoad }: { uri: string; onLoad?: () => void }) => (
  <ImagesComponent source={{ uri }} priority="high" onLoad={onLoad} style={StyleSheet.absoluteFill} />
);

/** Fades in as soon as it is there: a slow network must not make it jump. */
function NewPicture({ uri }: { uri: string }) {
  const [isThere, setThere] = useState(false);
  return (
    <FadeIn duration={CHANGE} isReady={isThere} style={StyleSheet.absoluteFill}>
      <Picture uri={uri} onLoad={() => setThere(true)} />
    </FadeIn>
  );
}

interface Props extends Slides {
  pictures: readonly string[];
  isDark: boolean;
}

/** The hotel's pictures, one fading into the next; at night there is nothing but the dark. */
export function ClockBackground({ pictures, isDark, current, before = pictures.at(-1) }: Props) {
  if (isDark) return <FadeIn duration={NIGHTFALL} style={styles.night} />;
  return (
    <View pointerEvents="none" style={StyleSheet.absoluteFill}>
      {before && <Picture uri={before} />}
      {current && <NewPicture key={current} uri={current} />}
      <LinearGradient colors={ABOVE} style={styles.above} />
      <LinearGradient colors={BELOW} style={styles.below} />
    </View>
  );
}
