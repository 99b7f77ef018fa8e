import { useEffect } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { getPresetByKey } from '#/core/presets';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { HubStatus } from '#/hub/HubStatus';
import { hubActions } from '#/hub/hub-slice';
import { isRoomControlListOpen } from '#/navigation/navigation-service';
import { type DrawerProps, sheetParams } from '#/navigation/screen-props';
import { OfflineNotice } from '#/room-control/ControlDrawer';
import { color } from '#/theme/color';
import { remoteFor } from './remotes/remotes';
import { styles } from './TvControl.styles';
import { TvRemote } from './TvRemote';

/** Shows the remote that was made for the current TV. */
function CurrentRemote({ navigation }: Pick<DrawerProps, 'navigation'>) {
  const layout = useAppSelector(({ hub }) => hub.currentTv?.config.remote_layout);
  const language = useAppSelector((state) => state.language.currentLanguage);
  const header = useAppSelector(({ property }) =>
    getPresetByKey(property.presets, null, 'app_top_nav_bg_color', color.primary),
  );
  const dispatch = useAppDispatch();
  const canBack = Boolean(isRoomControlListOpen(navigation));
  const remote = remoteFor(layout);

  // The channels have names in each language.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the request itself reads the language
  useEffect(() => {
    dispatch(hubActions.channelRequest());
  }, [language, dispatch]);

  return (
    <SafeAreaView edges={['top', 'bottom']} style={[styles.drawer, { backgroundColor: header }]}>
      <View style={styles.page}>
        <HubStatus />
        {remote && <TvRemote key={remote.name} table={remote} navigation={navigation} canBack={canBack} />}
      </View>
      <OfflineNotice />
    </SafeAreaView>
  );
}

/** The drawer keeps what it has shown; a remote begins anew each time it opens. */
export const TvControl = ({ navigation, state }: DrawerProps) => (
  <CurrentRemote key={sheetParams(state).timeStampOpen} navigation={navigation} />
);
