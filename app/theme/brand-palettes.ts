/*
 * Maps a brand's name to the colours in which it differs from the defaults in `color.ts`. `look`
 * spreads six required colours over eight palette names and adds the optional ones last, so those
 * could even replace one of the eight. `paletteOf` later lays the result over the defaults, and
 * what a brand leaves out keeps its default. `Palette` is imported as a type only, so the two
 * files don't depend on each other in a circle at run time.
 */
import type { Palette } from './color';

/** The colours in which every brand differs, and the few that only some have. */
const look = (
  primary: string,
  menuBackground: string,
  menuHover: string,
  menuText: string,
  topBarText: string,
  focusedField: string,
  others?: Partial<Palette>,
): Partial<Palette> => ({
  primary,
  appBrandColorPrimary: primary,
  appBrandMenuBgColor: menuBackground,
  appBrandMenuHoverIcon: menuHover,
  appBrandMenuHoverText: menuHover,
  appBrandMenuTextColor: menuText,
  appBrandTextTopNav: topBarText,
  appBrandLoginInputFocusColor: focusedField,
  ...others,
});

/**
 * This palette and the three after it each stand under two names in the table, so a change to one
 * of them alters both brands. To change just one brand, give its name a `look` of its own.
 */
const vantiro = look('#6d3063', '#ffffff', '#6e3063', '#cacaca', '#ffffff', '#6d3063');
/**
 * Read by position: `#333333` is the primary colour and the menu's background, `#c4bc9b` colours
 * both the icon and the text of a hovered menu row, `#DEDEDE` is the menu's text, `#ffffff` the
 * top bar's text and the last `#333333` the focused field. All six are plain strings, so the type
 * check doesn't notice two that are swapped.
 */
const pruvia = look('#333333', '#333333', '#c4bc9b', '#DEDEDE', '#ffffff', '#333333');
const halvetti = look('#232530', '#FFFFFF', '#232530', '#DDDFDB', '#54534A', '#232530');
/**
 * The login gradient is not among the six positions, so it goes into the last argument. Without it
 * the default `#2C2C2D` would stay behind this palette's dark blue.
 */
const tremona = look('#13213c', '#13213c', '#c4bc9b', '#DEDEDE', '#ffffff', '#FFFFFF', {
  appBrandLoginGradientColor: '#13213c',
});

/**
 * The keys have to equal the configured brand name to the letter, with case and spaces, because
 * they are looked up without any trimming or folding. Brands with similar names inherit nothing
 * from each other; each entry stands alone. `Partial` in the outer type makes a lookup possibly
 * undefined, which is the normal result for a brand without colours of its own. The inner
 * `Partial` lets an entry name just some colours, but a name that `Palette` doesn't have is
 * refused in `look`.
 */
