/*
 * Draws a plain row of the profile, with a label and mark at its start and a value, button and
 * arrow at its end, and also the strip of guests. Nothing is kept in state: what shows follows
 * from the row's id and status and from the handlers passed in. Small helpers tidy the label's
 * capitals and the value's reading direction on the way.
 */
import type { ReactNode } from 'react';
import { Pressable, ScrollView, View } from 'react-native';
import type { PairedGuest } from '#/account/account-records';
import { getImageUrl } from '#/core/backend/image-url';
import { translate } from '#/i18n/translate';
import { isRTL } from '#/platform/direction';
import { color } from '#/theme/color';
import { imageRegistry } from '#/theme/image-registry';
import { AppText } from '#/widgets/AppText';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { Icon } from '#/widgets/icons/Icon';
import { styles } from './ProfileList.styles';
import type { ProfileRow } from './profile-sections';

/** Numbers and versions are read from the left, also among Arabic texts. */
const inReadingOrder = (text: string) => (/\p{L}/u.test(text) ? text : `\u2066${text}\u2069`);

/** The language tables hold some labels in capitals. */
const inTitleCase = (text: string) =>
  text === text.toUpperCase()
    ? text.toLowerCase().replace(/(?<!\p{L})\p{L}/gu, (letter) => letter.toUpperCase())
    : text;

/**
 * Icon and words change along with the colour, so the mark can also be read without telling the
 * colours apart.
 */
const Mark = ({ isGood }: { isGood: boolean }) => {
  const tint = isGood ? color.checkIconColor : color.fire;
  return (
    <View style={styles.mark}>
      <Icon name={isGood ? 'check-circle' : 'times-circle'} size={14} color={tint} />
      <AppText color={tint} style={styles.markText}>
        {isGood ? 'VERIFIED' : 'NOT_VERIFIED'}
      </AppText>
    </View>
  );
};

interface Props {
  row: ProfileRow;
  /** The brand's colour, of what can be pressed. */
  tint: string;
  /** Nothing where there is nothing to open. */
  onOpen?: () => void;
  /**
   * When left out, the phone row shows its mark and value but no button.
   */
  onVerifyPhone?: () => void;
}

/** One thing that the hotel knows of a person. */
export function ProfileRowView({ row: { id, status, value }, tint, onOpen, onVerifyPhone }: Props) {
  const isVerified = status === 'verified';
  // The phone row has a mark whatever its status, so one that is neither verified nor unverified
  // reads as not verified. Other rows have a mark for those two only.
  const isPhone = id === 'PHONE';
  // Built once for both frames below. A label all in capitals is recased, "ROOM NUMBER" to "Room
  // Number", while one with a small letter stays as it is. A value without letters, such as +31
  // 20, is wrapped in direction marks that keep its plus sign in front among Arabic texts. The
  // label and value skip AppText's translation, as the one is translated here and the other is
  // data.
  const content: ReactNode = (
    <>
      <View style={styles.start}>
        <AppText noTranslate style={styles.label}>
          {inTitleCase(translate(id) ?? '')}
        </AppText>
        {(isVerified || status === 'unverified' || isPhone) && <Mark isGood={isVerified} />}
      </View>
      <View style={styles.end}>
        {value && (
          <AppText noTranslate numberLines={1} style={styles.value}>
            {inReadingOrder(value)}
          </AppText>
        )}
        {isPhone && onVerifyPhone && (
          <Pressable
            role="button"
            aria-label={`${translate(isVerified ? 'EDIT' : 'VERIFY_NOW')}, ${translate('PHONE')}`}
            onPress={onVerifyPhone}
            style={({ pressed }) => [styles.small, { borderColor: tint }, pressed && styles.pressed]}
          >
            <AppText color={tint} style={styles.smallText}>
              {isVerified ? 'EDIT' : 'VERIFY_NOW'}
            </AppText>
          </Pressable>
        )}
        {onOpen && <Icon name={isRTL() ? 'angle-left' : 'angle-right'} size={22} color={tint} style={styles.chevron} />}
      </View>
    </>
  );

  // Without a handler the row is a plain view, so a screen reader doesn't announce a button that
  // does nothing.
  if (!onOpen) return <View style={styles.row}>{content}</View>;
  // The whole row takes the press; the arrow is only a sign of it.
  return (
    <Pressable role="button" onPress={onOpen} style={({ pressed }) => [styles.row, pressed && styles.pressed]}>
      {content}
    </Pressable>
  );
}

/** Whose phones belong to the room of this tablet. */
export const GuestRow = ({ guests }: { guests: PairedGuest[] }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.guests}>
    {guests.map(({ first_name, last_name, user_profile_picture: picture }, index) => (
      <View key={String(index)} style={styles.guest}>
        <ImagesComponent
          source={picture ? { uri: getImageUrl(picture) } : imageRegistry.avatarMale5}
          style={styles.guestPicture}
        />
        <AppText noTranslate numberLines={1} style={styles.guestName}>
          {[first_name, last_name].filter(Boolean).join(' ')}
        </AppText>
      </View>
    ))}
  </ScrollView>
);
