/*
 * Draws the side menu from the store: a fixed profile header above a scrolling list of the hotel's
 * nodes, the app's entries and the languages. Presets, role and device decide which entries exist,
 * and the functions in left-menu-actions decide where a press leads. Two pieces of local state
 * remember what is unfolded. Profile and messages presses go through useLastPress, whose pressed
 * title comes back to mark the row as busy.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { shallowEqual } from 'react-redux';
import { config } from '#/core/config';
import { isSingleApp, switchLevelPresets } from '#/core/levels';
import { isFixedDevice } from '#/core/meta-info-slice';
import { getPresetByKey, isTremonaApp } from '#/core/presets';
import { isStaff } from '#/core/roles';
import { useLastPress } from '#/core/screen-hooks';
import type { GuestServiceNode } from '#/core/service-tree';
import { useAppSelector } from '#/core/state/store';
import { getCurrentScreenNameFromLeftMenu } from '#/core/utils/account-routes';
import { brandIsRuvel } from '#/core/utils/brand-tests';
import { chooseLanguage } from '#/i18n/change-language';
import { existLanguage } from '#/i18n/exist-language';
import { type TranslationKey, translate, useLanguage } from '#/i18n/translate';
import { visibleChildren } from '#/lobby/services/node-visibility';
import { closeLeftDrawer } from '#/navigation/navigation-service';
import type { DrawerProps } from '#/navigation/screen-props';
import { imageRegistry } from '#/theme/image-registry';
import { listEnd } from '#/theme/metrics';
import { styles } from './LeftDrawer.styles';
import {
  explore,
  menuPresets,
  openMessages,
  openMyStay,
  openNode,
  openProfile,
  openStaffChat,
  openStaffRequests,
} from './left-menu-actions';
import { menuLanguages } from './left-menu-language';
import { leftMenuState } from './left-menu-state';
import { type MenuIcon, MenuRow } from './MenuRow';
import { ProfileHeader } from './ProfileHeader';

/** Milliseconds after the last press. */
const ANSWER_AFTER = 2000;

/**
 * Carries the condition along with the row, so the list below stays one flat table that is
 * filtered once. The handler is given its own title, which is how messages.press and profile.press
 * learn which row to mark.
 */
const entry = (
  isShown: boolean | undefined,
  title: TranslationKey,
  glyph: string,
  onPress: (title: TranslationKey) => void,
) => ({
  isShown,
  title,
  glyph,
  onPress,
});

/**
 * A glyph wins unless the node is marked 'Graphic': font_icon 'bed' gives the glyph, but with
 * icon_type 'Graphic' the picture's address is used. With neither, the result is still an object,
 * so MenuRow keeps an empty icon box and the titles stay aligned.
 */
const iconOf = ({ font_icon, icon_type, icon }: GuestServiceNode): MenuIcon =>
  font_icon && icon_type !== 'Graphic' ? { glyph: font_icon } : { url: icon?.url };

