import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { startupActions } from '#/core/launch/startup-slice';
import { useAppDispatch } from '#/core/state/store';
import { AlertHost } from '#/platform/touch/alert';
import { styles } from './RootContainer.styles';
import { BusyOverlay } from './root-container/BusyOverlay';
import { useBackButton, useOrientation, usePush, useVoiceCommands } from './root-container/device-events';
import { useRoomLobby, useSplash } from './root-container/first-screen';
import { guestSendDataRequest } from './root-container/guest-hub-check';
import { useIdleClock } from './root-container/idle-clock';
import { LaunchNotice } from './root-container/LaunchNotice';
import { useLaunchRetry } from './root-container/launch-retry';
import { useChatError, usePopupMessage } from './root-container/messages';
import { useLockScreen, useRestartWatchdog, useRoomLight, useStatusReports } from './root-container/room-tablet';
import { useInterval } from './root-container/timers';
import { useWatchedState } from './root-container/watched-state';

interface RootContainerProps {
  /** The in-app alert banner. */
  banner: ReactNode;
  /** The navigation root. */
  children: ReactNode;
  /** Hears what a guest says through a voice shortcut. */
  onVoiceCommand?: (phrase: string) => void;
}

/** The one screen that stays as long as the app runs, and what the app does on its own while it does. */
export function RootContainer({ banner, children, onVoiceCommand }: RootContainerProps) {
  const dispatch = useAppDispatch();
  // Before anything is drawn, so that nothing starts busy with what an earlier run left unfinished.
  useState(() => dispatch(startupActions.startup()));

  const watched = useWatchedState();
  const { isInRoom, isStarted } = watched;

  useBackButton(watched);
  useOrientation(watched);
  usePush();
  useVoiceCommands(onVoiceCommand);

  useLaunchRetry(watched);
  useSplash(watched);
  useRoomLobby(watched);
  useStatusReports(watched);
  useRestartWatchdog(watched);
  useRoomLight(watched);
  useInterval(isStarted && !isInRoom, 300_000, guestSendDataRequest);

  usePopupMessage(watched);
  useChatError(watched);
  useLockScreen(watched);
  const touchCapture = useIdleClock(watched);

  return (
    <>
      {banner}
      <View style={styles.screen} {...touchCapture}>
        {children}
      </View>
      <BusyOverlay {...watched} />
      <LaunchNotice />
      <AlertHost />
    </>
  );
}
