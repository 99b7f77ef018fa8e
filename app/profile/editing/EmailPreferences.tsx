/*
 * Shows a switch for each kind of mail that the presets include and saves the choices together. A
 * switch's position comes from two layers, the changes made here over the person's record. Staff
 * looking at a member get fixed switches and no save.
 */
import { useState } from 'react';
import { switchLevelPresets } from '#/core/levels';
import { fieldOf } from '#/core/presets';
import { useAppSelector } from '#/core/state/store';
import { type TranslationKey, translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { Editor, useEdited, useEditorTint } from './Editor';
import { SwitchRow } from './rows';
import { useSaving } from './use-saving';

type Flag = 'subscribe_offers' | 'subscribe_newsletter' | 'partner_offers';

const MAILS: { flag: Flag; title: TranslationKey; preset: string }[] = [
  { flag: 'subscribe_offers', title: 'OFFER_SPECIAL', preset: 'offer_annoucements' },
  { flag: 'subscribe_newsletter', title: 'SUBSCRIBE_NEWS', preset: 'subscribe_newsletter' },
  { flag: 'partner_offers', title: 'SUBSCRIBE_OFFER', preset: 'receive_partner_offers' },
];

/** Which mails the guest wants to get. */
export function EmailPreferences({ navigation, route }: ScreenProps<'EmailPreferences'>) {
  const isFixed = Boolean(route.params?.guestMemberProfile);
  const person = useEdited(route.params);
  const included = useAppSelector((state) => switchLevelPresets(state)?.app_user_preferences_included_sections);
  // Holds only the flags touched here, so an untouched switch follows the record if that is loaded
  // again meanwhile.
  const [changed, setChanged] = useState<Partial<Record<Flag, boolean>>>({});
  const tint = useEditorTint();
  const { isBusy, save } = useSaving('EmailPreferences', { onSaved: () => navigation.goBack() });
  // With ?? a switch turned off here wins over a record that says true, where || would fall back
  // to the record. A missing record or field counts as off.
  const isOn = (flag: Flag) => changed[flag] ?? person?.[flag] === true;

  // The save sends all three flags, also those whose rows are filtered out; these go with the
  // record's value, or false where it has none.
  return (
    <Editor
      navigation={navigation}
      screenName="email-preferences"
      title={translate('EMAIL_PREFERENCES')}
      isBusy={isBusy}
      onSave={isFixed ? undefined : () => save(Object.fromEntries(MAILS.map(({ flag }) => [flag, isOn(flag)])))}
    >
      {MAILS.filter(({ preset }) => fieldOf(included, preset) === true).map(({ flag, title }) => (
        <SwitchRow
          key={flag}
          title={translate(title)}
          tint={tint}
          isOn={isOn(flag)}
          isFixed={isFixed}
          onChange={(value) => setChanged({ ...changed, [flag]: value })}
        />
      ))}
    </Editor>
  );
}
