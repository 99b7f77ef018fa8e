import { useEffect, useRef, useState } from 'react';
import { guestChatActions } from '#/chat/guest/guest-chat-slice';
import { StartupComplete } from '#/core/launch/startup-slice';
import { openChatData } from '#/core/levels';
import { isFixedDevice, metaInfoActions, type NightBanner } from '#/core/meta-info-slice';
import { getPresetByKey } from '#/core/presets';
import { useChanged, useLastPress } from '#/core/screen-hooks';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { checkRangeTimeForDockClock } from '#/core/utils/time-windows';
import { onNetworkChange } from '#/platform/device/network';
import { color } from '#/theme/color';
import { Banner } from './Banner';

const NONE: NightBanner[] = [];
const BURST = 2000;
const COMES_BACK_AFTER = 8000;

/**
 * Messages for whoever is in the room, one after the other. Those of the night wait for the morning, or for somebody who
 * wakes the clock. One stays in the queue while it is shown, and so goes with the guest whom it is for.
 */
function useMessages(isInRoom: boolean) {
  const dispatch = useAppDispatch();
  const queue = useAppSelector(({ metaInfo }) => metaInfo.pushDataNightTime ?? NONE);
  const { dockClockShowed, insideNightTime, lockDevice } = useAppSelector(({ metaInfo }) => metaInfo);
  const [next] = queue;
  const [isWoken, setWoken] = useState(false);
  const wake = (isAsleep?: boolean) => setWoken(!isAsleep && Boolean(next));
  useChanged(dockClockShowed, wake);
  useChanged(insideNightTime, wake);
  useEffect(() => {
    if (!next) setWoken(false);
  }, [next]);

  // Whoever has found a lost tablet reads nothing of its guest's.
  const isShown = isInRoom && !lockDevice && (isWoken || !checkRangeTimeForDockClock());
  return {
    shown: isShown ? next : undefined,
    close: () => next && dispatch(metaInfoActions.removePushDataNightTime(next.id)),
  };
}

/** True while the banner about it is to be seen: it comes again and again until the network is back. */
function useBadNetwork(isInRoom: boolean) {
  const isWatching = useAppSelector(
    ({ brand, property }) =>
      isInRoom && Boolean((property.presets ?? brand.presets)?.app_feature_enable_fixeddevice_internet_detection_alert),
  );
  const isLost = useRef(false);
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    if (!isWatching) return;
    const stop = onNetworkChange((_, isInReach) => {
      isLost.current = !isInReach;
      if (!isInReach) setShown(true);
    });
    return () => {
      stop();
      isLost.current = false;
    };
  }, [isWatching]);
  function close() {
    setShown(false);
    if (isLost.current) setTimeout(() => setShown(true), COMES_BACK_AFTER);
  }
  return { isShown, close };
}

/** What a room's tablet tells by itself, above every screen. */
export function AppDropdownAlert() {
  const dispatch = useAppDispatch();
  const isInRoom = useAppSelector((state) => StartupComplete(state) && isFixedDevice(state));
  const { shown, close } = useMessages(isInRoom);
  const network = useBadNetwork(isInRoom);
  const background = useAppSelector(({ property }) =>
    getPresetByKey(property.presets, null, 'app_home_color_primary', color.primary),
  );
  const { press: openChat } = useLastPress(BURST, () => {
    const chat = openChatData();
    if (Object.values(chat).every(Boolean)) dispatch(guestChatActions.requestOpenChatWindow(chat));
  });

  const isMessageShown = Boolean(shown);
  useChanged(isMessageShown, () => {
    if (isMessageShown && network.isShown) network.close();
  });

  if (shown)
    return (
      <Banner
        key={shown.id}
        title={shown.title ?? ''}
        text={shown.detail ?? ''}
        background={background}
        onPress={() => {
          openChat(true);
          close();
        }}
        onClose={close}
      />
    );
  if (!network.isShown) return null;
  return (
    <Banner
      key="network"
      title="Internet Connection"
      text="Bad Internet Connection Detected"
      background={color.facebookBlue}
      onClose={network.close}
    />
  );
}
