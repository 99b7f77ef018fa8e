/*
 * Puts together the rockers, the single keys and the switch between bodies and channels. The table
 * decides what stands in which column; the remote's state (body and isAtChannels) decides what is
 * lit, and presses go back to the remote that is passed down to each part. On the channels page a
 * bar for closing comes on top; on the controls page the grip moves below.
 */
import { TouchableOpacity, View } from 'react-native';
import { type TranslationKey, translate } from '#/i18n/translate';
import { theme } from '#/theme/theme';
import { typography } from '#/theme/typography';
import { AppText } from '#/widgets/AppText';
import { TvButton } from '#/widgets/TvButton';
import { showUnmuted } from '../key-command';
import type { Body, Remote } from '../remote';
import type { Key, Rocker } from '../remotes/remote-table';
import { TvRockerButton } from '../TvRockerButton';
import { styles } from './HandKeys.styles';
import { RoundKey } from './RoundKey';

const NAMES: Record<Rocker['verb'], Record<'up' | 'down', TranslationKey>> = {
  VOLUME: { up: 'VOLUME_UP', down: 'VOLUME_DOWN' },
  CHANNEL: { up: 'CHANNEL_UP', down: 'CHANNEL_DOWN' },
};

function RockerKey({ remote, of: rocker }: { remote: Remote; of: Rocker }) {
  const { sizes, colors, look } = remote;
  // Builds one half: for VOLUME and "up" it is named by VOLUME_UP and sends "VOLUME UP".
  const half = (way: 'up' | 'down') => ({
    name: translate(NAMES[rocker.verb][way]),
    face: rocker[way],
    onPress() {
      remote.send(`${rocker.verb} ${way.toUpperCase()}`);
      // The volume command ends a mute without a report from the TV, so the state is corrected
      // here, or the app would still take the TV for muted.
      if (rocker.unmutes) showUnmuted();
    },
  });
  return (
    <TvRockerButton
      width={sizes.rocker}
      text={translate(rocker.label)}
      up={half('up')}
      down={half('down')}
      iconSize={50}
      bgIconColor={colors.button}
      borderColor={colors.border}
      borderRadius={look.radius}
      animatedPressColor={look.ripple}
    />
  );
}

function HandKey({ remote, of: key }: { remote: Remote; of: Key }) {
  const { sizes, colors, look } = remote;
  const isDigits = key.does === 'show digits';
  // On the channels page the digits are out of sight, so the key isn't lit even though the body
  // may still be DIGITS.
  const isLit = isDigits && remote.body === 'DIGITS' && !remote.isAtChannels;
  return (
    <RoundKey
      remote={remote}
      of={key}
      width={isDigits ? sizes.digits : sizes.mute}
      bgIconColor={isLit ? look.digits.face : colors.button}
      iconColor={isLit ? look.digits.text : undefined}
      borderColor={colors.border}
      borderWidth={look.hand.ringWidth}
      plusTouchableWidth={sizes.key * 0.4}
      textStyle={look.hand.text ? { color: look.hand.text } : undefined}
    />
  );
}

/** Leads to the controls, the extras and the channels. */
function Switch({ remote }: { remote: Remote }) {
  const { sizes, colors, look, isAtChannels, body, table } = remote;
  // The name is translation key and React key at once; `isLit` also tells a screen reader which
  // tab is selected.
  const part = (name: Body | 'CHANNELS', isLit: boolean, onPress: () => void) => {
    const { face, text } = isLit ? look.lit : look.part;
    return (
      <TouchableOpacity
        key={name}
        role="tab"
        aria-selected={isLit}
        onPress={onPress}
        style={[styles.part, { backgroundColor: face, borderColor: colors.border }]}
      >
        <AppText
          noTranslate
          upperCase
          numberLines={1}
          style={[styles.partText, typography.style.tvControlButton.titleText, { color: text }]}
        >
          {translate(name)}
        </AppText>
      </TouchableOpacity>
    );
  };
  // While the digits show, neither body tab is lit, as DIGITS has no tab of its own; at the
  // channels their tab alone is.
  const bodyPart = (name: Body) => part(name, body === name && !isAtChannels, () => remote.show(name));
  return (
    <View
      role="tablist"
      style={[
        styles.switch,
        { height: sizes.key * 0.8, marginTop: sizes.key * 0.5, borderRadius: look.radius ?? sizes.key * 0.4 },
      ]}
    >
      {bodyPart('CONTROLS')}
      {table.extras && bodyPart('EXTRAS')}
      {part('CHANNELS', isAtChannels, remote.showChannels)}
    </View>
  );
}

/** The keys that are always at hand: below the controls, and above the channels. */
export function HandKeys({ remote }: { remote: Remote }) {
  const { sizes, colors, isAtChannels, table } = remote;
  const { key, width, height } = sizes;
  // Stands in the bar between the closing key and an empty view of the same width, and so in the
  // centre; on the controls page it goes below the switch.
  const grip = <View style={[styles.grip, { width: width * 0.4, height: key * 0.1 }]} />;
  // On the controls page the height is fixed: with a height of 800 and a key of 60 it is 340. On
  // the channels page and on Android tablets the content sets it.
  return (
    <View
      style={[
        { backgroundColor: colors.ground },
        isAtChannels || theme.isAndroidTablet ? null : { height: height / 2 - key },
      ]}
    >
      {isAtChannels && (
        <View style={[styles.bar, { height: key }]}>
          <TvButton
            aria-label={translate('CLOSE')}
            width={key}
            iconType="IonIcon"
            icon="md-close"
            iconSize={50}
            borderColor="transparent"
            onPress={remote.close}
          />
          {grip}
          <View style={{ width: key }} />
        </View>
      )}
      <View style={{ padding: width * 0.05 }}>
        <View style={styles.columns}>
          {table.hand.map((column) =>
            Array.isArray(column) ? (
              <View key={column[0]?.label} style={styles.column}>
                {column.map((of) => (
                  <HandKey key={of.label} remote={remote} of={of} />
                ))}
              </View>
            ) : (
              <RockerKey key={column.label} remote={remote} of={column} />
            ),
          )}
        </View>
        <Switch remote={remote} />
        {!isAtChannels && <View style={[styles.gripBelow, { marginTop: key * 0.3 }]}>{grip}</View>}
      </View>
    </View>
  );
}
