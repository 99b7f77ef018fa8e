import fontAwesome from '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/FontAwesome.json';
import fontisto from '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/Fontisto.json';
import ionicons from '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/Ionicons.json';
import { platformName } from '#/platform/device/device';
import { weatherGlyphs } from './weather/glyphs';

/** The icon fonts by the names that their files carry. */
export const iconFonts = {
  'font-awesome': { family: 'FontAwesome', glyphs: fontAwesome },
  'ion-icon': { family: 'Ionicons', glyphs: ionicons },
  fontisto: { family: 'fontisto', glyphs: fontisto },
  // An iPhone asks for a font by the name inside the file.
  weather: { family: platformName === 'ios' ? 'owf-regular' : 'owfont', glyphs: weatherGlyphs },
};

export type IconType = keyof typeof iconFonts;

/** Glyphs that the ion-icon font once drew in each platform's manner, where taking "ios-" off isn't enough. */
const FORMER_NAMES: Record<string, string> = {
  'ios-arrow-back': 'chevron-back',
  'ios-arrow-forward': 'chevron-forward',
  'ios-arrow-up': 'chevron-up',
  'ios-arrow-down': 'chevron-down',
};

/** The character of a glyph; nothing for a name that the font lacks, for names arrive from the backend too. */
export function glyphOf(type: IconType, name?: string | null) {
  if (!name) return;
  const glyphs: Record<string, number> = iconFonts[type].glyphs;
  const present = FORMER_NAMES[name] ?? name.replace(/^(ios|md|fa)-/, '');
  const known = [name, present].find((key) => Object.hasOwn(glyphs, key));
  const codePoint = known && glyphs[known];
  return codePoint ? String.fromCodePoint(codePoint) : undefined;
}
