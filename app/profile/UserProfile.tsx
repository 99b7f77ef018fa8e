/*
 * Shows one person's profile: the signed-in account, or the member in membershipScannerPayload
 * when the route's profileStatus says so. That one flag picks the record, the bar icons, the way
 * back and what the tabs offer. A fixed device gets a plain list beside or below the header, other
 * devices get two tabs for profile and history. Without a person, a notice to sign in takes the
 * place of the body, except on a fixed device or for a member.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { shallowEqual } from 'react-redux';
import { accountActions } from '#/account/account-slice';
import { isFixedDevice } from '#/core/meta-info-slice';
import { getPresetByKey } from '#/core/presets';
import { isMultiHotelStaff, isStaff } from '#/core/roles';
import type { RootState } from '#/core/state/root';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import { Notice } from '#/navigation/Notice';
import { navigateToAuth } from '#/navigation/navigation-service';
import { screenOf } from '#/navigation/routes';
import type { ScreenProps } from '#/navigation/screen-props';
import { color } from '#/theme/color';
import { BusyLayer } from '#/widgets/BusyLayer';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { Tabs } from '#/widgets/Tabs';
import { TopBar } from '#/widgets/top-bar/TopBar';
import type { TopBarIcon } from '#/widgets/top-bar/top-bar-buttons';
import { PersonHeader } from './PersonHeader';
import { ProfileList } from './ProfileList';
import { type PersonProps, ProfileTab } from './ProfileTab';
import { profileFacts, tabletSections } from './profile-sections';
import { styles } from './UserProfile.styles';
import { useProfileRequests, useSignedOut, useVerifiedOnly } from './use-profile';

/**
 * The order of the checks decides. Staff of a single hotel get edit-profile even on a fixed
 * device; staff of several hotels pass both checks and reach the last line, where the edit icon
 * needs an account. The array is new on each call, so the caller compares with shallowEqual to
 * avoid a render on every store change.
 */
function barIcons(state: RootState): readonly TopBarIcon[] {
  const isOfSeveralHotels = isMultiHotelStaff(state);
  if (isStaff(state) && !isOfSeveralHotels) return ['edit-profile'];
  if (isFixedDevice(state) && !isOfSeveralHotels) return [];
  return state.account.info ? ['left-menu', 'edit-profile'] : ['left-menu'];
}

/**
 * Resolved once at module level, so the component keeps its identity between renders and isn't
 * mounted anew.
 */
const OrderHistory = screenOf<{ route: { name: string } }>('OrderHistorySwitchStacks');

function PersonTabs({ isBeside, ...props }: PersonProps & { isBeside: boolean }) {
  const dispatch = useAppDispatch();
  const [index, setIndex] = useState(0);
  const hasHistory = useAppSelector(({ account }) => Boolean(account.userHistoriesPayload));

  // History is asked for when its tab is chosen, not on mount, and again on later visits as long
  // as no payload is stored. The 1 compared here is the place of the history tab in the list
  // below, so reordering the tabs means changing it too.
  function choose(next: number) {
    setIndex(next);
    if (next === 1 && !hasHistory) dispatch(accountActions.requestUserHistories(1));
  }

  // A plain function that returns elements. As a component defined in here it would be a new type
  // on each render, and its content would be mounted again and lose its state.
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
    text={translate('LOGIN_SCREEN_TITLE_DEZ_1')}
    buttons={[{ label: translate('LOG_IN_NOW'), onPress: () => navigateToAuth('LoginOptions') }]}
  />
);

/** Who the guest is to the hotel, and what they like; here they also sign out. Staff see a member's the same way. */
export function UserProfile({ navigation, route }: ScreenProps<'UserProfile'>) {
  const isMember = route.params?.profileStatus === 'guestMemberProfile';
  useProfileRequests(isMember);
  useVerifiedOnly(isMember);
  useSignedOut();

  const person = useAppSelector(({ account, membership }) =>
    isMember ? membership.membershipScannerPayload : account.info,
  );
  // Compared field by field, so a new object with the same facts causes no render.
  const facts = useAppSelector(profileFacts, shallowEqual);
  const icons = useAppSelector(barIcons, shallowEqual);
  const isTablet = useAppSelector(isFixedDevice);
  const isLandscape = useAppSelector(({ metaInfo }) => Boolean(metaInfo.isLandscape));
  const isSaving = useAppSelector(({ account }) => Boolean(account.updateProfileFetching));
  const spinner = getPresetByKey(null, facts.presets, 'app_loading_icon_color', color.primary);
  const background = getPresetByKey(null, facts.presets, 'app_top_nav_bg_color', color.primary);

  // Landscape is tested before the kind of device: a fixed device has the header beside its list
  // in landscape and above it in portrait, while another device in portrait has it behind the
  // tabs.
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
          <PersonHeader person={person} place={isLandscape ? 'beside' : isTablet ? 'above' : 'behindTabs'} />
          {isTablet ? (
            <TabletList person={person} facts={facts} />
          ) : (
            <PersonTabs person={person} facts={facts} isMember={isMember} isBeside={isLandscape} />
          )}
        </View>
      ) : (
        !isTablet && !isMember && <SignInFirst />
      )}
      {/* An editor opened now would save the record as it was before. */}
      {isSaving && <BusyLayer color={spinner} veil={color.blackOpacity20Percent} />}
    </SafeAreaView>
  );
}
