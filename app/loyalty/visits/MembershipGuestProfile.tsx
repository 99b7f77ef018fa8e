/*
 * Shows staff the member they have just scanned and takes a note about the visit. The member comes
 * from the scanner's payload in the membership state, which the next screen and the worker need
 * too. Continuing therefore leaves it in place, while any other way out clears it. The visit
 * itself is recorded by the worker, after this screen has already been replaced.
 */
import { useEffect, useRef, useState } from 'react';
import { KeyboardAvoidingView, ScrollView, TextInput, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { switchLevelPresets } from '#/core/levels';
import { getPresetByKey } from '#/core/presets';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { getKeyboardVerticalOffset } from '#/core/utils/device-tests';
import { translate } from '#/i18n/translate';
import { replace } from '#/navigation/navigation-service';
import type { ScreenProps } from '#/navigation/screen-props';
import { color } from '#/theme/color';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { TopBar } from '#/widgets/top-bar/TopBar';
import { MemberCard } from '../card/MemberCard';
import { membershipActions } from '../membership-slice';
import { styles } from './MembershipGuestProfile.styles';

const HINT = 'Note :';

/** The member whose card staff have scanned, and what there is to say about the visit. */
export function MembershipGuestProfile({ navigation }: Pick<ScreenProps<'MembershipGuestProfile'>, 'navigation'>) {
  const dispatch = useAppDispatch();
  const [note, setNote] = useState('');
  // A ref and not state: the cleanup below must see the new value even though no render follows
  // before the screen goes away.
  const goesOn = useRef(false);
  const member = useAppSelector(({ membership }) => membership.membershipScannerPayload);
  // These serve both the page's own colors and the member's card.
  const presets = useAppSelector(switchLevelPresets);
  const tint = (key: string, fallback = color.primary) => getPresetByKey(null, presets, key, fallback);
  const background = tint('app_top_nav_bg_color');

  // Until then staff would read the member's orders as their own.
  useEffect(
    () => () => {
      // Runs when the screen goes away. After CONTINUE the member has to stay: the worker still
      // takes the name for its alert from there.
      if (!goesOn.current) dispatch(membershipActions.resetMembershipFetching());
    },
    [dispatch],
  );

  function recordVisit() {
    // There is nobody to record a visit for, so staff are sent back to scan. The flag stays off,
    // and leaving clears the state as usual.
    if (!member) return replace('MembershipQrScanner');
    // Set before replace, which takes this screen away and so triggers the cleanup.
    goesOn.current = true;
    // Moves on without waiting for the backend. If recording fails, the worker's alert shows over
    // whichever screen is open then.
    replace('GuestMemberUserProfile');
    // Sends the account's id, not the scanned code. An empty note is allowed and goes out as it
    // is.
    dispatch(membershipActions.requestMembershipTracking({ note, membershipId: member.id }));
  }

  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={[styles.screen, { backgroundColor: background }]}>
      <StatusBarStyle screenName="membership-guest-profile" backgroundColor={background} />
      <TopBar
        title={translate('PROFILE')}
        resourceType="Brand"
        removeLeftIcon
        icons={['close-button']}
        navigation={navigation}
      />
      <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={getKeyboardVerticalOffset()} style={styles.page}>
        <ScrollView keyboardShouldPersistTaps="handled">
          <View style={[styles.header, { backgroundColor: tint('app_home_selection_header_color', color.borderGray) }]}>
            <AppText upperCase role="heading" style={styles.headerText}>
              LOYALTY_INFO
            </AppText>
          </View>
          {member && <MemberCard person={member} presets={presets} isShownOnly />}
          <TextInput
            multiline
            aria-label={HINT}
            placeholder={HINT}
            placeholderTextColor={color.placeholder}
            maxFontSizeMultiplier={1}
            value={note}
            onChangeText={setNote}
            style={styles.note}
          />
        </ScrollView>
        <AppButton
          preset="FULL_WIDTH_BUTTON"
          label="CONTINUE"
          uppercase
          bgColor={tint('app_home_color_primary')}
          onPress={recordVisit}
        />
      </KeyboardAvoidingView>
    </SafeAreaView>
  );
}
