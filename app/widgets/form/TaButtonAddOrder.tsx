/*
 * Draws a value between two buttons in a rounded frame and holds no state, so a new number appears
 * when the caller passes one. Brand and device settle the look: one brand spreads the parts evenly
 * and drops the rule below the value, and on an iPad it also gets a frame of its own and chevrons
 * of a fixed size. The label goes into the spoken names of the buttons and the value, so that
 * several controls on one screen can be told apart.
 */
import {
  type ColorValue,
  type GestureResponderEvent,
  type StyleProp,
  type TextStyle,
  TouchableOpacity,
  View,
} from 'react-native';
import { brandIsRuvel } from '#/core/utils/brand-tests';
import { isIpad } from '#/core/utils/device-tests';
import { translate } from '#/i18n/translate';
import { color } from '#/theme/color';
import { Icon } from '#/widgets/icons/Icon';
import { FieldText } from './parts/FieldText';
import { frameOf, glyphSize, styles, tabletGlyphSize } from './TaButtonAddOrder.styles';

interface Props {
  /** What is counted, for a screen reader. */
  label?: string;
  /**
   * A 0 is shown and spoken like other numbers; a missing text or an empty one leaves the value
   * blank and out of the spoken name.
   */
  text?: string | number;
  textStyle?: StyleProp<TextStyle>;
  /** "Icon" takes the glyphs from the first icon font. */
  iconType?: string;
  /**
   * Where chevrons are drawn, this name just decides that there is one, and the chevron's own name
   * is used. Elsewhere it goes to Icon as it is.
   */
  iconRemove?: string;
  iconAdd?: string;
  iconColorRemove?: ColorValue;
  iconColorAdd?: ColorValue;
  /** Of the rule below the value. */
  iconColor?: ColorValue;
  /**
   * It also settles the width: without it the frame takes half the screen's width, unless there
   * are chevrons. Passing a colour therefore changes the size as well.
   */
  borderColor?: ColorValue;
  /**
   * Has an effect only beside a borderColor and without chevrons.
   */
  isLandscape?: boolean;
  onPressRemoveOrder?: (event: GestureResponderEvent) => void;
  onPressAddOrder?: (event: GestureResponderEvent) => void;
  testID?: string;
}

/** A quantity between minus and plus. It only shows and reports: every tap reaches the caller, who keeps the limits. */
export function TaButtonAddOrder({
  label,
  text,
  textStyle,
  iconType,
  iconRemove,
  iconAdd,
  iconColorRemove = color.tvTextButtonGray,
  iconColorAdd = color.tvTextButtonGray,
  iconColor = color.tvTextButtonGray,
  borderColor,
  isLandscape = false,
  onPressRemoveOrder,
  onPressAddOrder,
  testID,
}: Props) {
  const isRuvel = brandIsRuvel();
  const hasChevrons = isRuvel && isIpad();
  // Anything but exactly "Icon", a missing iconType included, takes the second font.
  const glyph = { type: iconType === 'Icon' ? 'font-awesome' : 'ion-icon', size: glyphSize } as const;
  const chevron = { ...glyph, size: tabletGlyphSize };
  // For the label "Robe" this gives "Add, Robe" or "Remove, Robe", and the action alone where
  // there is no label.
  const named = (action: 'ADD' | 'REMOVE') => [translate(action), label].filter(Boolean).join(', ');
  // The tablet style comes last, so its width replaces the one that depends on the screen's
  // height.
  const buttonStyle = [styles.button, hasChevrons && styles.tabletButton];

  return (
    <View
      testID={testID}
      style={[
        styles.frame,
        frameOf({ borderColor, isLandscape, hasChevrons }),
        isRuvel && styles.evenly,
        { borderColor: borderColor ?? color.tvButtonBorder },
      ]}
    >
      <TouchableOpacity
        role="button"
        aria-label={named('REMOVE')}
        activeOpacity={0.8}
        style={buttonStyle}
        onPress={onPressRemoveOrder}
      >
        {hasChevrons && iconRemove ? (
          <Icon {...chevron} name="chevron-back-circle" color={iconColorRemove} />
        ) : (
          <Icon {...glyph} name={iconRemove} color={iconColorRemove} />
        )}
      </TouchableOpacity>
      <View style={[styles.value, { borderBottomColor: iconColor, borderBottomWidth: isRuvel ? 0 : 3 }]}>
        <FieldText
          aria-live="polite"
          aria-label={[label, text].filter((part) => part !== undefined && part !== '').join(', ')}
          style={[styles.text, textStyle]}
        >
          {text === undefined ? '' : String(text)}
        </FieldText>
      </View>
      <TouchableOpacity
        role="button"
        aria-label={named('ADD')}
        activeOpacity={0.8}
        style={buttonStyle}
        onPress={onPressAddOrder}
      >
        {hasChevrons && iconAdd ? (
          <Icon {...chevron} name="chevron-forward-circle" color={iconColorAdd} />
        ) : (
          <Icon {...glyph} name={iconAdd} color={iconColorAdd} />
        )}
      </TouchableOpacity>
    </View>
  );
}
