/*
 * Draws a TV remote from its table and turns presses into commands for the room. A press goes from
 * a part to remote.press, which sends the key's command, runs its local action, or both; commands
 * and typed numbers share one gate that drops presses in quick succession. The remote object,
 * built on each render, carries the state, sizes and actions that the parts work with. The keys
 * wait until the layout is known, and body picks which group of them stands above the channels.
 */
import { useEffect, useState } from 'react';
import { type LayoutChangeEvent, ScrollView, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import type { Presets } from '#/core/records';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { firstOfBurst } from '#/core/utils/press-gates';
import { findTvs } from '#/hub/find-devices';
import { type DeviceEntry, hubActions } from '#/hub/hub-slice';
import { sendCommand } from '#/hub/send-command';
import { navigate, openAudioControl } from '#/navigation/navigation-service';
import type { DrawerProps } from '#/navigation/screen-props';
import { platformName } from '#/platform/device/device';
import { color } from '#/theme/color';
import { getScreenHeight, getScreenWidth, metrics } from '#/theme/metrics';
import { BusyLayer } from '#/widgets/BusyLayer';
import { areZonesMuted, turnZones } from './amplifier-zones';
import { openDigitEntry } from './digit-entry';
import { commandOf, currentTvId, isOn, tvStateOf } from './key-command';
import { ChannelArea } from './parts/ChannelArea';
import { ControlKeys } from './parts/ControlKeys';
import { DigitKeys } from './parts/DigitKeys';
import { ExtraKeys } from './parts/ExtraKeys';
import { HandKeys } from './parts/HandKeys';
import { RemoteHeader } from './parts/RemoteHeader';
import type { Body, Remote } from './remote';
import { remoteColors } from './remotes/looks';
import { remoteSizes } from './remotes/remote-sizes';
import type { Doing, RemoteTable } from './remotes/remote-table';
import { styles } from './TvRemote.styles';
import { usePager } from './use-pager';

/** Milliseconds without a press after which the next one counts. */
const PAUSE = 200;

/**
 * Measured once when the module loads; how the device is held is added on each render as
 * isLandscape.
 */
const screen = { platform: platformName, isTablet: metrics.isTablet, long: getScreenHeight(), short: getScreenWidth() };

/** The drawer shows the audio page in the remote's place. */
const AUDIO_DELAY = 500;

/** A hotel shows a key by saying nothing of it, or by a plain yes. */
const isAllowed = (presets: Presets | null | undefined, gate?: string) =>
  !gate || Boolean(presets && (presets[gate] ?? true) === true);

/** Asks the room for its state and TVs, once. */
function useOpening({ isSilent, offersCasting }: RemoteTable) {
  const dispatch = useAppDispatch();
  const [tvs, setTvs] = useState<readonly DeviceEntry[]>([]);
  useEffect(() => {
    if (!isSilent) sendCommand('QUERY');
    if (offersCasting) dispatch(hubActions.requestCasting());
    // Until this runs tvs is empty, so the key for choosing a TV is missing from the first render.
    setTvs(findTvs());
  }, [isSilent, offersCasting, dispatch]);
  return tvs;
}

/** The remote's own place on the screen; nothing until it is known. */
function usePlace() {
  const [place, setPlace] = useState({ width: 1, height: 1 });
  function onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // A side reported as 0 is replaced by 70% of the screen's width or by its full height, so the
    // remote doesn't go on waiting for a size.
    setPlace({ width: layout.width || metrics.screenWidth * 0.7, height: layout.height || metrics.screenHeight });
  }
  // The starting width of 1 marks the place as unknown; a real one must be wider than 100.
  return { ...place, isKnown: place.width > 100, onLayout };
}

interface Props extends Pick<DrawerProps, 'navigation'> {
  table: RemoteTable;
  /** Something lies beneath to go back to. */
  canBack: boolean;
}

