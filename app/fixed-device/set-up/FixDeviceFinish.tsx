import { usePreventRemove } from '@react-navigation/native';
import { useEffect } from 'react';
import { metaInfoActions } from '#/core/meta-info-slice';
import { useChanged } from '#/core/screen-hooks';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import { deepReplace } from '#/navigation/navigation-service';
import type { ScreenProps } from '#/navigation/screen-props';
import { AppText } from '#/widgets/AppText';
import { nextLabel, roomFacts } from './registration';
import { Facts, SetUpPage } from './SetUpPage';
import { styles } from './SetUpPage.styles';
import { useDeviceId } from './set-up-state';

/** The tablet belongs to its room; what it has to know as such comes with a launch. */
export function FixDeviceFinish({ navigation, route }: ScreenProps<'FixDeviceFinish'>) {
  const { device_name } = route.params ?? {};
  const dispatch = useAppDispatch();
  const { roomSelected, mobileSyncPayload } = useAppSelector(({ fixDevice }) => fixDevice);
  const isLaunching = useAppSelector(({ metaInfo }) => Boolean(metaInfo.mobileLaunchFetching));
  const uid = useDeviceId();

  // A tablet that has moved asks at once who stays in its new room.
  useEffect(() => {
    dispatch(metaInfoActions.fixedDeviceStatusRequest({ forceSend: true }));
  }, [dispatch]);

  function launch() {
    dispatch(metaInfoActions.isDisableDockClock(false));
    dispatch(metaInfoActions.requestMobileLaunch());
  }

  // What lies behind is done: the way back leads on as well.
  usePreventRemove(true, ({ data: { action } }) => {
    if (action.type !== 'GO_BACK' && action.type !== 'POP') navigation.dispatch(action);
    else if (!isLaunching) launch();
  });

  // However it ended: there is no other way out of here. What the last guest had open is closed with the wizard.
  useChanged(isLaunching, () => {
    if (!isLaunching) deepReplace('MainLobby');
  });

  return (
    <SetUpPage label="OK" isBusy={isLaunching} onPress={launch}>
      <AppText role="heading" numberLines={2} style={styles.title}>
        THANK_YOU_FOR_REGIS
      </AppText>
      <Facts
        facts={[
          [translate('HOTEL'), mobileSyncPayload?.property_information?.property_name ?? ''],
          ...roomFacts(roomSelected ?? {}),
          [device_name || nextLabel(null), uid],
        ]}
      />
      <AppText numberLines={2} style={styles.title}>
        IT_NOW_READY
      </AppText>
    </SetUpPage>
  );
}
