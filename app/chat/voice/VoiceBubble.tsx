/*
 * Draws one spoken message from the state of a player that is handed in, so bubbles given the same
 * player share one sound. A press calls the player, the player tells its subscribers, and the
 * bubble works out its icon, thumb and time anew from the snapshot. While the message is being
 * sent, a spinner takes the button's place.
 */
import { useSyncExternalStore } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { Id } from '#/core/records';
import { spokenName } from '#/i18n/spoken-names';
import { platformName } from '#/platform/device/device';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { typography } from '#/theme/typography';
import { AppText } from '#/widgets/AppText';
import { Icon } from '#/widgets/icons/Icon';
import { TaActivityIndicator } from '#/widgets/TaActivityIndicator';
import { BEEP } from './recorder';
import type { VoicePlayer } from './voice-player';
import { millisToMinutesAndSeconds } from './voice-time';

interface Props {
  id: Id;
  address: string;
  /** In milliseconds. */
  duration?: number;
  isSending?: boolean;
  player: VoicePlayer;
}

/** Android's recordings begin with the beep. */
const heard = (time: number) => (platformName === 'android' ? Math.max(0, time - BEEP) : time);

/** A spoken message: a button, how far it has been heard, and a time. */
export function VoiceBubble({ id, address, duration = 0, isSending, player }: Props) {
  // getState returns the same object until something changes, as this hook needs: a fresh object
  // at each call would make it render without end.
  const { playingId, currentPlayAudioId, currentAudioTime, maxDurationTime } = useSyncExternalStore(
    player.subscribe,
    player.getState,
  );
  const isPlaying = playingId === id;
  // currentPlayAudioId outlives a pause and an end, so the thumb stays where it stopped until
  // another message's timer first ticks.
  const time = currentPlayAudioId === id ? currentAudioTime : 0;
  // For a sound of 4.6 seconds the divisor is 4: at 2500 ms this gives 3 / 4 = 0.75, and at 4600
  // ms 5 / 4 is cut to 1. Before any sound has loaded it divides by 1.
  const share = Math.min(1, Math.round(time / 1000) / (maxDurationTime || 1));
  return (
    <View style={styles.row}>
      {isSending ? (
        <TaActivityIndicator show color={color.white} style={styles.busy} />
      ) : (
        <Pressable
          role="button"
          aria-label={spokenName(isPlaying ? 'pause' : 'play')}
          hitSlop={10}
          style={styles.button}
          onPress={() => (isPlaying ? player.pause() : player.play(id, address))}
        >
          <Icon name={isPlaying ? 'pause' : 'play'} size={24} color={color.white} />
        </Pressable>
      )}
      <View style={styles.slider}>
        <View style={styles.track} />
        <View style={[styles.thumb, { start: share * (styles.slider.width - styles.thumb.width) }]} />
      </View>
      <AppText noTranslate style={styles.time}>
        {millisToMinutesAndSeconds(time ? heard(time) : duration)}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: metrics.baseMargin, marginVertical: -8 },
  button: { width: 30, alignItems: 'center' },
  busy: { width: 30, transform: [{ scale: 0.7 }] },
  slider: { width: 100, height: 45, justifyContent: 'center' },
  track: { height: 3, borderRadius: 2, backgroundColor: color.white, opacity: 0.6 },
  thumb: { position: 'absolute', width: 14, height: 14, borderRadius: 7, backgroundColor: color.white },
  time: { minWidth: 34, fontFamily: typography.type.normal, fontSize: 14, color: color.white },
});
