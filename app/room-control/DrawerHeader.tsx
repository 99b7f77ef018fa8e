import type { ReactNode } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { brandIsRuvel } from '#/core/utils/brand-tests';
import { translate } from '#/i18n/translate';
import { isRTL } from '#/platform/direction';
import { AppText } from '#/widgets/AppText';
import { Icon } from '#/widgets/Icon';
import { useControlColors } from './control-colors';
import { GLYPH, styles } from './DrawerHeader.styles';

interface Props {
  /** Shown as it is. */
  title: string;
  /** Something lies beneath to go back to. */
  isBack?: boolean;
  /** At the header's end. */
  keys?: ReactNode;
  onClose: () => void;
}

const CHEVRON = isRTL() ? 'chevron-forward' : 'chevron-back';

export function DrawerHeader({ title, isBack, keys, onClose }: Props) {
  const { header, headerText } = useControlColors();
  return (
    <View style={[styles.header, { backgroundColor: header }]}>
      <TouchableOpacity
        role="button"
        aria-label={translate(isBack ? 'GO_BACK' : 'CLOSE')}
        onPress={onClose}
        style={styles.side}
      >
        <Icon type="ion-icon" name={isBack && !brandIsRuvel() ? CHEVRON : 'md-close'} size={GLYPH} color={headerText} />
      </TouchableOpacity>
      <AppText noTranslate role="heading" numberLines={1} color={headerText} style={styles.title} onPress={onClose}>
        {title}
      </AppText>
      <View style={keys ? styles.keys : styles.side}>{keys}</View>
    </View>
  );
}
