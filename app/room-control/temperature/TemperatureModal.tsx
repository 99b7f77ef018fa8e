/*
 * Shows one of two lists in a card, as `modalType` says: the room's units, or the options of one
 * verb. Choosing a unit puts it into the store, where `useCurrentUnit` finds it for this sheet and
 * for the climate screen. Choosing an option sends commands to the hub. The sheet closes at once
 * in both cases, without waiting for an answer.
 */
import { ScrollView, TouchableOpacity, View } from 'react-native';
import { useLastPress } from '#/core/screen-hooks';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { hubActions } from '#/hub/hub-slice';
import { sendCommand } from '#/hub/send-command';
import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { color } from '#/theme/color';
import { buttonStylePreset, hotelColor } from '#/theme/preset-looks';
import { theme } from '#/theme/theme';
import { typography } from '#/theme/typography';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { ModalCard } from '#/widgets/ModalCard';
import { OPTIONS, type OptionVerb, optionsOf, useCurrentUnit } from './air-conditioner';
import { styles } from './TemperatureModal.styles';

/**
 * In milliseconds, for `useLastPress`. The test of this sheet waits up to two seconds to leave
 * room for it.
 */
const PAUSE = 750;

const { listText } = typography.style.tvChannel;

/**
 * A hook, as it reads the hotel's colour and button style from the store. The Cancel button and
 * the units' buttons share the result.
 */
function useButtonLook() {
  const bgColor = useAppSelector(({ property }) =>
    hotelColor(property.presets, 'app_home_color_primary', color.primary),
  );
  return { preset: useAppSelector(buttonStylePreset), size: '85%', bgColor, textStyle: theme.title.medium } as const;
}

interface Props {
  close: () => void;
}

/** The unit's modes, eco settings or fan speeds. */
function Options({ verb, close }: Props & { verb?: OptionVerb }) {
  // The unit comes from the store and not from the route's params, so what is marked follows the
  // state that the hub reports.
  const { unit, state, isOn } = useCurrentUnit();
  const chosenColor = useAppSelector(({ property }) =>
    hotelColor(property.presets, 'app_home_list_item_title_color', '#3c3c3c'),
  );
  const { pressed, press } = useLastPress(PAUSE, (command: string) => sendCommand(command));
  const look = useButtonLook();

  function choose(command: string) {
    // Without a verb or a unit nothing is sent and the sheet stays open.
    if (!verb || !unit) return;
    // Hotels may write the command either way. Turning a mode off also switches off a unit that is
    // on. Any other choice first switches on a unit that is off, so `HEAT` on `ac-2` sends `POWER
    // ac-2 ON` and then `MODE ac-2 HEAT`.
    const isOff = command === 'off' || command === 'OFF';
    // Without its eco setting a unit goes on cooling.
    if (isOff ? isOn && verb !== 'ECO' : !isOn) sendCommand('POWER', unit.key, isOff ? 'OFF' : 'ON');
    // `POWER` went out directly while this waits for the pause, which keeps the two in order. The
    // command must stay the last word, because the mark in the list is found by the end of this
    // text.
    press([verb, unit.key, command].join(' '));
    close();
  }

  return (
    <>
      <ScrollView showsVerticalScrollIndicator={false} style={styles.list}>
        {(verb ? optionsOf(unit?.config, verb) : []).map(({ title, command }) => {
          // A choice just made is marked before the hub confirms it, and until there is one the
          // unit's state decides. The space before the command keeps `LOW` from matching a text
          // that ends in `SLOW`.
          const isChosen = pressed ? pressed.endsWith(` ${command}`) : verb && state[verb] === command;
          return (
            <TouchableOpacity
              key={command}
              role="button"
              aria-pressed={Boolean(isChosen)}
              style={styles.option}
              onPress={() => choose(command)}
            >
              <AppText
                noTranslate
                color={isChosen ? chosenColor : '#95989a'}
                style={[styles.text, isChosen && styles.chosen, listText]}
              >
                {title}
              </AppText>
            </TouchableOpacity>
          );
        })}
      </ScrollView>
      <View style={styles.footer}>
        <AppButton {...look} label="CANCEL" onPress={close} />
      </View>
    </>
  );
}

/** The room's units, of which one is controlled at a time. */
function Units({ close }: Props) {
  // The empty list is added outside the selector. Inside, it would be a new array at each call and
  // look like a change of state.
  const units = useAppSelector(({ hub }) => hub.hvacs) ?? [];
  const dispatch = useAppDispatch();
  const look = useButtonLook();
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.units}>
      <AppText style={[styles.text, listText]}>SELECT_DEVICE</AppText>
      {units.map((unit) => (
        <AppButton
          {...look}
          key={unit.key}
          noTranslateText
          label={unit.label ?? unit.key}
          onPress={() => {
            // The whole unit is stored, not just its key, since the screens read its label and
            // config from there.
            dispatch(hubActions.setCurrentHvac(unit));
            close();
          }}
        />
      ))}
    </ScrollView>
  );
}

/** Chooses how the air conditioner works, or which one is controlled. */
export function TemperatureModal({ navigation, route }: ScreenProps<'TemperatureModal'>) {
  // A route without params gives empty texts, and the sheet then has no options and just the
  // Cancel button.
  const { modalType = '', modalTitle = '' } = route.params ?? {};
  const close = () => navigation.goBack();
  return (
    <ModalCard title={translate(modalTitle.toUpperCase()) ?? ''} onClose={close}>
      {modalType === 'SELECT_DEVICES' ? (
        <Units close={close} />
      ) : (
        <Options verb={modalType in OPTIONS ? (modalType as OptionVerb) : undefined} close={close} />
      )}
    </ModalCard>
  );
}
