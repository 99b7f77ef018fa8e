/*
 * Lets a guest pick one of the room's windows and set its tint by hand or leave it to the
 * automatic mode. `useWindows` finds the window, `useTint` its state, and both choices, slider and
 * mode, go through the same `change`, which sends the wish and raises the notice. What the room
 * reports comes back through the store and takes precedence over what was chosen here.
 */
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { Animated, ScrollView, TouchableOpacity, View } from 'react-native';
import { useAppSelector } from '#/core/state/store';
import { firstOfBurst, lastOfBurst } from '#/core/utils/press-gates';
import type { RoomComponent } from '#/hub/pairing/pairing-slice';
import { translate } from '#/i18n/translate';
import { type DrawerProps, sheetParams } from '#/navigation/screen-props';
import { glide } from '#/platform/touch/motion';
import { ControlDrawer } from '#/room-control/ControlDrawer';
import { useControlColors } from '#/room-control/control-colors';
import { roomGroups, zonesOf } from '#/room-control/zone-list';
import { color } from '#/theme/color';
import { imageRegistry } from '#/theme/image-registry';
import { getScreenHeight } from '#/theme/metrics';
import { AppText } from '#/widgets/AppText';
import { KeyIcon } from '#/widgets/icons/KeyIcon';
import { TintSlider } from './TintSlider';
import { AUTOMATIC, LEVELS, type Tint, type TintMode, tint, tintOf } from './tint';
import { ICON, styles } from './WindowSlideControl.styles';

/** Milliseconds after a press for which another one doesn't count. */
const PAUSE = 500;
/** Glass changes slowly: for so long the screen says that it does. */
const NOTICE = 4000;

/**
 * From the top down; the whole gradient is then faded by the level, from invisible at 0 to full at
 * the darkest.
 */
const SHADE = [color.black, color.blackOpacity75Percent, color.clear] as const;

/** The room's windows, and the one that is tinted: that for which the control was opened, or else the first. */
function useWindows(state: DrawerProps['state']) {
  // The zones don't matter here: their windows are joined into one list, in the zones' order.
  const windows = zonesOf(useAppSelector(roomGroups), (kind) => kind === 'window').flatMap(({ devices }) => devices);
  // `timeStampOpen` differs between openings, so opening the control again for the same device
  // still drops a choice made in between.
  const { deviceUid, timeStampOpen } = sheetParams(state);
  const [chosen, choose] = useState(deviceUid);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the time tells one opening from the next
  useEffect(() => choose(deviceUid), [deviceUid, timeStampOpen]);
  // Without a uid the first window is taken. A uid that the room doesn't have, or a room without
  // windows, gives undefined, and then nothing can be changed.
  const window = chosen ? windows.find(({ component_uid: uid }) => uid === chosen) : windows[0];
  return { windows, window, choose };
}

/**
 * Stands in until the room has told a state or something was chosen: the lowest level, set by
 * hand.
 */
const UNTOLD: Tint = { level: 0, isAutomatic: false };

/** What a window's tint is, as the room tells it, or else as it was chosen here. */
function useTint(window: RoomComponent | undefined, windows: readonly RoomComponent[]) {
  const states = useAppSelector(({ hub }) => hub.windowsState);
  const [chosen, setChosen] = useState(UNTOLD);
  const [isChanging, setChanging] = useState(false);
  // Every accepted change starts the time anew, so the notice goes 4000 ms after the last one, not
  // after the first.
  const [endNotice] = useState(() => lastOfBurst(NOTICE, () => setChanging(false)));
  // Created once and kept in state, because a new gate in each render would forget the press
  // before. For the same reason it must not read `window` or `windows` from around it: they would
  // stay those of the first render, so all it needs comes as arguments.
  const [gate] = useState(() =>
    firstOfBurst(PAUSE, (next: Tint, ...wish: Parameters<typeof tint>) => {
      // When `tint` gives a falsy result, neither the shown tint nor the notice changes.
      if (!tint(...wish)) return;
      setChosen(next);
      setChanging(true);
      endNotice();
    }),
  );

  // Where the room tells a tint, `chosen` is hidden, so the slider then moves only when the room
  // reports the new level.
  const shown = (window && tintOf(window.component_uid, states)) ?? chosen;

  // Takes the whole wish, level and mode together, so that each control passes on the part it
  // doesn't change.
  function change(next: Tint) {
    // Automatic wins over the level, which is then not sent but stays in `next` for the slider to
    // show. An index outside `LEVELS` falls back to the first.
    const mode: TintMode = next.isAutomatic ? AUTOMATIC : (LEVELS[next.level] ?? LEVELS[0]).mode;
    // `tint` gets the uids of all the windows besides that of the chosen one.
    const uids = windows.map(({ component_uid }) => component_uid);
    // Read at the time of the press, so the wish goes to the window that is on the screen.
    if (window) gate(next, window.component_uid, mode, uids);
  }
  return { ...shown, isChanging, change };
}

