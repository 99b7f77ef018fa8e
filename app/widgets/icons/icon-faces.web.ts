import fontAwesome from '@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/FontAwesome.ttf';
import fontisto from '@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/Fontisto.ttf';
import ionicons from '@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/Ionicons.ttf';
import { Asset } from 'expo-asset';
import { iconFonts } from './glyphs';
import weather from './weather/owfont-regular.ttf';

const files = { FontAwesome: fontAwesome, Ionicons: ionicons, fontisto, [iconFonts.weather.family]: weather };

// A browser fetches a font when its first glyph is drawn, and leaves the glyph's place empty until then.
const sheet = document.createElement('style');
sheet.textContent = Object.entries(files)
  .map(([family, file]) => {
    const { uri } = Asset.fromModule(file as string);
    return `@font-face{font-family:"${family}";src:url("${uri}");font-display:block}`;
  })
  .join('');
document.head.append(sheet);
