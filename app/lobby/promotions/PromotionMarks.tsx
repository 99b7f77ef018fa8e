/*
 * Draws a row of tabs, one for a slide, that shows which slide is active and asks for another on a
 * tap. It keeps no state: the index comes in as active, goes out through onPress, and the parent
 * decides what moves.
 */
import { TouchableOpacity, View } from 'react-native';
import type { GuestServiceNode } from '#/core/service-tree';
import { theme } from '#/theme/theme';
import { styles } from './PromotionMarks.styles';

interface Props {
  /**
   * Their order must be that of the slides shown, since marks are matched by index; the ids serve
   * as keys and must differ.
   */
  slides: readonly GuestServiceNode[];
  active: number;
  /** At the block's foot without it. */
  top?: number;
  /** Dashes instead of dots. */
  isLine: boolean;
  activeColor: string;
  color: string;
  onPress: (index: number) => void;
}

const { lobbyLineWidth, lobbyLineHeight, lobbyDotWidth, lobbyDotPadding } = theme.lobby;
const line = { width: lobbyLineWidth, height: lobbyLineHeight };
/**
 * Half the width as radius makes the square a circle.
 */
const dot = { width: lobbyDotWidth, height: lobbyDotWidth, borderRadius: lobbyDotWidth / 2 };

/** One mark a slide; a tap goes there. */
export const PromotionMarks = ({ slides, active, top, isLine, activeColor, color, onPress }: Props) => (
  <View role="tablist" style={[styles.marks, top === undefined ? styles.atFoot : { top }]}>
    {slides.map(({ id, title }, index) => {
      const isActive = index === active;
      return (
        <TouchableOpacity
          key={id}
          role="tab"
          aria-label={title || String(index + 1)}
          aria-selected={isActive}
          hitSlop={{ top: 12, bottom: 12 }}
          onPress={() => onPress(index)}
          style={[styles.holder, { marginHorizontal: lobbyDotPadding }]}
        >
          <View
            style={[isLine ? line : dot, { backgroundColor: isActive ? activeColor : color }, !isActive && styles.rest]}
          />
        </TouchableOpacity>
      );
    })}
  </View>
);
