/*
 * Renders a person's profile sections as a list that can be pulled to refresh, with one way out
 * that depends on who is looking. A guest gets a sign-out button inside the list, which only
 * dispatches the logout request; staff looking at a member get an exit button below the list that
 * leads to the scanner. Both buttons share one tint from the presets.
 */
import { View } from 'react-native';
import type { AccountInfo } from '#/account/account-records';
import { accountActions } from '#/account/account-slice';
import { getPresetByKey } from '#/core/presets';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { replace } from '#/navigation/navigation-service';
import { RefreshControl } from '#/platform/touch/pull-to-refresh';
import { color } from '#/theme/color';
import { buttonStylePreset } from '#/theme/preset-looks';
import { typography } from '#/theme/typography';
import { AppButton } from '#/widgets/AppButton';
import { BusyLayer } from '#/widgets/BusyLayer';
import { ProfileList } from './ProfileList';
import { styles } from './ProfileTab.styles';
import { type ProfileFacts, profileSections } from './profile-sections';

export interface PersonProps {
  person: AccountInfo;
  facts: ProfileFacts;
  /** Staff look at a member's record. */
  isMember: boolean;
}

function SignOut({ tint }: { tint: string }) {
  const dispatch = useAppDispatch();
  return (
    <AppButton
      preset={useAppSelector(buttonStylePreset)}
      label="SIGN_OUT"
      uppercase={typography.style.buttonUppercase}
      bgColor={tint}
      style={styles.signOut}
      textStyle={styles.signOutText}
      onPress={() => dispatch(accountActions.requestLogout())}
    />
  );
}

/** What the hotel knows of the person, and the way out. */
export function ProfileTab({ person, facts, isMember }: PersonProps) {
  const dispatch = useAppDispatch();
  // Folds three flags into one boolean, so a wallet fetch that starts while the profile is still
  // loading leaves the result at true and causes no further render through this selector.
  const isBusy = useAppSelector(({ account }) =>
    Boolean(account.userProfileFetching || account.appleWalletFetching || account.logoutFetching),
  );
  const { presets } = facts;
  const tint = getPresetByKey(null, presets, 'app_brand_color_primary', color.primary);
  const spinner = getPresetByKey(null, presets, 'app_loading_icon_color', color.primary);

  // The refresh control's own spinner is held off with refreshing at false; while
  // userProfileFetching is set, the busy layer shows the progress instead.
  return (
    <View style={styles.page}>
      <ProfileList
        sections={profileSections(person, facts)}
        person={person}
        presets={presets}
        isMember={isMember}
        refreshControl={
          <RefreshControl
            refreshing={false}
            tintColor={spinner}
            onRefresh={() => dispatch(accountActions.requestUserProfile(true))}
          />
        }
      >
        {!isMember && <SignOut tint={tint} />}
      </ProfileList>
      {isMember && (
        <AppButton
          preset="FULL_WIDTH_BUTTON"
          label="EXIT"
          uppercase
          bgColor={tint}
          onPress={() => replace('MembershipQrScanner')}
        />
      )}
      {isBusy && <BusyLayer color={spinner} isPassable />}
    </View>
  );
}