interface ChoiceProps {
  windows: RoomComponent[];
  /**
   * Undefined when none was found; then no window is marked as chosen.
   */
  window?: RoomComponent;
  choose: (uid: string) => void;
}

const WindowChoice = ({ windows, window, choose }: ChoiceProps) => (
  <ScrollView
    horizontal
    role="radiogroup"
    showsHorizontalScrollIndicator={false}
    style={styles.windows}
    contentContainerStyle={styles.windowsContent}
  >
    {windows.map((device) => {
      // Comparing the objects themselves works because `window` was taken from this same list.
      const isChosen = device === window;
      return (
        <TouchableOpacity
          key={device.component_uid}
          role="radio"
          aria-checked={isChosen}
          onPress={() => choose(device.component_uid)}
          style={[styles.window, !isChosen && styles.other]}
        >
          <KeyIcon iconType="Svg" icon="window" iconColor={color.white} size={ICON} />
          <AppText noTranslate upperCase numberLines={2} style={styles.windowName}>
            {device.name ?? ''}
          </AppText>
        </TouchableOpacity>
      );
    })}
  </ScrollView>
);

interface ModeProps {
  isAutomatic: boolean;
  /**
   * The control's background color, which fills the half that isn't chosen.
   */
  panel: string;
  onChange: (isAutomatic: boolean) => void;
}

/**
 * Two halves, manual first. Pressing the one already chosen calls `onChange` as well, and so sends
 * the mode again.
 */
const ModeChoice = ({ isAutomatic, panel, onChange }: ModeProps) => (
  <View role="radiogroup" style={styles.modes}>
    {[false, true].map((automatic) => {
      const isChosen = automatic === isAutomatic;
      return (
        <TouchableOpacity
          key={String(automatic)}
          role="radio"
          aria-checked={isChosen}
          onPress={() => onChange(automatic)}
          style={[styles.mode, { backgroundColor: isChosen ? color.white : panel }]}
        >
          <AppText color={isChosen ? color.black : color.white} style={styles.modeName}>
            {automatic ? 'SMART_WINDOWS_INTELLIGENCE' : 'SMART_WINDOWS_MANUAL'}
          </AppText>
        </TouchableOpacity>
      );
    })}
  </View>
);

/** Touches pass through it. */
function ChangingNotice() {
  // One value for the notice's whole life; a new one in each render would start again at 0.
  const [opacity] = useState(() => new Animated.Value(0));
  // The notice is mounted only while `isChanging` holds, so it fades in once for a run of changes,
  // and further presses in that time don't make it flicker.
  useEffect(() => glide(opacity, 1, 300), [opacity]);
  return (
    <Animated.View role="status" pointerEvents="none" style={[styles.notice, { opacity }]}>
      <View style={styles.noticeBox}>
        <AppText style={styles.noticeText}>SMART_WINDOWS_POPUP</AppText>
      </View>
    </Animated.View>
  );
}

/** How dark the room's smart windows are. */
export function WindowSlideControl({ navigation, state }: DrawerProps) {
  const { windows, window, choose } = useWindows(state);
  // The level stays meaningful in automatic mode: the slider is dimmed but can still be moved, and
  // doing so switches back to manual.
  const { level, isAutomatic, isChanging, change } = useTint(window, windows);
  // Subscribing to it draws the page anew when the phone is turned, which gives the slider its new
  // length. A screen height of 844 makes it about 301, of which the thumb can travel 237.
  const isLandscape = useAppSelector(({ metaInfo }) => metaInfo.isLandscape);
  const { panel } = useControlColors();
  // Serves as the heading over the glass and as the slider's label.
  const name = window?.name ?? '-';

  return (
    <ControlDrawer title={translate('SMART_WINDOWS')} navigation={navigation}>
      <ScrollView bounces={false} style={{ backgroundColor: panel }} contentContainerStyle={styles.page}>
        <WindowChoice windows={windows} window={window} choose={choose} />
        <View style={styles.glass}>
          <LinearGradient colors={SHADE} style={[styles.shade, { opacity: level / (LEVELS.length - 1) }]} />
          <Image source={imageRegistry.dotBg} contentFit="cover" style={[styles.shade, styles.dots]} />
          <AppText noTranslate role="heading" style={styles.name}>
            {name}
          </AppText>
          <View style={isAutomatic && styles.resting}>
            <TintSlider
              label={name}
              level={level}
              length={getScreenHeight(isLandscape) / 2.8}
              onChange={(next) => change({ level: next, isAutomatic: false })}
            />
          </View>
        </View>
        <View style={styles.lower}>
          <AppText style={styles.text}>SMART_WINDOWS_DESCRIPTION_1</AppText>
          <ModeChoice
            isAutomatic={isAutomatic}
            panel={panel}
            onChange={(automatic) => change({ level, isAutomatic: automatic })}
          />
          <AppText style={styles.text}>SMART_WINDOWS_DESCRIPTION_2</AppText>
        </View>
      </ScrollView>
      {isChanging && <ChangingNotice />}
    </ControlDrawer>
  );
}
