/*
 * Supplies the fonts and styles for pages with a hotel's text. `listFonts` holds whole file names,
 * but `generateAssetsFontCss` wants the name and the extension apart: given 'Feather.ttf' as the
 * name, it would point to 'Feather.ttf.ttf'. An installed font of that name is taken before the
 * file. The rules of `froalaCss` mostly hang on `.fr-view`, the class of the element that the page
 * frames put the text into.
 */
import { platformName } from '#/platform/device/device';

/** Typefaces and icon fonts that hotels write their pages with. */
export const listFonts = [
  'AlternateGotNo3D.ttf',
  'AntDesign.ttf',
  'CrimsonText-Regular.ttf',
  'Entypo.ttf',
  'EvilIcons.ttf',
  'Feather.ttf',
  'FontAwesome.ttf',
  'FontAwesome5_Brands.ttf',
  'FontAwesome5_Regular.ttf',
  'FontAwesome5_Solid.ttf',
  'Fontisto.ttf',
  'Foundation.ttf',
  'GillSans.ttf',
  'GillSans-Medium.otf',
  'Ionicons.ttf',
  'MaterialCommunityIcons.ttf',
  'MaterialIcons.ttf',
  'Montserrat-Black.ttf',
  'Montserrat-BlackItalic.ttf',
  'Montserrat-Bold.ttf',
  'Montserrat-BoldItalic.ttf',
  'Montserrat-ExtraBold.ttf',
  'Montserrat-ExtraBoldItalic.ttf',
  'Montserrat-ExtraLight.ttf',
  'Montserrat-ExtraLightItalic.ttf',
  'Montserrat-Italic.ttf',
  'Montserrat-Light.ttf',
  'Montserrat-LightItalic.ttf',
  'Montserrat-Medium.ttf',
  'Montserrat-MediumItalic.ttf',
  'Montserrat-Regular.ttf',
  'Montserrat-SemiBold.ttf',
  'Montserrat-SemiBoldItalic.ttf',
  'Montserrat-Thin.ttf',
  'Montserrat-ThinItalic.ttf',
  'Octicons.ttf',
  'OpenSans-Bold.ttf',
  'OpenSans-BoldItalic.ttf',
  'OpenSans-ExtraBold.ttf',
  'OpenSans-ExtraBoldItalic.ttf',
  'OpenSans-Italic.ttf',
  'OpenSans-Light.ttf',
  'OpenSans-LightItalic.ttf',
  'OpenSans-Regular.ttf',
  'OpenSans-Semibold.ttf',
  'OpenSans-SemiboldItalic.ttf',
  'owfont-regular.ttf',
  'Raleway-Bold.ttf',
  'Raleway-Light.ttf',
  'Raleway-SemiBold.ttf',
  'Raleway-Thin.ttf',
  'Raleway-Regular.ttf',
  'SimpleLineIcons.ttf',
  'Zocial.ttf',
].map((name) => ({ name }));

/**
 * On iOS the address is the bare file name, which the page resolves against its own base address,
 * so that base decides whether the font is found. Otherwise it is a full path into the Android
 * assets: 'GillSans-Medium' with 'otf' ends in `fonts/GillSans-Medium.otf` and gets the format
 * `opentype`.
 */
const FOLDER = platformName === 'ios' ? '' : 'file:///android_asset/fonts/';

/** Lets a page use a font file that comes with the app. */
export const generateAssetsFontCss = (name: string, ext = 'ttf') => `
@font-face {
  font-family: '${name}';
  src: local('${name}'), url('${FOLDER}${name}.${ext}') format('${ext === 'ttf' ? 'truetype' : 'opentype'}');
}`;

/** How a text looks that a hotel wrote in the backend's own editor. */
export const froalaCss = () => `
.fr-view h1, .fr-view h2, .fr-view h3, .fr-view h4 { font-weight: 400; }
.fr-view strong { font-weight: 600; }
.fr-view .fr-text-center { text-align: center; }
.fr-view img.fr-dib { display: block; margin: 8px auto; }
.fr-view img.fr-fil { float: left; margin: 4px 12px 4px 0; }
.fr-view img.fr-fir { float: right; margin: 4px 0 4px 12px; }
.chat_button { display: inline-block; padding: 10px 24px; border-radius: 24px; background: #2c2c2d; color: #fff; text-decoration: none; }
.chat_button a { color: inherit; text-decoration: none; }
`;
