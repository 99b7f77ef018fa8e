/*
 * Holds the default of each named colour and lays the configured brand's own colours over them.
 * `DEFAULTS` is also the source of the types, so a name has to stand there before a brand can set
 * it. `paletteOf` does the merging for whichever name it is given, and `color` is its result for
 * `config.brand`, worked out once when the module loads. A brand that changed later would not
 * reach it.
 */
import { config } from '#/core/config';
import { brandPalettes } from './brand-palettes';

/**
 * The values come in several notations: hex in either case, `rgb`, `rgba` and the plain name
 * `white`. Code that wants to calculate with a colour, or compare two of them, can't count on one
 * form. There is no `as const` here on purpose of the types: the values widen to `string`, while
 * with it a brand could give a colour nothing but its default value.
 */
const DEFAULTS = {
  // Brand and navigation
  primary: '#c7242a',
  appBrandColorPrimary: '#c7242a',
  appBrandMenuBgColor: '#e2d3e8',
  appBrandMenuHoverIcon: '#ff8000',
  appBrandMenuHoverText: '#9400d3',
  appBrandMenuTextColor: 'rgba(54, 54, 54, 0.9)',
  appBrandTextTopNav: '#ffffff',
  appBrandLoginInputFocusColor: '#c7242a',
  appBrandLoginGradientColor: '#2C2C2D',
  appBrandDezBgColor: '#2C2C2D',
  appBrandDezTextTopNav: '#FFFFFF',

  // Lobby rows
  appBrandRowTitleColor: '#d9c494',
  appBrandRowTitleColorNoIcon: '#dadada',
  appBrandRowTitleColorOpen: '#dadada',
  appBrandRowTitleOpenColor: '#d9c494',

  // Membership tiers on the sign-in and loyalty screens
  appBrandLoginMembershipGoldColor: '#A08F5D',
  appBrandLoginMembershipGoldGradientTopColor: 'rgba(190, 169, 131, 1)',
  appBrandLoginMembershipGoldGradientBottomColor: '#e3cf95',
  appBrandLoginMembershipGoldTextButton: '#7c6425',
  appBrandLoginMembershipSilverColor: '#66b2d2',
  appBrandLoginMembershipSilverGradientTopColor: '#7ac3da',
  appBrandLoginMembershipSilverGradientBottomColor: '#c9e3e4',
  appBrandLoginMembershipSilverTextButton: '#1f8cb7',
  appBrandLoginMembershipTitaniumColor: '#4A4A4A',
  appBrandLoginMembershipTitaniumGradientTopColor: 'rgba(59, 60, 63, 1)',
  appBrandLoginMembershipTitaniumGradientBottomColor: '#545459',
  appBrandLoginMembershipTitaniumTextButton: '#CCCCCC',
  appBrandLoginMembershipPlatinumColor: '#636363',
  appBrandLoginMembershipPlatinumGradientTopColor: 'rgba(150, 150, 150, 1)',
  appBrandLoginMembershipPlatinumGradientBottomColor: '#CCCCCC',
  appBrandLoginMembershipPlatinumTextButton: '#636363',

  // Loyalty-provider cards
  appBrandDezSilverCardColor: '#66b2d2',
  appBrandDezGoldCardColor: '#a79f83',
  appBrandDezPlatiumCardColor: '#646464',
  appBrandDezTitaniumCardColor: '#1e1e28',
  appBrandDezRedCardColor: '#b70202',

  // Black, white and see-through
  black: '#000000',
  white: '#ffffff',
  snow: 'white',
  clear: 'rgba(0,0,0,0)',
  transparent: 'rgba(0,0,0,0)',
  blackOpacity20Percent: 'rgba(0,0,0,.2)',
  blackOpacity40Percent: 'rgba(0,0,0,.4)',
  blackOpacity50Percent: 'rgba(0,0,0,.5)',
  blackOpacity60Percent: 'rgba(0,0,0,.6)',
  blackOpacity75Percent: 'rgba(0,0,0,.75)',
  blackOpacity90Percent: 'rgba(0,0,0,.9)',
  white50Percent: 'rgba(255, 255, 255, 0.50)',
  white75Percent: 'rgba(255, 255, 255, 0.90)',
  white90Percent: '#e6e6e6',
  white95Percent: '#f2f2f2',
  paper: 'rgba(255,255,255, 0.9)',
  drawer: 'rgba(30, 30, 29, 0.95)',
  talvenBlack: '#0d0d0d',
  coal: '#2d2d2d',
  secondary: '#fff',

  // Greys for text, lines and backgrounds
  darkGrayColor: '#333333',
  charcoal: '#595959',
  orTextColorLocationDetector: '#555555',
  textSmall: '#636363',
  cardTitle: '#666666',
  phoneSignUpTextColor: '#686868',
  titleTextColor: '#707070',
  noteColor: '#95989A',
  placeholder: '#9f9f9f',
  seeAllColor: '#a1a1a1',
  grayBackgroundShadow: '#aaaaaa',
  titleTextColorSignUp: 'rgb(175,175,175)',
  buttonGray: '#B3B5B5',
  buttonGrayUnPressAble: '#B5B6B7',
  tabGrayColor: '#c2c2c2',
  lineLocationDetector2: '#c5c5c5',
  borderCircle: '#CACACA',
  backgroundGray: '#d3d3d3',
  countryCodeHolder: '#d6d6d6',
  borderGray: '#D7D7D7',
  ruvelGray: '#D9D9D9',
  borderUserStatus: '#DBDBDB',
  lineOrDivider: '#e1e1e1',
  lightGrayPicker: '#f5f5f5',
  backgroundUserStatus: '#FAFAFA',
  brenholtTextColorLoginOptions: '#4E4B48',

  // Status and accents
  error: 'rgba(200, 0, 0, 0.8)',
  fire: '#e73536',
  greenCheck: '#32C33D',
  checkIconColor: '#66a719',
  ratingColor: '#f7941d',
  deepBlueSkyColor: '#1E90FF',
  verifiedAccountBackground: '#0368FF',
  tremonaSearchIconColor: '#90CEF1',
  facebookBlue: '#3b5998',
  lineGreen: '#00B900',

  // Hub status strip
  hubConnecting: 'rgb(198,201,199)',
  hubOffline: 'rgb(237,93,98)',
  hubConnected: 'rgb(16,123,53)',
  hubActivity: 'rgb(67,140,185)',

  // TV remotes
  tvDarkGray: '#363636',
  tvGray: '#535353',
  tvTextButtonGray: '#E5E5E5',
  tvButtonBorder: '#7A7A7A',

  // Left menu
  leftMenuTextRoom: '#FCF4A1',
  leftMenuRowbg: '#f3f3f3',
  leftMenuBorderBottom: '#bbbbbb',
};

/**
 * Taken from the object, so a new default extends the type by itself, and removing one makes the
 * brands that still set it fail the type check.
 */
export type Palette = typeof DEFAULTS;
/**
 * For places that take a colour by name; a misspelt name fails at compile time.
 */
export type ColorName = keyof Palette;

/**
 * The brand's spread must come second, since the later value wins: a brand with `primary`
 * `#333333` replaces `#c7242a`, while `error`, which it doesn't name, stays. For an unknown brand
 * the lookup gives undefined, and spreading that adds nothing, so the defaults come back complete.
 * A brand has to leave out a colour that it doesn't change, because a key set to undefined would
 * overwrite the default too. Each call builds a new object, so the shared tables stay as they are.
 */
export const paletteOf = (brand: string): Palette => ({ ...DEFAULTS, ...brandPalettes[brand] });

/** The app's fixed colours; those that the backend's presets name go before them. */
export const color: Readonly<Palette> = paletteOf(config.brand);
