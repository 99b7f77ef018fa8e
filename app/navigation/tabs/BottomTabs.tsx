/*
 * Draws the tabs of the signed-in app, two of them stacks with screens of their own and two single
 * screens. BottomTabs reads the store, the navigation state and the safe area, and optionsOf turns
 * them into each tab's icon, label and bar. Where a person gets no bar, it is only hidden: the
 * navigator and its tabs remain and can still be reached by navigation. A press on a tab doesn't
 * switch by itself but is handed to pressTab.
 */
import { type BottomTabNavigationOptions, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useIsFocused, useNavigationState } from '@react-navigation/native';
import type { ComponentType, ReactElement } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isSingleApp, switchLevelPresets } from '#/core/levels';
import { isFixedDevice } from '#/core/meta-info-slice';
import { isBrandAccount, isMultiHotelStaff, isStaffWithRoles } from '#/core/roles';
import type { RootState } from '#/core/state/root';
import { useAppSelector } from '#/core/state/store';
import { translate, useLanguage } from '#/i18n/translate';
import { FocusArea } from '#/navigation/FocusArea';
import { BRAND_HOME_SCREENS, LOBBY_SCREENS } from '#/navigation/route-names';
import { screenOf } from '#/navigation/routes';
import { Stack, screensFor, stackSettings } from '#/navigation/stack';
import { useMissedHotel } from '#/property/use-hotel-loaded';
import { color } from '#/theme/color';
import { AppText } from '#/widgets/AppText';
import { styles } from './BottomTabs.styles';
import { countMessage, TabIcon } from './tab-icons';
import { barColors, type TabName, tabColors } from './tab-looks';
import { pressTab, type TabHandle } from './tab-press';

/**
 * Height without the safe area below, which is added to it: an inset of 34 makes a bar of 94.
 */
const BAR_HEIGHT = 60;

const Tab = createBottomTabNavigator();

/**
 * Both stacks are defined outside of any render, so their identity is stable; a component created
 * anew on each render would remount its stack and lose the open screens.
 */
const LobbyStacks = () => <Stack.Navigator {...stackSettings}>{screensFor(LOBBY_SCREENS)}</Stack.Navigator>;
const HomeBrandStacks = () => <Stack.Navigator {...stackSettings}>{screensFor(BRAND_HOME_SCREENS)}</Stack.Navigator>;

interface TabRecord {
  name: TabName;
  label: 'EXPLORE' | 'MY_STAY' | 'MESSAGES' | 'PROFILE';
  screen: ComponentType<object>;
}

const tabs: TabRecord[] = [
  { name: 'Home', label: 'EXPLORE', screen: HomeBrandStacks },
  { name: 'MainLobby', label: 'MY_STAY', screen: LobbyStacks },
  { name: 'MessageList', label: 'MESSAGES', screen: screenOf('MessageList') },
  { name: 'UserProfile', label: 'PROFILE', screen: screenOf('UserProfile') },
];

/** Staff of the hotel or brand that is open, and in-room devices, move by the menu alone. */
const hasTabBar = (state: RootState) =>
  (!isStaffWithRoles(state) && !isFixedDevice(state)) || isMultiHotelStaff(state) || isBrandAccount(state);

/**
 * Called inside the layout of a tab, the hook tells whether that very tab is in front.
 */
const TabArea = ({ children }: { children: ReactElement }) => (
  <FocusArea isTab isActive={useIsFocused()}>
    {children}
  </FocusArea>
);

/** The frame of the signed-in app. */
export function BottomTabs() {
  useLanguage();
  // Here the hook is about the whole frame in the stack around it, not about one of the tabs.
  useMissedHotel(useIsFocused());
  // The last two checks of hasTabBar outweigh the first: a brand account keeps the bar even on an
  // in-room device.
  const isShown = useAppSelector(hasTabBar);
  const property = useAppSelector((state) => state.property.presets);
  const level = useAppSelector(switchLevelPresets);
  const unread = useAppSelector(countMessage);
  const { bottom } = useSafeAreaInsets();
  // The nested state is missing until the tab navigator has set it up; the comparison is false
  // until then.
  const isLobby = useNavigationState((state) => state.routes[0]?.state?.index === 1);

  // Runs for each tab on every render, so a new unread count or preset reaches the bar at once. An
  // unread count of 0 leaves the plain spoken label, 3 adds ", 3" to it. Without a bar nothing
  // else covers the safe area below, so the scene pads itself by the inset.
  const optionsOf = ({ name, label }: TabRecord): BottomTabNavigationOptions => ({
    tabBarAccessibilityLabel: name === 'MessageList' && unread ? `${translate(label)}, ${unread}` : translate(label),
    // The navigator passes in the focus of the tab; icon and label ask tabColors with the same
    // facts, so their colours change together.
    tabBarIcon: ({ focused }) => (
      <TabIcon tab={name} isFocused={focused} color={tabColors({ property, level, isLobby }, focused).icon} />
    ),
    tabBarLabel: ({ focused }) => (
      <AppText
        upperCase
        numberLines={1}
        fontWeight="400"
        color={tabColors({ property, level, isLobby }, focused).label}
        style={styles.label}
      >
        {label}
      </AppText>
    ),
    tabBarStyle: isShown
      ? [styles.bar, { height: BAR_HEIGHT + bottom }, barColors(name, { property, level })]
      : styles.noBar,
    sceneStyle: !isShown && { paddingBottom: bottom, backgroundColor: color.black },
  });

  // Going back from another tab leads to MainLobby first. That tab must therefore stay in the
  // list, and the filter below takes out none but Home.
  return (
    <Tab.Navigator
      id="BottomTab"
      initialRouteName="MainLobby"
      backBehavior="initialRoute"
      screenOptions={{ headerShown: false, tabBarLabelPosition: 'below-icon' }}
      screenLayout={({ children }: { children: ReactElement }) => <TabArea>{children}</TabArea>}
    >
      {tabs
        .filter(({ name }) => name !== 'Home' || !isSingleApp())
        .map((tab) => (
          <Tab.Screen
            key={tab.name}
            name={tab.name}
            component={tab.screen}
            options={optionsOf(tab)}
            listeners={({ navigation }: { navigation: TabHandle }) => ({
              tabPress: (event) => {
                // The event comes before the navigator's own jump to the tab. Without this call,
                // that jump would happen in addition to whatever pressTab does.
                event.preventDefault();
                pressTab(tab.name, navigation);
              },
            })}
          />
        ))}
    </Tab.Navigator>
  );
}
