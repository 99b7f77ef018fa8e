/*
 * Draws the quick buttons on the right of the top bar. The store decides which of the requested
 * icons are shown; for each one `looks` gives the spoken name and the disc, `Content` the picture,
 * and `pressButton` the action. The chat button alone carries a count, and it is dimmed while its
 * press is pending, because its window opens after a delay.
 */
import { Image } from 'expo-image';
import { Text, TouchableOpacity, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { switchLevelPresets } from '#/core/levels';
import { getPresetByKey } from '#/core/presets';
import { useLastPress } from '#/core/screen-hooks';
import { useAppSelector } from '#/core/state/store';
import { spokenName } from '#/i18n/spoken-names';
import { translate } from '#/i18n/translate';
import { color } from '#/theme/color';
import { imageRegistry, type Picture } from '#/theme/image-registry';
import { metrics } from '#/theme/metrics';
import { Icon } from '#/widgets/icons/Icon';
import bill from '#/widgets/pictures/bill.svg';
import { MyRequestIcon } from './MyRequestIcon';
import { ownStyles, styles } from './TopBarButtons.styles';
import { type BarContext, CHAT_DELAY, pressButton } from './top-bar-actions';
import { roomControlButton, shownButtons, type TopBarButton, type TopBarIcon, unreadLiveChat } from './top-bar-buttons';

interface Look {
  /**
   * A function, so the text is looked up at each draw and not once when the module loads.
   */
  name: () => string;
  /**
   * Left out where `Content` has a case of its own that draws something else; a new button without
   * either would reach the default case with no icon name.
   */
  glyph?: string;
  /** Stands on a disc. */
  isRound?: boolean;
}

/**
 * The Record type makes the compiler ask for an entry here whenever a button is added to
 * `TopBarButton`.
 */
const looks: Record<TopBarButton, Look> = {
  'alert-mark': { name: () => translate('MEMBERSHIP_PAYMENT'), glyph: 'exclamation-triangle' },
  chat: { name: () => translate('MESSAGES'), glyph: 'comments', isRound: true },
  'search-hotel': { name: () => translate('SEARCH_HOTELS'), glyph: 'search-plus' },
  'edit-profile': { name: () => translate('SETTINGS'), glyph: 'gear' },
  'mobile-key': { name: () => translate('MOBILE_KEY'), isRound: true },
  'my-request': { name: () => translate('MY_REQUEST'), isRound: true },
  folio: { name: () => translate('BILLING_SUMMARY'), isRound: true },
  'room-control': { name: () => translate('ROOM_CONTROLS'), isRound: true },
  'open-browser': { name: () => translate('BROWSER'), glyph: 'globe' },
  share: { name: () => spokenName('share'), glyph: 'share-square-o' },
  'select-camera': { name: () => spokenName('switchCamera'), glyph: 'refresh', isRound: true },
  'close-button': { name: () => translate('CLOSE') },
  home: { name: () => translate('TV_HOME'), glyph: 'home', isRound: true },
};

const { small, medium, large } = metrics.icons;

interface Tinted {
  tint: string;
}

const Sign = ({ source, tint }: Tinted & { source: Picture }) => (
  <Image source={source} contentFit="contain" tintColor={tint} style={styles.sign} />
);

/** One kind of device has its own; several share the sliders. */
export function RoomControlSign({ tint }: Tinted) {
  // The selector hands back an object, so its fields are compared and not its identity.
  const { iconName } = useAppSelector(roomControlButton, shallowEqual);
  // Anything but a string is a picture already and is drawn as it is; the remaining names, apart
  // from 'fan', go to the icon font.
  if (typeof iconName !== 'string') return <Sign source={iconName} tint={tint} />;
  if (iconName === 'fan') return <Sign source={imageRegistry.fan} tint={tint} />;
  // The 'tv' glyph is drawn one point smaller than the rest.
  return <Icon name={iconName} size={iconName === 'tv' ? small - 1 : small} color={tint} />;
}

/**
 * The cases are the buttons that need a picture, another size or a fixed colour: the alert mark
 * stays red whatever the bar's tint.
 */
function Content({ button, tint }: Tinted & { button: TopBarButton }) {
  switch (button) {
    case 'alert-mark':
      return <Icon name={looks[button].glyph} size={medium} color="red" />;
    case 'mobile-key':
      return <Sign source={imageRegistry.mobileKeyIcon} tint={tint} />;
    case 'my-request':
      return <MyRequestIcon iconSize={small} iconColor={tint} />;
    case 'folio':
      return <Sign source={bill} tint={tint} />;
    case 'room-control':
      return <RoomControlSign tint={tint} />;
    case 'close-button':
      return <Icon type="ion-icon" name="ios-close" size={large} color={tint} />;
    default:
      return <Icon name={looks[button].glyph} size={small} color={tint} />;
  }
}

/** The colours that the row has of its own: the hotel's, or the brand's while there is no hotel. */
const useRowColors = () =>
  useAppSelector((state) => {
    // One set or the other, not a fallback key by key: once a hotel has presets, a colour missing
    // there isn't sought in the brand's, since the lookups below get undefined as their second
    // source.
    const presets = state.property.presets ?? switchLevelPresets(state);
    return {
      disc: getPresetByKey<string>(presets, undefined, 'app_home_top_nav_icon_background'),
      badge: getPresetByKey(presets, undefined, 'app_brand_menu_badge_highlight_color', color.primary),
      badgeText: getPresetByKey(presets, undefined, 'app_home_badge_number_text_color', color.secondary),
    };
  }, shallowEqual);

interface Props extends BarContext {
  icons?: readonly TopBarIcon[];
  tint: string;
}

export function TopBarButtons({ icons, tint, ...bar }: Props) {
  // The list is compared item by item, so a new array with the same buttons in the same order
  // causes no redraw.
  const buttons = useAppSelector((state) => shownButtons(icons, state), shallowEqual);
  const unread = useAppSelector(unreadLiveChat);
  const colors = useRowColors();
  // The callback is empty because the window is opened by the timer in `pressButton.chat`. Both
  // use CHAT_DELAY, so change them together, or the dimming and the opening drift apart.
  const chat = useLastPress<TopBarButton>(CHAT_DELAY, () => {});
  // Must stay below the hooks, which React needs to run in the same order at each render. The
  // blank keeps some width on the right when there is nothing to show.
  if (!buttons.length) return <View style={styles.blank} />;

  return (
    <View style={styles.row}>
      {buttons.map((button) => {
        const { name, isRound } = looks[button];
        // At 0 the label is the bare name and there is no badge; at 3 the label ends in "(3)" and
        // the badge shows 3.
        const count = button === 'chat' ? unread : 0;
        return (
          <TouchableOpacity
            key={button}
            role="button"
            aria-label={count ? `${name()} (${count})` : name()}
            aria-busy={button === chat.pressed}
            style={[styles.button, ownStyles[button], button === chat.pressed && styles.pressed]}
            onPress={() => {
              // Marks the button as pending; the next line starts the delayed opening itself, and
              // a further tap restarts that delay.
              if (button === 'chat') chat.press(button);
              pressButton[button](bar);
            }}
          >
            <View style={isRound && [styles.disc, { backgroundColor: colors.disc }]}>
              <Content button={button} tint={tint} />
            </View>
            {count > 0 && (
              <View style={[styles.badge, { backgroundColor: colors.badge }]}>
                <Text style={[styles.badgeText, { color: colors.badgeText }]}>{count}</Text>
              </View>
            )}
          </TouchableOpacity>
        );
      })}
    </View>
  );
}
