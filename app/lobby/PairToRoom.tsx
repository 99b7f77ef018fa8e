/*
 * Draws a row with a button to pair, a button to book, or both, in the lobby of a hotel or of the
 * brand. The isBrandLobby flag selects the presets, the colour lookup and the booking function
 * together, and it travels on to the pairing modal.
 */
import { View } from 'react-native';
import { config } from '#/core/config';
import { switchLevelPresets } from '#/core/levels';
import { isCurrentlyPaired } from '#/core/pairing-state';
import { useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import { lookOf } from '#/lobby/rows/lobby-look';
import { navigate } from '#/navigation/navigation-service';
import { metrics } from '#/theme/metrics';
import { buttonStylePreset } from '#/theme/preset-looks';
import { theme } from '#/theme/theme';
import { typography } from '#/theme/typography';
import { TaTextButton } from '#/widgets/TaTextButton';
import { bookWithBrand, handleBookNow } from './book-now';
import { styles } from './PairToRoom.styles';

interface Props {
  isBrandLobby?: boolean;
  book_now_url?: string;
  showBookNowButton?: boolean;
}

/**
 * A style that is not listed, such as RECTANGLE_BUTTON, ends up with a radius of 0 through the
 * `??` below.
 */
const CORNERS: Record<string, number> = {
  ROUNDED_BUTTON: metrics.doubleBaseMargin,
  SQUARE_ROUNDED_BUTTON: metrics.smallMargin,
};

const { buttonFontStyle, buttonUppercase } = typography.style;

/** For guests without a room: pair the phone with one, or book one. */
export function PairToRoom({ isBrandLobby, book_now_url, showBookNowButton }: Props) {
  const presets = useAppSelector((state) => (isBrandLobby ? switchLevelPresets(state) : state.property.presets));
  const isPaired = useAppSelector(isCurrentlyPaired);
  const borderRadius = CORNERS[useAppSelector(buttonStylePreset)] ?? 0;
  const canPair = Boolean(presets?.app_feature_pairingcode);
  // Stands after the hooks, because React needs the same hooks to run on each render. One
  // permitted button is enough to draw the row.
  if (isPaired || !(canPair || showBookNowButton)) return null;

  const look = lookOf(isBrandLobby, presets);
  const book = isBrandLobby ? bookWithBrand : handleBookNow;
  // The company app takes another background colour, but only in a hotel's lobby.
  const isOfCompany = config.enableCompanyApp && !isBrandLobby;
  const face = {
    minHeight: 40,
    borderRadius,
    borderWidth: 1,
    borderColor: look('app_home_color_secondary'),
    backgroundColor: look(isOfCompany ? 'app_row_promotion_cta_color' : 'app_home_color_primary'),
  };
  // A plain function that returns an element, not a component: one defined in here would be a new
  // type at each render and mount its button anew.
  const drawButton = (label: 'PAIR_TO_ROOM' | 'BOOK_NOW', colorKey: string, onPress: () => void) => (
    <TaTextButton
      uppercase={buttonUppercase}
      style={face}
      textStyle={[theme.title.normal, buttonFontStyle, { color: look(colorKey) }]}
      onPress={onPress}
    >
      {translate(label)}
    </TaTextButton>
  );

  return (
    <View style={styles.row}>
      {canPair &&
        drawButton('PAIR_TO_ROOM', 'app_home_pairing_text_color', () => navigate('PairToRoomModal', { isBrandLobby }))}
      {showBookNowButton && drawButton('BOOK_NOW', 'app_home_booking_text_color', () => book(book_now_url))}
    </View>
  );
}
