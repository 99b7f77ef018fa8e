/*
 * Stacks the parts of one membership event: its title, the staff member, when it was recorded, and
 * the notes. getMemberEventData shapes the entry first, and this component only lays out the
 * result. It returns a bare fragment, so padding and scrolling are up to the page around it.
 */
import { View } from 'react-native';
import type { Presets } from '#/core/records';
import { brandIsRuvel } from '#/core/utils/brand-tests';
import { translate } from '#/i18n/translate';
import { Notes, PropertyRow, Separator, SummaryRow } from '#/requests/detail/parts';
import { styles as parts } from '#/requests/detail/parts.styles';
import { accentColor, getMemberEventData } from '#/requests/detail/shapers';
import type { UserHistoryItem } from '#/requests/request-records';
import { AppText } from '#/widgets/AppText';
import { styles } from './UserHistoryOrder.styles';

/** A visit or another event of a membership. */
export function MemberEventDetail({ entry, presets }: { entry?: UserHistoryItem; presets?: Presets }) {
  // This has to come before the entry is shaped. Without an entry nothing is drawn.
  if (!entry) return null;
  const { icon, title = '', staffAvatar, staffName, createTime, note } = getMemberEventData(entry);
  // The bordered box depends on there being a note, since an empty list would otherwise leave an
  // empty frame.
  return (
    <>
      <SummaryRow icon={icon} title={title} tint={accentColor(presets)} />
      <Separator />
      <PropertyRow picture={staffAvatar} name={staffName} />
      <AppText style={[parts.label, styles.end]}>RECORDED_ON</AppText>
      <AppText noTranslate style={[parts.label, styles.end]}>
        {createTime}
      </AppText>
      <Separator />
      {note.length > 0 && (
        <View style={[styles.notes, { borderColor: brandIsRuvel() ? '#E2DBD6' : 'gray' }]}>
          <Notes lines={note.map((line) => `${translate('NOTE')}: ${line}`)} />
        </View>
      )}
    </>
  );
}
