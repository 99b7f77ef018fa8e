/*
 * Shows the controls of one light in a layout chosen by its configuration: a dimmer, a plain
 * switch, or keys that only say which way to change. The first two read and change the light
 * through useLight, which remembers a press until the room reports something newer. The keys of
 * the last one send their commands directly. The status line follows the same state as the
 * buttons.
 */
import { View } from 'react-native';
import { BRIGHTEST } from '#/hub/hub-protocol';
import type { RoomComponent } from '#/hub/pairing/pairing-slice';
import { sendCommand } from '#/hub/send-command';
import { spokenName } from '#/i18n/spoken-names';
import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { ControlSheet, SheetButton, useSheetSizes } from '#/room-control/ControlSheet';
import { useControlColors } from '#/room-control/control-colors';
import { useDeviceState } from '#/room-control/device-state';
import { imageRegistry } from '#/theme/image-registry';
import { typography } from '#/theme/typography';
import { LevelSlider } from '#/widgets/sliders/LevelSlider';
import { styles } from './LightControlModal.styles';

/**
 * Stands in when a lamp's dimStep is missing, 0 or not a number.
 */
const STEP = 20;

/**
 * Separates the level that shows from the one that is kept: a lamp that is off with DIM at 128 has
 * level 0 and keptLevel 128. Both ways of changing it go through ask, so the sheet can move before
 * the room answers.
 */
function useLight(uid: string) {
  const { state, ask } = useDeviceState(uid);
  const { POWER: isOn = false, DIM: keptLevel = 0 } = state;
  return {
    isOn,
    level: isOn ? keptLevel : 0,
    /** Where the next step starts, also from the dark. */
    keptLevel,
    // DIM isn't named here and so stays in the remembered state; switching on again brings back
    // the kept level.
    turn: (on: boolean) => ask(`POWER ${uid} ${on ? 'ON' : 'OFF'}`, { POWER: on }),
    // A level of 0 means off and any above it on, so one DIM command covers both. Unlike turning
    // the lamp off, dimming to 0 also gives up the kept level.
    dim: (to: number) => ask(`DIM ${uid} ${to}`, { POWER: to > 0, DIM: to }),
  };
}

/**
 * The layouts share these props so that the modal can render whichever one layoutOf returns.
 */
interface LightProps {
  device: RoomComponent;
  light: ReturnType<typeof useLight>;
}

const { imageLightBulbOpen, imageLightBulb } = typography.style;

/**
 * One of the two buttons is lit at any time, yet both stay active: pressing the lit one sends its
 * command again.
 */
const Switch = ({ light: { isOn, turn } }: LightProps) => (
  <View style={styles.column}>
    <SheetButton
      name={translate('ON')}
      iconType="Image"
      icon={imageLightBulbOpen}
      isLit={isOn}
      onPress={() => turn(true)}
    />
    <SheetButton
      name={translate('OFF')}
      iconType="Image"
      icon={imageLightBulb}
      iconSize={60}
      isLit={!isOn}
      onPress={() => turn(false)}
    />
  </View>
);

function Dimmer({ device, light: { level, keptLevel, dim } }: LightProps) {
  const { slider } = useSheetSizes();
  const colors = useControlColors();
  // Number makes 25 of the text "25" and NaN of a missing value; NaN and 0 both fall through to
  // STEP.
  const step = Number(device.config?.dimStep) || STEP;

  const dimBy = (change: number) => {
    // Counts from the kept level, so a dark lamp that kept 128 goes to 153 with a step of 25. The
    // bounds hold the result between 0 and BRIGHTEST, also when the last step is a partial one.
    const next = Math.min(BRIGHTEST, Math.max(0, keptLevel + change));
    // Compared with the level that shows, not the kept one. A lit lamp at BRIGHTEST sends nothing
    // when asked for more, but a dark one that kept BRIGHTEST does get its command.
    if (next !== level) dim(next);
  };

  return (
    <View style={styles.dimmer}>
      <LevelSlider
        label={device.name ?? ''}
        value={level}
        max={BRIGHTEST}
        step={step}
        length={slider}
        thumbColor={colors.buttonOff}
        heldColor={colors.buttonOn}
        onRelease={dim}
      />
      <View style={[styles.besideSlider, { height: slider }]}>
        <SheetButton
          name={translate('ON')}
          iconType="Image"
          icon={imageRegistry.light_bulb_open}
          isLit={level > 0}
          onPress={() => dim(BRIGHTEST)}
        />
        <SheetButton
          name={spokenName('brighter')}
          iconType="Image"
          icon={imageRegistry.up}
          iconSize={55}
          onPress={() => dimBy(step)}
        />
        <SheetButton
          name={spokenName('dimmer')}
          iconType="Image"
          icon={imageRegistry.down}
          iconSize={55}
          onPress={() => dimBy(-step)}
        />
        <SheetButton
          name={translate('OFF')}
          iconType="Image"
          icon={imageRegistry.light_bulb}
          isLit={level === 0}
          onPress={() => dim(0)}
        />
      </View>
    </View>
  );
}

/** For a light that can only be told which way to change. */
function Toggle({ device: { component_uid: uid } }: LightProps) {
  // The level that UP, DOWN or TOGGLE leads to isn't worked out here, so there is no wanted state
  // to hand to ask.
  const send = (word: string) => () => sendCommand('POWER', uid, word);
  return (
    <View style={styles.column}>
      <SheetButton
        name={spokenName('brighter')}
        iconType="Image"
        icon={imageRegistry.up}
        iconSize={55}
        onPress={send('UP')}
      />
      <SheetButton name={translate('POWER')} icon="power-off" iconSize={55} isLit onPress={send('TOGGLE')} />
      <SheetButton
        name={spokenName('dimmer')}
        iconType="Image"
        icon={imageRegistry.down}
        iconSize={55}
        onPress={send('DOWN')}
      />
    </View>
  );
}

function layoutOf({ config }: RoomComponent) {
  // A light marked both dimmable and toggleUpDown gets the dimmer; one with neither mark gets the
  // switch.
  if (config?.dimmable) return Dimmer;
  return config?.toggleUpDown ? Toggle : Switch;
}

/**
 * Lets the hook and the layout run as usual when the route brings no device.
 */
const NOTHING: RoomComponent = { component_uid: '', component_type: '' };

/** One light's own buttons. */
export function LightControlModal({ navigation, route }: ScreenProps<'LightControlModal'>) {
  const device = route.params?.device ?? NOTHING;
  // Called for every layout, even for Toggle, which doesn't use it, because React needs the same
  // hooks on each render.
  const light = useLight(device.component_uid);
  const Layout = layoutOf(device);
  // Toggle doesn't show whether the light is on, and the sheet above it leaves that out as well.
  const status = Layout === Toggle ? undefined : translate(light.isOn ? 'ON' : 'OFF');
  return (
    <ControlSheet title={device.name} status={status} onClose={navigation.goBack}>
      <Layout device={device} light={light} />
    </ControlSheet>
  );
}
