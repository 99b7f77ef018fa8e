/*
 * Draws a person's record as sections of rows in one scroll view. The status of a row decides what
 * draws it: the strip of guests, a brand card row, the member card or a plain row. Plain rows get
 * their handlers from here, so the row component needs to know nothing of editors or of who is
 * looking. The caller supplies the refresh control and whatever follows the sections.
 */
import type { ReactNode } from 'react';
import { ScrollView, type ScrollViewProps, View } from 'react-native';
import type { AccountInfo, PairedGuest } from '#/account/account-records';
import { getPresetByKey } from '#/core/presets';
import type { Presets } from '#/core/records';
import { BrandCardRow } from '#/loyalty/card/BrandCardRow';
import { MemberCard } from '#/loyalty/card/MemberCard';
import { hasCard } from '#/loyalty/card/member-card';
import { color } from '#/theme/color';
import { AppText } from '#/widgets/AppText';
import { canOpen, jumpToScreen, verifyPhone } from './open-row';
import { styles } from './ProfileList.styles';
import { GuestRow, ProfileRowView } from './ProfileRowView';
import type { ProfileSection } from './profile-sections';

interface Props {
  /**
   * Titles must differ from each other, and ids within a section, as they serve as React keys. A
   * row's id also finds its label and the editor it opens.
   */
  sections: ProfileSection[];
  person: AccountInfo;
  presets?: Presets;
  /** Staff look at a member's record. */
  isMember?: boolean;
  /**
   * When left out, a guest row is drawn with an empty strip.
   */
  guests?: PairedGuest[];
  refreshControl?: ScrollViewProps['refreshControl'];
  children?: ReactNode;
}

/** Sections of rows, some of which open an editor. */
export function ProfileList({ sections, person, presets, isMember = false, guests, refreshControl, children }: Props) {
  const tint = getPresetByKey(null, presets, 'app_brand_color_primary', color.primary);
  // The statuses are tried in order. A membership_details_info row without a card in the presets
  // falls through to a plain row, which can't be opened: that takes show_right_button and a yes
  // from canOpen. For a member's record onVerifyPhone is left out, and with it the button on the
  // phone row.
  return (
    <ScrollView refreshControl={refreshControl} style={styles.list} contentContainerStyle={styles.content}>
      {sections.map(({ title, hasHeader, rows }) => (
        <View key={title}>
          {hasHeader && (
            <View style={styles.header}>
              <AppText noTranslate role="heading" style={styles.headerText}>
                {title}
              </AppText>
            </View>
          )}
          {rows.map((row) =>
            row.status === 'show_guest_list' ? (
              <GuestRow key={row.id} guests={guests ?? []} />
            ) : row.status === 'loyalty_info' ? (
              <BrandCardRow key={row.id} title={row.id} person={person} presets={presets} />
            ) : row.status === 'membership_details_info' && hasCard(presets) ? (
              <MemberCard key={row.id} person={person} presets={presets} isShownOnly={isMember} />
            ) : (
              <ProfileRowView
                key={row.id}
                row={row}
                tint={tint}
                onOpen={
                  row.status === 'show_right_button' && canOpen(row.id, isMember)
                    ? () => jumpToScreen(row.id, { person, presets, guestMemberProfile: isMember })
                    : undefined
                }
                onVerifyPhone={isMember ? undefined : () => verifyPhone(person)}
              />
            ),
          )}
        </View>
      ))}
      {children}
    </ScrollView>
  );
}
