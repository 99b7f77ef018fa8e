/*
 * Draws the rows of a wheel in a scrolling list and ties their look to its offset. The caller's
 * hook owns the offset and the handlers; each row turns its own stretch of that offset into
 * opacity and scale, so scrolling restyles rows without a new render. A press is told by index,
 * and what it means is left to the caller.
 */
import { Animated, Pressable, View } from 'react-native';
import { translate } from '#/i18n/translate';
import { isRTL } from '#/platform/direction';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { typography } from '#/theme/typography';
import { AppText } from '#/widgets/AppText';
import { Icon } from '#/widgets/icons/Icon';
import { emphasis, type WheelRow } from './explorer-rows';
import type { useWheel } from './use-wheel';
import { styles } from './Wheel.styles';

/**
 * Only hotels have a second line. A country without a name still gets a text, so its button can be
 * seen and read aloud.
 */
function textsOf(row: WheelRow) {
  switch (row.kind) {
    case 'home':
      return { name: translate('LOBBY_HEADER', { brandShortName: translate('BRAND_SHORT_NAME') }) };
    case 'back':
      return { name: translate('PREVIOUS_LIST') };
    case 'country':
      return { name: row.country.name || 'UNKNOWN' };
    case 'hotel':
      return { name: row.hotel.name, subtitle: row.hotel.subtitle };
  }
}

interface WheelProps {
  /**
   * Must be made with the same row height and number of rows as are passed here, or the wheel
   * rests between rows.
   */
  wheel: ReturnType<typeof useWheel>;
  rows: readonly WheelRow[];
  rowHeight: number;
  /** Of the screen. */
  width: number;
  /** The row that it begins with; the first one unless it is given. */
  start?: number;
  /** The other wheel lies beside the screen. */
  isInFront: boolean;
  onPress: (row: number) => void;
}

const { textListStyle } = typography.style.exploreScroller;

/** Rows to turn; the one in front stands out. */
export function Wheel({ wheel, rows, rowHeight, width, start, isInFront, onPress }: WheelProps) {
  const cap = metrics.isTablet ? 48 : 28;
  // The name takes a twelfth of the width up to the cap. A phone 390 wide gets 28 for the name and
  // about 17.7 for the subtitle; at 844 the subtitle would pass the cap and falls to 14.
  const size = Math.min(width / 12, cap);
  const small = width / 22 > cap ? cap - 14 : width / 22;

  function drawRow(row: WheelRow, index: number) {
    const { name, subtitle } = textsOf(row);
    // For row 2 at a height of 40 the range is 40, 80, 120, 160: whole at 80, gone at 160.
    const { inputRange, opacity, chevron, scale } = emphasis(index, rows.length, rowHeight);
    // Clamped, because rows far from the front would otherwise run on past the ends of the range,
    // to opacities below 0 or above 1.
    const follow = (outputRange: number[]) =>
      wheel.place.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
    return (
      <Pressable
        key={index}
        role="button"
        tabIndex={isInFront ? 0 : -1}
        aria-label={[name, subtitle].filter(Boolean).join(', ')}
        onPress={() => onPress(index)}
        style={({ pressed }) => [styles.row, { height: rowHeight }, pressed && styles.pressed]}
      >
        <Animated.View style={{ opacity: follow(opacity) }}>
          <Animated.View
            style={[styles.line, isRTL() && styles.fromRight, { transform: [{ scale: follow(scale(size, 6)) }] }]}
          >
            <AppText
              noTranslate
              numberLines={1}
              style={[styles.name, textListStyle, { fontSize: size, lineHeight: size * 1.1 }]}
            >
              {name}
            </AppText>
            {row.kind !== 'back' && (
              <Animated.View style={{ opacity: follow(chevron) }}>
                <Icon
                  type="ion-icon"
                  name={isRTL() ? 'chevron-back-circle-outline' : 'chevron-forward-circle-outline'}
                  size={size * 0.8}
                  color={color.white}
                />
              </Animated.View>
            )}
          </Animated.View>
          {subtitle && (
            <Animated.View
              style={[styles.line, isRTL() && styles.fromRight, { transform: [{ scale: follow(scale(small, 2)) }] }]}
            >
              <AppText noTranslate numberLines={1} style={[styles.name, { fontSize: small, lineHeight: small * 1.1 }]}>
                {subtitle}
              </AppText>
            </Animated.View>
          )}
        </Animated.View>
      </Pressable>
    );
  }

  // The starting row is turned to once the content has a size, as there is nothing to scroll
  // before that. The empty view at the end leaves room for the last row to reach the front.
  return (
    <Animated.ScrollView
      {...wheel.list}
      onContentSizeChange={() => start && rows.length > start && wheel.turnTo(start)}
      aria-hidden={!isInFront}
      decelerationRate="fast"
      showsVerticalScrollIndicator={false}
      style={[styles.wheel, { width }]}
      contentContainerStyle={styles.rows}
    >
      {rows.map(drawRow)}
      <View style={{ height: Math.max(metrics.screenHeight, metrics.screenWidth) / 2 - rowHeight }} />
    </Animated.ScrollView>
  );
}