/** Every remote: its table says which keys it has and what they send. */
export function TvRemote({ table, navigation, canBack }: Props) {
  const tvs = useOpening(table);
  const { isKnown, onLayout, width, height } = usePlace();
  const colors = useAppSelector(remoteColors, shallowEqual);
  const state = useAppSelector(tvStateOf, shallowEqual);
  const areMuted = useAppSelector(areZonesMuted);
  const tv = useAppSelector(({ hub }) => hub.currentTv);
  const presets = useAppSelector(({ property }) => property.presets);
  const isLandscape = useAppSelector(({ metaInfo }) => metaInfo.isLandscape);
  const sizes = remoteSizes(table.factors, { ...screen, isLandscape }, width, height);
  // Page 0 is the view with the keys, sizes.page high; page 1 below it holds the hand keys and the
  // channels.
  const pager = usePager(sizes.page, height);
  const [body, setBody] = useState<Body>('CONTROLS');

  // useState runs its initializer once, so the gate and its memory of the last press outlive
  // renders. Made anew on each render, it would let quick presses through.
  const [send] = useState(() => firstOfBurst(PAUSE, (command: string) => sendCommand(commandOf(command))));
  // Kept in state too, because a half-typed number must survive a render. The callback holds on to
  // the first table, so a new table needs a new remote; TvControl sees to that by using the
  // table's name as the key.
  const [digits] = useState(() => openDigitEntry((number) => send(`${table.digits?.verb} ${number}`)));

  function show(next: Body) {
    // Scrolls back to the keys, as the new body would otherwise change out of sight above the
    // channels.
    pager.goTo(0);
    setBody(next);
  }

  const doings: Record<Doing, () => void> = {
    'choose TV': () => navigate('SelectTvModal'),
    'show digits'() {
      // Digits typed before are dropped unless the table keeps them. On a toggling table a second
      // press of the key leads back to CONTROLS.
      if (!table.digits?.isKept) digits.clear();
      show(table.digits?.isToggled && body === 'DIGITS' ? 'CONTROLS' : 'DIGITS');
    },
    'open audio'() {
      // The timer passes navigation on to openAudioControl as its argument.
      setTimeout(openAudioControl, canBack ? 0 : AUDIO_DELAY, navigation);
    },
    'mute zones': turnZones,
    'lift TV': () => navigate('TvLiftModal', { tvId: currentTvId(), label: tv?.label || 'TV' }),
  };

  /** Keys that are there only where they lead somewhere. */
  const uses: Partial<Record<Doing, boolean>> = {
    'choose TV': tvs.length > 1,
    'lift TV': Boolean(tv?.config.enable_tvlift),
  };

  const remote: Remote = {
    table,
    tv,
    tvs,
    colors,
    look: table.look(colors),
    sizes,
    body,
    isAtChannels: pager.isAtChannels,
    // For a gate named 'menu', { menu: null } shows the key, while { menu: 'true' } or missing
    // presets hide it. An action that uses doesn't list counts as available.
    isShown: ({ gate, does }) => isAllowed(presets, gate) && (!does || (uses[does] ?? true)),
    isOn: ({ command, does }) => (does === 'mute zones' ? areMuted : isOn(command, state)),
    send,
    press({ command, does, delay = 0 }) {
      if (command) send(command);
      if (does && delay) setTimeout(doings[does], delay);
      else if (does) doings[does]();
    },
    typeDigit: digits.add,
    show,
    showChannels: () => pager.goTo(1),
    close: navigation.goBack,
  };

  return (
    <View style={styles.remote} onLayout={onLayout}>
      {isKnown ? (
        <ScrollView
          ref={pager.list}
          bounces={false}
          overScrollMode="never"
          scrollEventThrottle={100}
          showsVerticalScrollIndicator={false}
          onScroll={pager.onScroll}
          style={{ backgroundColor: colors.ground }}
        >
          <View style={{ height: sizes.page, backgroundColor: remote.look.top }}>
            <RemoteHeader remote={remote} canBack={canBack} />
            {body === 'CONTROLS' && <ControlKeys remote={remote} />}
            {body === 'EXTRAS' && <ExtraKeys remote={remote} />}
            {body === 'DIGITS' && <DigitKeys remote={remote} />}
          </View>
          <View style={{ height, backgroundColor: remote.look.page }}>
            <HandKeys remote={remote} />
            <ChannelArea remote={remote} pager={pager} />
          </View>
        </ScrollView>
      ) : (
        <BusyLayer color={colors.busy} veil={color.blackOpacity40Percent} />
      )}
    </View>
  );
}
