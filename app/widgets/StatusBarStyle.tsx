import { useEffect } from 'react';
import { StatusBar } from 'react-native';
import { shallowEqual } from 'react-redux';
import { metaInfoActions } from '#/core/meta-info-slice';
import { useScreenFocused } from '#/core/screen-hooks';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { platformName } from '#/platform/device/device';
import { type StatusBarProps, statusBarLook } from './status-bar-look';

interface Props extends StatusBarProps {
  /** A new value applies the look anew. */
  timeStamp?: unknown;
}

/** Transitions and other screens change the status bar as well: it is set again this long after each change. */
const AGAIN_AFTER = [1500, 3000];

/** Tells the store which screen is on top, and dresses the phone's status bar for it. Draws nothing. */
export function StatusBarStyle({ timeStamp: _, ...props }: Props) {
  const { screenName } = props;
  const dispatch = useAppDispatch();
  const isFocused = useScreenFocused();
  const isOnTop = useAppSelector((state) => isFocused && state.metaInfo.onScreenName === screenName);
  const { background, isHidden, content } = useAppSelector((state) => statusBarLook(props, state), shallowEqual);

  function apply() {
    if (platformName === 'android') StatusBar.setBackgroundColor(background);
    StatusBar.setHidden(isHidden);
    StatusBar.setBarStyle(content);
  }

  useEffect(() => {
    if (isFocused) dispatch(metaInfoActions.setScreenName(screenName));
  }, [isFocused, screenName, dispatch]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: at once only when the screen comes to the top
  useEffect(() => {
    if (isOnTop) apply();
  }, [isOnTop]);

  // After every drawing.
  useEffect(() => {
    if (!isOnTop) return;
    const timers = AGAIN_AFTER.map((delay) => setTimeout(apply, delay));
    return () => timers.forEach(clearTimeout);
  });

  return null;
}
