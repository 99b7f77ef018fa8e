/*
 * Lists the profiles of a member and makes the chosen one the present one. Choosing the present
 * profile leads straight on; another one starts a background sign-in with the email and password
 * from the route, and the store's fetching flag tells when the answer is there. The answer then
 * leads to the email login, to an alert or onwards. Going back logs out, while closing first
 * searches for hotels nearby.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useRef, useState } from 'react';
import { Pressable, View } from 'react-native';
import { accountActions } from '#/account/account-slice';
import { setFireBaseAnalytics } from '#/core/analytics';
import type { Id } from '#/core/records';
import { useChanged } from '#/core/screen-hooks';
import { currentState, useAppDispatch, useAppSelector } from '#/core/state/store';
import { goToScreenWithLogin } from '#/core/utils/account-routes';
import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { showAlert } from '#/platform/touch/alert';
import { AppText } from '#/widgets/AppText';
import { landingScreen } from '../sign-in/after-sign-in';
import { SignInFrame } from '../sign-in/SignInFrame';
import { useSearchNearby } from '../sign-in/sign-in-hooks';
import { styles } from './MultipleAccountDez.styles';
import { maskedNumber, membershipLevel } from './membership-levels';

export interface Typed {
  email?: string;
  password?: string;
}

/**
 * What the screen expects of an entry in the profile list. The list is cast to it and not checked,
 * so each field may be missing, and an id may be text or a number.
 */
interface Profile {
  profile_id?: Id;
  membership_number?: Id;
  membership_level?: string;
}

/**
 * Called without an argument it reads the store at that moment, so a press compares with the
 * profile that is present then and not with the one at render.
 */
const loyaltyOf = ({ account } = currentState()) => account.info?.user_loyalty?.extra_data;

/**
 * The texts arrive translated from membershipLevel, hence noTranslate. A level that it doesn't
 * know still gets a row, in silver's colours with dashes for its texts.
 */
function ProfileRow({ profile, onPress }: { profile: Profile; onPress: () => void }) {
  const level = membershipLevel(profile.membership_level);
  return (
    <Pressable role="button" style={[styles.row, { backgroundColor: level.color }]} onPress={onPress}>
      <LinearGradient
        colors={[level.top, level.bottom]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={styles.tier}
      >
        <AppText noTranslate upperCase color={level.ink} style={styles.tierName}>
          {level.name}
        </AppText>
      </LinearGradient>
      <View style={styles.facts}>
        <AppText noTranslate style={styles.text}>
          {level.detail}
        </AppText>
        <AppText noTranslate style={styles.number}>
          {maskedNumber(profile.membership_number)}
        </AppText>
      </View>
    </Pressable>
  );
}

/** A member with several profiles chooses one, and signs in again with it if it isn't the present one. */
export function MultipleAccountDez({ navigation, route }: ScreenProps<'MultipleAccountDez'>) {
  const dispatch = useAppDispatch();
  const { email, password } = route.params ?? {};
  // Taken once, when the screen mounts. Another sign-in may replace the account's info while the
  // screen is still open, and the rows must not change or vanish under the member's finger.
  const [profiles] = useState(() => (loyaltyOf()?.profile_list ?? []) as Profile[]);
  const isMine = useRef(false);
  const isSigningIn = useAppSelector((state) => state.account.backgroundLoginFetching);
  const isOpening = useAppSelector((state) => state.property.fetching || state.property.nearestPropertiesFetching);

  const goOn = () => goToScreenWithLogin(landingScreen());
  // The nearby list is read after the search: one hotel or more opens the MainLobby, while an
  // empty or missing list falls back to the landing screen.
  const leave = useSearchNearby(() => {
    const isNearby = currentState().property.nearestPropertiesPayload?.length;
    goToScreenWithLogin(isNearby ? 'MainLobby' : landingScreen());
  });

  useEffect(() => {
    setFireBaseAnalytics('MULTIPLE_ACCOUNT_SCREEN');
  }, []);

  // Only the answer to a choice leads on.
  useChanged(isSigningIn, (isUnderWay) => {
    // The start of a sign-in, and one that wasn't begun by a choice here, lead nowhere.
    if (isUnderWay || !isMine.current) return;
    isMine.current = false;
    const { info, loginError, autoLoginError } = currentState().account;
    // The order matters. Without account info, or with a login error, nobody is signed in to go on
    // with, so the email login comes first. An auto-login error alone keeps the member here, free
    // to choose again.
    if (!info || loginError) navigation.navigate('EmailLogin');
    else if (autoLoginError) showAlert(translate('SORRY'), autoLoginError, [{ text: translate('OK') }]);
    else goOn();
  });

  function choose(profileId?: Id) {
    // Compared as text, because the same id may come as 70010 in one place and '70010' in another.
    // Two missing ids both become '' and count as equal, which leads on without a request.
    if (String(loyaltyOf()?.profile_id ?? '') === String(profileId ?? '')) return goOn();
    isMine.current = true;
    dispatch(accountActions.requestBackgroundLogin({ provider: 'email', email, password, profileId }));
  }

  // The member is signed in already when they choose, so stepping back has to end that session as
  // well; closing the screen dispatches no logout here.
  function goBack() {
    dispatch(accountActions.requestLogout());
    navigation.goBack();
  }

  return (
    <SignInFrame
      screenName="multiple-account-dez"
      title="DISCOVERY_LOG_IN"
      onBack={goBack}
      onClose={leave}
      isBusy={Boolean(isSigningIn || isOpening)}
      isOnPicture
    >
      <View>
        <AppText style={styles.text}>MULTIPLE_ACCOUNT_FOUND_1</AppText>
        <AppText style={styles.text}>MULTIPLE_ACCOUNT_FOUND_2</AppText>
        <AppText style={styles.text}>PLEASE_SELECT_MULTIPLE</AppText>
      </View>
      {profiles.map((profile) => (
        <ProfileRow key={String(profile.profile_id)} profile={profile} onPress={() => choose(profile.profile_id)} />
      ))}
      <View>
        <AppText style={styles.text}>REQUEST_ASSIST_DEZ</AppText>
        <AppText style={styles.text}>PLEASE_CONTACT_DEZ</AppText>
      </View>
    </SignInFrame>
  );
}
