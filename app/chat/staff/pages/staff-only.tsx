/*
 * Wraps a screen so that it renders for staff alone and otherwise goes back.
 */
import { type ComponentType, useEffect } from 'react';
import { isStaff } from '#/core/roles';
import { useAppSelector } from '#/core/state/store';
import type { Navigation } from '#/navigation/screen-props';

/** A screen that no guest sees, whatever led them there. */
export const staffOnly = <Props extends { navigation: Navigation }>(Screen: ComponentType<Props>) =>
  function StaffScreen(props: Props) {
    const { navigation } = props;
    const isAllowed = useAppSelector(isStaff);
    // Navigating is a side effect, so it waits until after the render; it also runs if the role is
    // lost later.
    useEffect(() => {
      if (!isAllowed) navigation.goBack();
    }, [isAllowed, navigation]);
    return isAllowed ? <Screen {...props} /> : null;
  };
