import { accountActions } from '#/account/account-slice';
import { switchLevelPresets } from '#/core/levels';
import { getPresetByKey } from '#/core/presets';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import type { Navigation } from '#/navigation/screen-props';
import { color } from '#/theme/color';
import { typography } from '#/theme/typography';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { styles } from './LoginOptionType.styles';

const { loginOption, buttonUppercase } = typography.style;

/** Without a card around them, the lines below the sign-in button wear what the brand has chosen for them. */
export function paintOnPicture(brandColor: string, textColor: string, lineColor = brandColor) {
  const { buttonExplore, colorLineOr, textLineOr } = loginOption;
  return {
    visitor: {
      face: buttonExplore?.backgroundColor ?? color.appBrandDezBgColor,
      color: buttonExplore?.color ?? textColor,
      border: buttonExplore?.borderColor ?? brandColor,
    },
    or: { color: textLineOr?.color ?? brandColor, lineColor: colorLineOr?.borderBottomColor ?? lineColor },
  };
}

/** What a brand promises, line by line; it may leave any of them out. */
export const TitleLines = ({ lines }: { lines: (string | null | undefined)[] }) =>
  lines.map(
    (line) =>
      line?.trim() && (
        <AppText key={line} noTranslate style={styles.titleOnPicture}>
          {line}
        </AppText>
      ),
  );

/** Across the foot of the ways in. */
export function SignUpButton({ navigation, isUppercase }: { navigation: Navigation; isUppercase?: boolean }) {
  const dispatch = useAppDispatch();
  const presets = useAppSelector(switchLevelPresets);

  function signUp() {
    dispatch(accountActions.resetSignUp());
    navigation.navigate('SignUp');
  }

  return (
    <AppButton
      preset="FULL_WIDTH_BUTTON"
      resourceType="Brand"
      label="CREATE_NEW_ACCOUNT"
      uppercase={buttonUppercase || isUppercase}
      bgColor={getPresetByKey(null, presets, 'app_brand_color_primary', color.primary)}
      textStyle={styles.signUp}
      onPress={signUp}
    />
  );
}
