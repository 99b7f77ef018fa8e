import { type ReactNode, useEffect, useState } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { isCurrentlyPaired } from '#/core/pairing-state';
import { useChanged } from '#/core/screen-hooks';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { HubStatus } from '#/hub/HubStatus';
import { GetHubStatus, hubActions } from '#/hub/hub-slice';
import { sendCommand } from '#/hub/send-command';
import { isRoomControlListOpen } from '#/navigation/navigation-service';
import type { DrawerProps } from '#/navigation/screen-props';
import { onNetworkChange } from '#/platform/device/network';
import { AppText } from '#/widgets/AppText';
import { styles } from './ControlDrawer.styles';
import { useControlColors } from './control-colors';
import { DrawerHeader } from './DrawerHeader';

/** A new connection is mostly there before anybody could read that the old one is gone. */
const GRACE = 2000;

/** It stays true through all the attempts at a new connection. */
function useIsOffline() {
  const status = useAppSelector(GetHubStatus);
  const isHeard = status === 'CONNECTED' || status === 'ACTIVITY';
  const [isOffline, setOffline] = useState(false);
  useEffect(() => {
    if (isHeard) return;
    const timer = setTimeout(setOffline, GRACE, true);
    return () => {
      clearTimeout(timer);
      setOffline(false);
    };
  }, [isHeard]);
  return isOffline;
}

/** Is it the phone that has no network, or the room that doesn't answer? */
function Reason() {
  const [hasNetwork, setNetwork] = useState(true);
  useEffect(() => onNetworkChange((isConnected) => setNetwork(isConnected)), []);
  return <AppText style={styles.noticeText}>{hasNetwork ? 'ROOM_OUT_OF_REACH' : 'DEVICE_OFFLINE_DETAIL'}</AppText>;
}

/** What to do while the room can't hear us. It lies below the controls, so that none moves under a finger. */
export function OfflineNotice() {
  const isOffline = useIsOffline();
  const dispatch = useAppDispatch();
  if (!isOffline) return null;
  return (
    <View role="alert" style={styles.notice}>
      <Reason />
      <TouchableOpacity role="button" onPress={() => dispatch(hubActions.reConnectAws())} style={styles.retry}>
        <AppText style={styles.retryText}>RETRY</AppText>
      </TouchableOpacity>
    </View>
  );
}

interface Props extends Pick<DrawerProps, 'navigation'> {
  /** Shown as it is. */
  title: string;
  /** At the end of the header. */
  keys?: ReactNode;
  children: ReactNode;
}

/** The frame of every room control: its title, the way back, and how the link to the room is doing. */
export function ControlDrawer({ title, keys, navigation, children }: Props) {
  const { header, body } = useControlColors();

  // What the devices do now: the answers reach the store.
  useEffect(() => {
    sendCommand('QUERY');
  }, []);

  // Whoever has left the room, or was signed out, has nothing to control.
  useChanged(useAppSelector(isCurrentlyPaired), (isPaired) => {
    if (!isPaired) navigation.closeDrawer();
  });

  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={[styles.drawer, { backgroundColor: header }]}>
      <DrawerHeader title={title} isBack={isRoomControlListOpen(navigation)} onClose={navigation.goBack} keys={keys} />
      <HubStatus />
      <View style={[styles.body, { backgroundColor: body }]}>{children}</View>
      <OfflineNotice />
    </SafeAreaView>
  );
}
