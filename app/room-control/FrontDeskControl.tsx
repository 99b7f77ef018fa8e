/*
 * Fills a control drawer with a single line that asks the guest to call the front desk. Which
 * control was meant shows only in the title, looked up by the drawer's name.
 */
import { View } from 'react-native';
import { type TranslationKey, translate } from '#/i18n/translate';
import { type DrawerProps, sheetParams } from '#/navigation/screen-props';
import { AppText } from '#/widgets/AppText';
import { ControlDrawer } from './ControlDrawer';
import { useControlColors } from './control-colors';
import { styles } from './FrontDeskControl.styles';

/**
 * Both kinds of window share one title; a name that isn't listed gets the general ROOM_CONTROLS.
 */
const TITLES: Partial<Record<string, TranslationKey>> = {
  'tv-remote': 'TV_REMOTE',
  temperature: 'TEMPERATURE',
  curtain: 'CURTAIN',
  fan: 'FAN',
  audio: 'VOLUME_CONTROLS',
  window: 'SMART_WINDOWS',
  'window-slide': 'SMART_WINDOWS',
};

/** Stands for the controls that the app doesn't have yet. */
export function FrontDeskControl({ navigation, state }: DrawerProps) {
  const { title } = useControlColors();
  const { drawerName = '' } = sheetParams(state);
  // The title is translated here because the drawer shows it as it is.
  return (
    <ControlDrawer title={translate(TITLES[drawerName] ?? 'ROOM_CONTROLS')} navigation={navigation}>
      <View style={styles.page}>
        <AppText color={title} style={styles.text}>
          PLEASE_CALL_FRONT_DESK
        </AppText>
      </View>
    </ControlDrawer>
  );
}
