/*
 * Shows what a guest prefers of a room: a switch for the accessible room, and a row with the
 * present choice for each kind that the brand offers. The switch saves as soon as it moves, and
 * the Editor gets no onSave here. A row opens RoomPreferencesDetail, which saves its own choice
 * and sends the accessible room along with it, so the value that the switch shows travels there as
 * a param.
 */
import { useState } from 'react';
import { Pressable } from 'react-native';
import { switchLevelInformation, switchLevelPresets } from '#/core/levels';
import { useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import { navigate } from '#/navigation/navigation-service';
import type { ScreenProps } from '#/navigation/screen-props';
import { isRTL } from '#/platform/direction';
import { AppText } from '#/widgets/AppText';
import { Icon } from '#/widgets/icons/Icon';
import { Editor, useEdited, useEditorTint } from '../Editor';
import { styles } from '../Editor.styles';
import { RowEnd, RowTitle, SwitchRow } from '../rows';
import { useSaving } from '../use-saving';
import { isShown, type RoomKind, roomKinds } from './room-kinds';

interface KindRowProps {
  kind: RoomKind;
  tint: string;
  /**
   * Left out for a profile that can't be edited; the row is then disabled but still shows the
   * choice.
   */
  onOpen?: () => void;
}

/**
 * The arrow points the way the text runs, so it turns round in right-to-left languages.
 */
const KindRow = ({ kind: { title, chosen }, tint, onOpen }: KindRowProps) => (
  <Pressable
    role="button"
    disabled={!onOpen}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    onPress={onOpen}
  >
    <RowTitle>{title.toUpperCase()}</RowTitle>
    <RowEnd>
      <AppText noTranslate maxFontSizeMultiplier={2} style={styles.value}>
        {chosen?.title ?? translate('NO_PREFERENCES')}
      </AppText>
      <Icon name={isRTL() ? 'angle-left' : 'angle-right'} size={22} color={tint} />
    </RowEnd>
  </Pressable>
);

/** What kind of room the guest likes best. */
export function RoomPreferences({ navigation, route }: ScreenProps<'RoomPreferences'>) {
  const isFixed = Boolean(route.params?.guestMemberProfile);
  const loyalty = useEdited(route.params)?.user_loyalty;
  // A section shows only where its code is exactly true in here: { pillow: true } leaves the
  // pillow and hides the other kinds and the switch.
  const included = useAppSelector((state) => switchLevelPresets(state)?.app_user_preferences_included_sections);
  // The kinds take their lists from this. The switch reads nothing from it but waits for it too.
  const brand = useAppSelector(switchLevelInformation);
  const tint = useEditorTint();

  // Until the record tells.
  const [moved, setMoved] = useState<boolean>();
  // Runs after a save whether it succeeded or failed. The switch then follows the record again, so
  // after a failure it springs back to what the record says.
  const letGo = () => setMoved(undefined);
  const { isBusy, save } = useSaving('RoomPreferences', { onSaved: letGo, onFailed: letGo });
  // A move to false is a move as well, so ?? lets it win over a record that says true; only
  // undefined falls through. A record without the field reads as off.
  const accessibleRoom = moved ?? loyalty?.accessible_room === true;

  // The switch takes its new position before the save is sent, so it doesn't wait for the answer.
  function move(accessible_room: boolean) {
    setMoved(accessible_room);
    save({ user_loyalty_attributes: { accessible_room } });
  }

  return (
    <Editor navigation={navigation} screenName="room-preferences" title={translate('ROOM_PREFERENCES')} isBusy={isBusy}>
      {brand && isShown('accessible_room', included) && (
        <SwitchRow
          title={translate('ACCESSIBLE_ROOM').toUpperCase()}
          tint={tint}
          isOn={accessibleRoom}
          isFixed={isFixed}
          onChange={move}
        />
      )}
      {roomKinds(brand, included, loyalty).map((kind) => (
        <KindRow
          key={kind.code}
          kind={kind}
          tint={tint}
          onOpen={
            isFixed
              ? undefined
              : () =>
                  navigate('RoomPreferencesDetail', {
                    item: kind.data,
                    title: kind.title,
                    parentCode: kind.code,
                    accessibleRoom,
                  })
          }
        />
      ))}
    </Editor>
  );
}
