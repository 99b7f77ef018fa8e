/*
 * Gives one brand's faces, sizes, transforms and styles as a single constant, which
 * `typography.ts` finds by brand name and `typographyOf` merges over the defaults. Values are
 * worked out once, when the module loads: font sizes pass through `normalize`, and the logo's
 * measures come from the screen size at that moment. `BrandTypography` is imported as a type only,
 * so the two modules, which refer to each other, form no import cycle at run time.
 */
import { face } from '../fonts';
import { getScreenHeight, getScreenWidth } from '../metrics';
import type { BrandTypography } from '../typography';
import { normalize, normalizeAll } from '../typography-scale';

/**
 * Used twice: directly by the styles below, and by `defaultStyle`, which sets the default roles in
 * these faces after the merge. A change here reaches both.
 */
const type = { title: face('Raleway-Light'), regular: face('Raleway-Regular'), normal: face('Raleway-Regular') };

/**
 * These are scaled already, so `size.$medium` must not go through `normalize` again. Steps left
 * out, such as `$mediumSmall`, and the role sizes, such as `$instruction`, keep their defaults.
 */
const size = normalizeAll({
  $xxxSmall: 4,
  $xxSmall: 6,
  $xSmall: 8,
  $small: 10,
  $normal: 12,
  $medium: 13,
  $large: 15,
  $xLarge: 18,
  $xxLarge: 23,
  $xxxLarge: 26,
  $xxxxLarge: 39,
});

/**
 * Takes unscaled points: `title(14)` is the title face at `normalize(14)`. Passing a value of
 * `size` would scale it twice.
 */
const title = (points: number) => ({ fontFamily: type.title, fontSize: normalize(points) });

/**
 * Each group under `style` takes the place of the default group, so a part left out is undefined
 * for its readers, as `swipeListCoverSubTitle` is in `lobby`. The empty `hamburgerIconPosition`
 * keeps an object there.
 */
export const solvera: BrandTypography = {
  type,
  size,
  transform: { title: 'uppercase', regular: 'uppercase', normal: 'none' },
  style: {
    guest_req_title: title(20),
    guest_req_subtitle: { fontFamily: type.regular, fontSize: size.$medium },
    lobby: {
      hamburgerIcon: { size: normalize(21) },
      hamburgerIconPosition: {},
      topBar: { fontSize: normalize(18) },
      swipeListRow: { fontSize: normalize(18) },
      swipeListCover: { fontSize: size.$xLarge },
      promoTextTitle: { fontSize: normalize(20) },
      promoSubTitle: { fontFamily: type.regular, fontSize: size.$medium },
      promoTextButton: title(14),
    },
    loginOption: {
      cardTitleMiddleDezStyle: title(18),
      sizeLogoBrand: {
        marginTop: 0.025 * getScreenHeight(),
        width: 0.5 * getScreenWidth(),
        height: 0.2 * getScreenHeight(),
      },
      subtitleWordDez: { ...title(14), marginVertical: 4 },
      subtitleSecondWordDez: { ...title(14), marginVertical: 4 },
      secondTitleDez: title(14),
      textButtonDez: title(13),
      subtitleThirdWordDez: title(11),
      conjunctionWordDez: { marginTop: 6 },
      policyWordDez: { fontSize: normalize(11), fontWeight: '600', marginTop: 6 },
      fullWidthTextButtonDez: title(13),
      buttonExplore: { backgroundColor: 'transparent', color: '#FFFFFF', borderColor: '#FFFFFF' },
      textLineOr: { color: '#FFFFFF' },
      colorLineOr: { borderBottomColor: '#FFFFFF' },
    },
    emailLogin: {
      cardContainerDezStyle: { height: '70%' },
      cardTitleMiddleDezStyle: title(18),
      contentCardDezStyle: { marginHorizontal: '4%', marginBottom: 20 },
      textButtonDez: title(12),
      textFieldDez: title(10),
      loginErrMsgDez: { ...title(10), color: '#FF8B8F', textAlign: 'center' },
      leftWordDez: title(9),
      rightWordDez: { ...title(9), fontWeight: '600' },
    },
    sendEmail: {
      cardTitleMiddleDezStyle: title(16),
      contentCardDezStyle: {},
      sendEmailSizeBtn: { size: '85%' },
      leftWordDez: title(9),
      rightWordDez: { ...title(9), fontWeight: '600' },
    },
    multipleAccountDez: { cardTitleMiddleDezStyle: title(18) },
    termsOfService: {
      cardTitleMiddleDezStyle: { ...title(16), textTransform: 'uppercase' },
      cardTitleLeft: { width: 20 },
    },
    landingPage: { fullPageDetailText: title(12) },
    storeList: { itemListTextStoreSubTitle: title(13), itemListLandscapeTextStoreSubTitle: title(13) },
    storeDetail: { subtitle: title(13) },
    listNode: { lobby_row_title: title(13) },
    userProfile: { loyaltyItemListTextTitle: { textTransform: 'uppercase' } },
    tvChannel: { backgroundColor: '#2C2C2D', listTextItem: { color: '#F1E9D2' } },
    taIconButton: { iconStyle: { top: 0.02 * getScreenWidth() } },
    tremonaPrivacyOptions: true,
    buttonSlider: true,
  },
};
