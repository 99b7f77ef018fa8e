import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { translate } from '#/i18n/translate';
import { color as palette } from '#/theme/color';
import { AppButton } from '../AppButton';
import { AppText } from '../AppText';
import { TaActivityIndicator } from '../TaActivityIndicator';
import { styles } from './WebPage.styles';

/** From then on a guest wants to know that it still goes on, and how to leave. */
const PATIENCE = 8000;

interface Props {
  color?: unknown;
  /** Offered when it takes long: a page without bars has no other way back. */
  onLeave?: () => void;
  /** Shows nothing before it takes long. */
  isQuiet?: boolean;
}

/** Lies over the page, which can be used beneath it. */
export function Waiting({ color, onLeave, isQuiet }: Props) {
  const [isLate, setLate] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View style={styles.waiting}>
      <TaActivityIndicator show={isLate || !isQuiet} color={String(color || palette.primary)} />
      {isLate && onLeave && (
        <>
          <AppText noTranslate role="status" style={styles.patience}>
            {translate('BYPASS_TAKING_LONGER')}
          </AppText>
          <AppButton
            preset="ROUNDED_BUTTON_OUTLINED_CURVE"
            noTranslateText
            label={translate('GO_BACK')}
            textStyle={styles.leave}
            onPress={onLeave}
          />
        </>
      )}
    </View>
  );
}
