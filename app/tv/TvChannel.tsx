/*
 * Draws the channels of the store's current list and the current TV's inputs as one scrolling grid
 * of tiles, under a button that opens the category modal. A press builds a text command such as
 * `CHANNEL 5` and hands it to `send`. Whether the caller passes its own `send` decides more than
 * the route: it also selects the tile size, the text colours and the background.
 */
import { useState } from 'react';
import { ScrollView, TouchableOpacity, View } from 'react-native';
import { useAppSelector } from '#/core/state/store';
import { firstOfBurst } from '#/core/utils/press-gates';
import { sendCommand } from '#/hub/send-command';
import type { TvChannel as Channel } from '#/hub/tv-channels';
import { getCurrentLanguage, translate } from '#/i18n/translate';
import { navigate } from '#/navigation/navigation-service';
import { color } from '#/theme/color';
import { imageRegistry, type Picture } from '#/theme/image-registry';
import { getScreenHeight, metrics } from '#/theme/metrics';
import { hotelColor } from '#/theme/preset-looks';
import { typography } from '#/theme/typography';
import { AppButton, type ButtonPreset } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { commandOf } from './key-command';
import { styles } from './TvChannel.styles';
import { inputPicture, inputsOf, inputTitle, type TvInput } from './tv-inputs';

const PAUSE = 200;

interface Props {
  selectChannelBtnPreset?: ButtonPreset;
  /** A remote whose own page this is sends for it, and has the tiles in its own style. */
  send?: (command: string) => void;
}

const { icons } = metrics;
const OWN = { height: 100, picture: { width: 100, height: 50 } };
/**
 * Tiles are a tenth of the screen's height as measured at load: 80 on a screen 800 high.
 */
const SHARED = { height: getScreenHeight() / 10, picture: { width: icons.xxl, height: icons.larger } };

/** The hotel's channels by category, and the TV's inputs. */
export function TvChannel({ selectChannelBtnPreset = 'FULL_WIDTH_BUTTON', send: ownSend }: Props) {
  const tv = useAppSelector(({ hub }) => hub.currentTv);
  // The empty list is supplied outside the selector. Inside it, a new array on each run would look
  // like a changed value and cause needless renders.
  const channels = useAppSelector(({ hub }) => hub.currentChannels) ?? [];
  const category = useAppSelector(({ hub }) => hub.currentChannelCategory?.label) ?? '';
  const presets = useAppSelector(({ property }) => property.presets);
  // The initializer runs once per mount, so presses made across several renders pass through the
  // same gate.
  const [sharedSend] = useState(() => firstOfBurst(PAUSE, (command: string) => sendCommand(commandOf(command))));
  // A caller's `send` receives the raw text, without `commandOf` or the gate.
  const send = ownSend ?? sharedSend;

  // A brand's group replaces the default whole, so parts can be undefined. Solvera sets
  // `backgroundColor` and `listTextItem` but no `titleText`, hence the `?.` below.
  const { backgroundColor, titleText, listTextItem } = typography.style.tvChannel;
  const size = ownSend ? OWN : SHARED;
  const textColor = ownSend
    ? color.white
    : hotelColor(presets, 'app_home_list_item_subtitle_color', color.primary) || color.primary;

  // Without a command the tile is still drawn, but pressing it does nothing. `listTextItem` comes
  // last in the styles, so its colour wins over `textColor`.
  const tile = (name: string, picture: { source?: Picture; size: object }, command: string | undefined) => (
    <TouchableOpacity
      role="button"
      aria-label={name}
      onPress={() => command && send(command)}
      style={[styles.tile, { height: size.height }]}
    >
      <ImagesComponent source={picture.source} resizeMode="contain" style={picture.size} />
      <AppText
        noTranslate
        numberLines={2}
        style={[styles.tileText, { color: textColor }, ownSend ? null : listTextItem]}
      >
        {name}
      </AppText>
    </TouchableOpacity>
  );

  // The picture keeps the `OWN` size in both looks; only the tile's height follows `size`.
  const inputTile = (input: TvInput) =>
    tile(
      inputTitle(input, getCurrentLanguage()),
      { source: inputPicture(input), size: OWN.picture },
      `INPUT ${input.source}`,
    );
  // A channel without a number gets no command, and one without a picture address shows the
  // remote's image.
  const channelTile = ({ name = '', ch_no, picture }: Channel) =>
    tile(
      name,
      { source: picture?.url ? { uri: picture.url } : imageRegistry.tv_remote, size: size.picture },
      ch_no ? `CHANNEL ${ch_no}` : undefined,
    );

  // `source` tells the two kinds apart: an entry that has one becomes an input tile, any other a
  // channel tile.
  const grid = (entries: readonly (Channel & TvInput)[]) => (
    <View style={styles.grid}>
      {entries.map((entry, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two channels may share a number
        <View key={place} style={styles.cell}>
          {entry.source ? inputTile(entry) : channelTile(entry)}
        </View>
      ))}
    </View>
  );

  // A brand's background colour applies only without a caller's `send`; an empty one leaves the
  // picture. The button's text falls back to white when `titleText` has no colour, because the
  // empty string is falsy.
  return (
    <View style={styles.page}>
      {backgroundColor && !ownSend ? (
        <View style={[styles.ground, { backgroundColor }]} />
      ) : (
        <ImagesComponent source={imageRegistry.input_background} style={styles.ground} />
      )}
      <AppButton
        preset={selectChannelBtnPreset}
        label={category}
        accessibilityLabel={`${translate('CHANNEL_FILTER')}: ${category}`}
        noTranslateText
        uppercase
        size="85%"
        bgColor={color.transparent}
        textButtonColor={(!ownSend && String(titleText?.color ?? '')) || color.white}
        textStyle={ownSend ? undefined : titleText}
        activeOpacity={0.8}
        style={styles.category}
        onPress={() => navigate('TvChannelModal', { modalType: 'TvChannels', modalTitle: translate('CHANNEL_FILTER') })}
      />
      <ScrollView nestedScrollEnabled style={styles.list} contentContainerStyle={styles.listEnd}>
        {grid(channels)}
        {grid(inputsOf(tv, 'sources'))}
      </ScrollView>
    </View>
  );
}