/** The side menu: who is here, the hotel's own entries, the app's, and the languages. */
export function LeftDrawer({ navigation }: DrawerProps) {
  // Called for the redraw it brings, as translate is read anew on each draw.
  useLanguage();
  // Its meaning turns round on an in-room tablet, because the rows show when it equals isTablet.
  // On a phone false === false shows them and a press hides them; on a tablet false === true hides
  // them and a press, which sets true, shows them.
  const [isFolded, setFolded] = useState(false);
  const [showsLanguages, setShowsLanguages] = useState(false);
  // Comparing field by field avoids a redraw when the selector returns a new object with the same
  // contents.
  const menu = useAppSelector(leftMenuState, shallowEqual);
  // The menu shows nodes whatever the presets say of their feature.
  const nodes = useAppSelector((state) => visibleChildren(leftMenuState(state).guestService, {}, state), shallowEqual);
  const account = useAppSelector((state) => state.account.info);
  const isTablet = useAppSelector(isFixedDevice);
  const isStaffUser = useAppSelector(isStaff);
  // The hotel's set if there is one, else the same brand or company set as levelPresets, so the
  // two can be one object.
  const presets = useAppSelector(menuPresets);
  const levelPresets = useAppSelector(switchLevelPresets);
  const currentLanguage = useAppSelector(existLanguage);
  const { level, languages } = useAppSelector(
    (state) => menuLanguages(getCurrentScreenNameFromLeftMenu(navigation), state),
    shallowEqual,
  );
  // The header's picture and the PROFILE row share this one handler, so a press on either marks
  // both as busy.
  const profile = useLastPress<TranslationKey>(ANSWER_AFTER, () => openProfile(navigation));
  const messages = useLastPress<TranslationKey>(ANSWER_AFTER, () => openMessages(navigation));

  const hasScrollWheel = Boolean(levelPresets?.app_brand_explore_scroll_wheel);
  // Missing presets count as staff login being off, so messages can show before any presets are
  // there.
  const hasMessages = !isTablet && !levelPresets?.app_feature_enable_staff_login && config.enableBrandChatIcon;
  // The order here is the order on screen. Titles also serve as React keys and to find the busy
  // row, so each must be unique. In a single app only EXPLORE drops out, while MY_STAY and PROFILE
  // still follow the scroll wheel preset.
  const entries = [
    entry(hasScrollWheel && !isSingleApp(), 'EXPLORE', 'compass', () => explore(navigation)),
    entry(hasScrollWheel, 'MY_STAY', 'bed', () => openMyStay(navigation)),
    entry(hasMessages, 'MESSAGES', 'comments', messages.press),
    entry(isStaffUser, 'LIVE_CHAT', 'comments', openStaffChat),
    entry(hasScrollWheel, 'PROFILE', 'user', profile.press),
    entry(Boolean(account) && account?.role !== 'guest', 'FULFILLMENT', 'inbox', openStaffRequests),
  ].filter(({ isShown }) => isShown);

  const tint = getPresetByKey(presets, levelPresets, 'app_left_menu_icon_color');
  // Shared by the foldable titles and the fixed entries, not by nodes or languages. The background
  // has a different key at each level, hence two lookups joined by ??, where the tint needs a
  // single key. If both give nothing, the row simply has no background of its own.
  const group = {
    isGroup: true,
    tint,
    background:
      getPresetByKey(presets, null, 'app_home_selection_header_color') ??
      getPresetByKey(levelPresets, null, 'app_brand_selection_header_color'),
  };
  // An in-room tablet starts with its menu folded.
  const isOpen = isFolded === isTablet;

  // The header stands outside the ScrollView, so it stays put while the rows move. A node is
  // opened as in a brand's lobby when the menu has no room number.
  return (
    <SafeAreaView edges={['top']} style={styles.container}>
      <ProfileHeader
        menu={menu}
        isOpeningProfile={profile.pressed === 'PROFILE'}
        onProfile={() => profile.press('PROFILE')}
        onEdit={() => navigation.navigate('EditProfile', { editProfile: true })}
      />
      <ScrollView style={styles.scrollView} contentContainerStyle={listEnd}>
        <MenuRow
          {...group}
          title={menu.leftMenuTitle}
          titleLines={isTremonaApp(levelPresets) ? 2 : 1}
          icon={{ url: menu.iconUrl, glyph: menu.iconName, picture: imageRegistry.brandIcon }}
          isExpanded={isOpen}
          onPress={() => setFolded(!isFolded)}
        />
        {isOpen &&
          nodes.map((node) => (
            <MenuRow
              key={node.id}
              title={node.title ?? ''}
              icon={iconOf(node)}
              tint={tint}
              onPress={() => openNode(node, !menu.roomNumber, navigation)}
            />
          ))}
        {entries.map(({ title, glyph, onPress }) => (
          <MenuRow
            key={title}
            {...group}
            title={translate(title)}
            icon={{ glyph }}
            isOpening={title === profile.pressed || title === messages.pressed}
            onPress={() => onPress(title)}
          />
        ))}
        <MenuRow
          {...group}
          title={translate('LANGUAGE')}
          icon={{ glyph: 'language' }}
          isExpanded={showsLanguages}
          onPress={() => setShowsLanguages(!showsLanguages)}
        />
        {showsLanguages && (
          <View role="radiogroup" aria-label={translate('LANGUAGE')}>
            {Object.entries(languages).map(([code, name]) => (
              <MenuRow
                key={code}
                title={name}
                isChosen={code === currentLanguage}
                onPress={() => chooseLanguage(code, () => closeLeftDrawer(navigation), level)}
              />
            ))}
          </View>
        )}
        {isTablet && (
          <MenuRow
            {...group}
            title={translate('ABOUT')}
            icon={{ picture: brandIsRuvel() ? undefined : imageRegistry.aboutBrandIcon }}
            onPress={() => navigation.navigate('About')}
          />
        )}
      </ScrollView>
    </SafeAreaView>
  );
}
