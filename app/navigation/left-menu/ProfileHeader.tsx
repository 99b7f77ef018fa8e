/*
 * Draws the top of the side menu: the person's picture, name, hotel, role and room, with a gear
 * for editing. The account comes straight from the store, the other texts from the menu state
 * passed in. Whether someone is signed in, and whether the brand is Ruvel, decides the background
 * and with it the text colour. Presses are handed to the parent, which navigates.
 */
import { Pressable, View } from 'react-native';
import { getImageUrl } from '#/core/backend/image-url';
import { isFixedDevice } from '#/core/meta-info-slice';
import { useAppSelector } from '#/core/state/store';
import { brandIsRuvel } from '#/core/utils/brand-tests';
import { isValidURL } from '#/core/utils/links';
import { translate } from '#/i18n/translate';
import { color } from '#/theme/color';
import { imageRegistry } from '#/theme/image-registry';
import { metrics } from '#/theme/metrics';
import { AppText } from '#/widgets/AppText';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { Icon } from '#/widgets/icons/Icon';
import { styles } from './LeftDrawer.styles';
import type { LeftMenuState } from './left-menu-state';

interface ProfileHeaderProps {
  menu: LeftMenuState;
  /**
   * Keeps the picture dimmed and marked as busy after the finger has lifted, until the parent
   * clears it.
   */
  isOpeningProfile: boolean;
  onProfile: () => void;
  onEdit: () => void;
}

/** Who is here, in which hotel and room. */
export function ProfileHeader({ menu, isOpeningProfile, onProfile, onEdit }: ProfileHeaderProps) {
  // The role is a string that may be empty, and then its line is left out; with a room number it
  // takes the smaller hotel style.
  const { hotelName, role, roomNumber } = menu;
  const account = useAppSelector((state) => state.account.info);
  // An in-room tablet gets no gear, even with an account.
  const isTablet = useAppSelector(isFixedDevice);
  const url = account?.avatar?.url;
  // Used twice: sharp in the round button and, for a signed-in person, blurred behind the header.
  // An address that fails the check gives the bundled picture.
  const avatar = isValidURL(url) ? { uri: getImageUrl(url) } : imageRegistry.avatarMale1;
  // Must match the background drawn below: white on the darkened picture when there is an account,
  // dark on plain white when there is none. For Ruvel it is false, which React Native skips in a
  // style list, so the text keeps the colour of its base style.
  const ownColor = !brandIsRuvel() && (account ? styles.onPicture : styles.onWhite);
  // Missing parts are dropped before joining, so a first name 'Clara' without a last name gives
  // 'Clara' with no trailing space. Without an account the name is empty, and the text then can't
  // be pressed.
  const name = account ? [account.first_name, account.last_name].filter(Boolean).join(' ') : '';

  // Later siblings are painted over earlier ones, so the order must stay background,
  // half-transparent black overlay, then texts and buttons.
  return (
    <View style={styles.mainHeader}>
      <View style={[styles.backgroundHeader, brandIsRuvel() && styles.ruvelHeader]}>
        {account && !brandIsRuvel() && (
          <ImagesComponent source={avatar} blurRadius={13} style={styles.backgroundImage} />
        )}
      </View>
      {account && !brandIsRuvel() && <View style={styles.overlay} />}
      <View style={styles.bodyHeader}>
        <View style={styles.bodyProfileIcon}>
          <Pressable
            role="button"
            aria-label={translate('PROFILE')}
            aria-busy={isOpeningProfile}
            onPress={onProfile}
            style={({ pressed }) => [styles.dataProfileIcon, (pressed || isOpeningProfile) && styles.pressedIcon]}
          >
            <ImagesComponent source={avatar} style={styles.profileImageStyle} />
          </Pressable>
        </View>
        <View style={styles.dataProfileDetail}>
          <AppText
            preset="LEFT_MENU_TITLE"
            noTranslate
            numberLines={1}
            style={styles.leftMenuTextUser}
            onPress={name ? onProfile : undefined}
          >
            {name}
          </AppText>
          <AppText preset="LEFT_MENU_TITLE" noTranslate numberLines={1} style={[styles.leftMenuTextHotel, ownColor]}>
            {hotelName}
          </AppText>
          {role !== '' && (
            <AppText
              preset="LEFT_MENU_TITLE"
              noTranslate
              numberLines={1}
              style={[roomNumber ? styles.leftMenuTextHotel : styles.leftMenuTextRole, ownColor]}
            >
              {role.replace('_', ' ')}
            </AppText>
          )}
          <AppText
            preset="LEFT_MENU_SUB_TITLE"
            noTranslate
            numberLines={1}
            style={[styles.leftMenuTextHotelRoom, ownColor]}
          >
            {brandIsRuvel() ? `${translate('ROOM')} ${roomNumber}` : roomNumber}
          </AppText>
        </View>
        <View style={styles.bodyEditIcon}>
          {account && !isTablet && (
            <Pressable
              role="button"
              aria-label={translate('EDIT_PROFILE')}
              onPress={onEdit}
              style={styles.dataEditIcon}
            >
              <Icon name="gear" size={metrics.icons.medium} color={color.white} />
            </Pressable>
          )}
        </View>
      </View>
    </View>
  );
}
