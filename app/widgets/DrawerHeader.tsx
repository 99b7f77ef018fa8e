/*
 * Draws a bar with a leading button, a title and optional keys at the end. The leading button
 * calls `onClose` whether it goes back or closes; `isBack` changes just its label and glyph.
 * Without keys an empty box as wide as the button takes their place, which keeps the title
 * centred.
 */
import type { ReactNode } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { brandIsRuvel } from '#/core/utils/brand-tests';
import { translate } from '#/i18n/translate';
import { isRTL } from '#/platform/direction';
import { AppText } from '#/widgets/AppText';
import { Icon } from '#/widgets/icons/Icon';
import { GLYPH, styles } from './DrawerHeader.styles';

export interface DrawerHeaderProps {
  /** Shown as it is. */
  title: string;
  /** Something lies beneath to go back to. */
  isBack?: boolean;
  /** At the header's end. */
  keys?: ReactNode;
  onClose: () => void;
}

interface Look {
  color?: string;
  textColor?: string;
  onTitlePress?: () => void;
}

/**
 * Back points to the right in a right-to-left layout. The direction is read once, when the module
 * loads.
 */
const CHEVRON = isRTL() ? 'chevron-forward' : 'chevron-back';

/** The top of what slides in from a side. */
export const DrawerHeader = ({ title, isBack, keys, onClose, ...look }: DrawerHeaderProps & Look) => (
  <View style={[styles.header, { backgroundColor: look.color }]}>
    <TouchableOpacity
      role="button"
      aria-label={translate(isBack ? 'GO_BACK' : 'CLOSE')}
      onPress={onClose}
      style={styles.side}
    >
      <Icon
        type="ion-icon"
        name={isBack && !brandIsRuvel() ? CHEVRON : 'md-close'}
        size={GLYPH}
        color={look.textColor}
      />
    </TouchableOpacity>
    <AppText
      noTranslate
      role="heading"
      numberLines={1}
      color={look.textColor}
      style={styles.title}
      onPress={look.onTitlePress}
    >
      {title}
    </AppText>
    <View style={keys ? styles.keys : styles.side}>{keys}</View>
  </View>
);