export const brandPalettes: Partial<Record<string, Partial<Palette>>> = {
  'Ivoral Hotels': look('#000000', '#272829', '#ffffff', '#6f6f6f', '#ffffff', '#000000'),
  VANTIRO: vantiro,
  'VANTIRO ENTERPRISE': vantiro,
  'Mossveld Hotels': look('#D3C2B3', '#ECE4DD', '#333333', '#AAA5A1', '#333333', '#D3C2B3'),
  'Wexel Hotels': look('#905540', '#ffffff', '#905540', '#DBDBDB', '#ffffff', '#905540'),
  Zelqa: look('#595141', '#ffffff', '#595141', '#C9C9C9', '#ffffff', '#595141'),
  'Solvera Hotels': look('#2C2C2D', '#2C2C2D', '#B3A258', '#FFFFFF', '#FFFFFF', '#FFFFFF', {
    appBrandLoginGradientColor: '#2C2C2D',
    appBrandDezBgColor: '#2C2C2D',
    appBrandDezTextTopNav: '#FFFFFF',
    leftMenuTextRoom: '#A48E81',
  }),
  Orvenne: look('#3D9BE9', '#ffffff', '#3D9BE9', '#DBDBDB', '#ffffff', '#3D9BE9'),
  'PELLARO Hotels': look('#350827', '#2C2C2D', '#350827', '#A8A7A8', '#FFFFFF', '#350827', {
    appBrandLoginGradientColor: '#350827',
    appBrandDezBgColor: '#350827',
    appBrandDezTextTopNav: '#FFFFFF',
  }),
  Ostrell: look('#272826', '#FFFFFF', '#272826', '#DBDBDB', '#FFFFFF', '#53B847'),
  'Dravik Soreli Zada': look('#46785e', '#46785e', '#ffffff', '#C9C9C9', '#ffffff', '#46785e'),
  'Pruvia Hotels': pruvia,
  'Tessiv Hotel': look('#edad1f', '#ffffff', '#192735', '#DBDBDB', '#ffffff', '#edad1f', {
    appBrandLoginGradientColor: '#2C2C2D',
    appBrandDezBgColor: '#192735',
    appBrandDezTextTopNav: '#FFFFFF',
  }),
  'The Veyla': look('#f3f0e9', '#ffffff', '#1e285d', '#C6C6C6', '#1e285d', '#f3f0e9', {
    hubConnected: '#1E325C',
    hubOffline: '#A8AEBB',
  }),
  'Lumbra Hotels': look('#154430', '#ffffff', '#154430', '#BFB6AD', '#154430', '#154430'),
  'Corundi Resort and Spa': look('#00583d', '#ffffff', '#00583d', '#B5B6B7', '#ffffff', '#00583d'),
  'The Ilmarch Hotels': look('#ee2324', '#ffffff', '#ffffff', '#ffffff', '#ffffff', '#ee2324'),
  'BRAVIK Rewards': look('#44435f', '#ffffff', '#44435f', '#44435f', '#44435f', '#e7e9ef'),
  Halvetti: halvetti,
  'Halvetti Enterprise': halvetti,
  'Halvetti Singapore': look('#d3b5a3', '#FFFFFF', '#d3b5a3', '#b5b6b7', '#232530', '#d3b5a3'),
  'Hotel Quintrel': look('#A57B1B', '#A57B1B', '#FFFFFF', '#FFFFFF', '#1B1B1A', '#A57B1B'),
  'The Ormund': look('#FE5000', '#FE5000', '#FFFFFF', '#FFFFFF', '#000000', '#e7e9ef'),
  'Tovra Hotels': look('#003A70', '#FFFFFF', '#003A70', '#B5B6B7', '#003A70', '#e7e9ef'),
  'Fenwix Art Resort': look('#E00058', '#252525', '#FEE934', '#FFFFFF', '#FFFFFF', '#E00058'),
  'Ferrowen Inn': look('#509E2F', '#ffffff', '#509E2F', '#B5B6B7', '#509E2F', '#509E2F'),
  'Ulbrook Resort': look('#FFFFFF', '#473198', '#FFFFFF', '#FFFFFF', '#161032', '#e7e9ef'),
  '000-000-0929 Hotels': look('#0d3451', '#ffffff', '#0d3451', '#0d3451', '#0d3451', '#ffffff', {
    appBrandDezBgColor: '#0d3451',
  }),
  '000-000-0932 Hotels': look('#ac0a40', '#ac0a40', '#ffffff', '#ffffff', '#ac0a40', '#ac0a40'),
  '000-000-0930 Hotels': look('#bd9360', '#bd9360', '#000000', 'rgba(54,54,54,0.9)', '#ffffff', '#333333'),
  '000-000-0928 Hotels': look('#be8844', '#ffffff', '#be8844', 'rgba(0, 0, 0, 0.3)', '#000000', '#be8844'),
  '000-000-0939 Hotels': look('#2A302E', '#FFFFFF', '#2A302E', 'rgba(42, 48, 46, 0.3)', '#FFFFFF', '#333333'),
  '000-000-0701 Hotels': look('#60625f', '#ffffff', '#60625f', '#60625f', '#ffffff', '#60625f'),
  '000-000-0761 Hotels': pruvia,
  '000-000-0763 Hotels': look('#000000', '#FFFFFF', '#000000', '#000000', '#000000', '#333333'),
  '000-000-0334 Hotels': look('#f3eee7', '#ffffff', '#000000', '#000000', '#000000', '#f3eee7'),
  '000-000-0335 Hotels': look('#E2DBD6', '#FFFFFF', '#707070', '#707070', '#000000', '#E2DBD6'),
  'dozozuvurevivivuvededur Hotels': look(
    '#1D8296',
    '#1D8296',
    '#ffffff',
    'rgba(255, 255, 255, 0.3)',
    '#17314A',
    '#4E4B48',
  ),
  'Tremona Dev': tremona,
  'Tremona Hotels': tremona,
};
