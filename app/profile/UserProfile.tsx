import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { shallowEqual } from 'react-redux';
import type { AccountInfo } from '#/account/account-records';
import { accountActions } from '#/account/account-slice';
import { isFixedDevice } from '#/core/meta-info-slice';
import { getPresetByKey } from '#/core/presets';
import { isMultiHotelStaff, isStaff } from '#/core/roles';
import type { RootState } from '#/core/root';
import { useAppDispatch, useAppSelector } from '#/core/store';
import { translate } from '#/i18n/translate';
import { Notice } from '#/navigation/Notice';
import { navigateToAuth, replace } from '#/navigation/navigation-service';
import { screenOf } from '#/navigation/routes';
import type { ScreenProps } from '#/navigation/screen-props';
import { RefreshControl } from '#/platform/pull-to-refresh';
import { color } from '#/theme/color';
import { buttonStylePreset } from '#/theme/preset-looks';
import { typography } from '#/theme/typography';
import { AppButton } from '#/widgets/AppButton';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { TaActivityIndicator } from '#/widgets/TaActivityIndicator';
import { Tabs } from '#/widgets/Tabs';
import { TopBar } from '#/widgets/TopBar';
import type { TopBarIcon } from '#/widgets/top-bar-buttons';
import { PersonHeader } from './PersonHeader';
import { ProfileList } from './ProfileList';
import { styles as listStyles } from './ProfileList.styles';
import { type ProfileFacts, profileFacts, profileSections, tabletSections } from './profile-sections';
import { styles } from './UserProfile.styles';
import { useProfileRequests, useSignedOut, useVerifiedOnly } from './use-profile';

function barIcons(state: RootState): readonly TopBarIcon[] {
  if (!state.account.info) return ['left-menu'];
  if (isMultiHotelStaff(state)) return ['left-menu', 'edit-profile'];
  if (isStaff(state)) return ['edit-profile'];
  return isFixedDevice(state) ? [] : ['left-menu', 'edit-profile'];
}

interface PersonProps {
  person: AccountInfo;
  facts: ProfileFacts;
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
      style={listStyles.signOut}
      textStyle={listStyles.signOutText}
      onPress={() => dispatch(accountActions.requestLogout())}
    />
  );
}

function ProfileTab({ person, facts, isMember }: PersonProps) {
  const dispatch = useAppDispatch();
  const isBusy = useAppSelector(({ account }) => Boolean(account.userProfileFetching || account.appleWalletFetching));
  const { presets } = facts;
  const tint = getPresetByKey(null, presets, 'app_brand_color_primary', color.primary);
  const spinner = getPresetByKey(null, presets, 'app_loading_icon_color', color.primary);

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
      {isBusy && (
        <View style={listStyles.busy}>
          <TaActivityIndicator show color={spinner} />
        </View>
      )}
    </View>
  );
}

const OrderHistory = screenOf<{ route: { name: string } }>('OrderHistorySwitchStacks');

function PersonTabs({ isBeside, ...props }: PersonProps & { isBeside: boolean }) {
  const dispatch = useAppDispatch();
  const [index, setIndex] = useState(0);
  const hasHistory = useAppSelector(({ account }) => Boolean(account.userHistoriesPayload));

  function choose(next: number) {
    setIndex(next);
    if (next === 1 && !hasHistory) dispatch(accountActions.requestUserHistories(1));
  }

  const page = (content: ReactNode) => <View style={[styles.page, !isBeside && styles.pageOnBand]}>{content}</View>;
  return (
    <View style={[styles.tabs, !isBeside && styles.tabsOnBand]}>
      <Tabs
        index={index}
        onIndexChange={choose}
        color={isBeside ? color.primary : color.white}
        restColor={isBeside ? undefined : color.tabGrayColor}
        tabs={[
          { key: 'first', title: translate('PROFILE'), content: page(<ProfileTab {...props} />) },
          { key: 'second', title: translate('HISTORY'), content: page(<OrderHistory route={{ name: 'History' }} />) },
        ]}
      />
    </View>
  );
}

function TabletList({ person, facts }: Omit<PersonProps, 'isMember'>) {
  const guests = useAppSelector(({ account }) => account.pairedGuestPayload);
  return (
    <ProfileList sections={tabletSections(facts, guests)} person={person} presets={facts.presets} guests={guests} />
  );
}

const SignInFirst = () => (
  <Notice
    title={translate('PROFILE')}
    text={translate('LOGIN_SCREEN_TITLE_DEZ_1')}
    buttons={[{ label: translate('LOG_IN_NOW'), onPress: () => navigateToAuth('LoginOptions') }]}
  />
);

/** Who the guest is to the hotel, and what they like; here they also sign out. Staff see a member's the same way. */
export function UserProfile({ navigation, route }: ScreenProps<'UserProfile'>) {
  const isMember = route.params?.profileStatus === 'guestMemberProfile';
  useProfileRequests();
  useVerifiedOnly(isMember);
  useSignedOut();

  const person = useAppSelector(({ account, membership }) =>
    isMember ? membership.membershipScannerPayload : account.info,
  );
  const facts = useAppSelector(profileFacts, shallowEqual);
  const icons = useAppSelector(barIcons, shallowEqual);
  const isTablet = useAppSelector(isFixedDevice);
  const isLandscape = useAppSelector(({ metaInfo }) => Boolean(metaInfo.isLandscape));
  const background = getPresetByKey(null, facts.presets, 'app_top_nav_bg_color', color.primary);

  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={[styles.screen, { backgroundColor: background }]}>
      <StatusBarStyle screenName="user-profile" backgroundColor={background} />
      <TopBar
        title={translate('PROFILE')}
        resourceType="Brand"
        icons={isMember ? [] : icons}
        backTo={isMember ? 'MembershipQrScanner' : 'MainLobby'}
        navigation={navigation}
      />
      {person ? (
        <View style={[styles.body, isLandscape && styles.sideBySide]}>
          <PersonHeader person={person} isBeside={isLandscape} />
          {isTablet ? (
            <TabletList person={person} facts={facts} />
          ) : (
            <PersonTabs person={person} facts={facts} isMember={isMember} isBeside={isLandscape} />
          )}
        </View>
      ) : (
        !isTablet && !isMember && <SignInFirst />
      )}
    </SafeAreaView>
  );
}
