/*
 * Wraps a single screen in a drawer navigator whose panel opens and closes by code, not by
 * swiping. The drawer's status decides which side the keyboard and screen readers may enter: Panel
 * is active while it is open, Covered while it is closed. Both are components of their own because
 * useDrawerStatus works only beneath the navigator.
 */
import {
  createDrawerNavigator,
  type DrawerContentComponentProps,
  type DrawerNavigationOptions,
  useDrawerStatus,
} from '@react-navigation/drawer';
import { type ComponentType, type ReactElement, type ReactNode, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { translate, useLanguage } from '#/i18n/translate';
import { isRTL } from '#/platform/direction';
import { clipped } from '#/platform/touch/clipped';
import { FocusArea } from './FocusArea';
import type { DrawerProps } from './screen-props';

const Drawer = createDrawerNavigator();

/**
 * Landscape gives 40 per cent, portrait and square 90: 1000 by 600 makes 400, and 400 by 800 makes
 * 360.
 */
export const drawerWidth = ({ width, height }: { width: number; height: number }) =>
  width * (width > height ? 0.4 : 0.9);

/**
 * Read once when the module loads, so a later change of direction doesn't move the drawers.
 */
const atStart = isRTL() ? 'right' : 'left';
const atEnd = isRTL() ? 'left' : 'right';

/** What a drawer holds is read when it first opens, and stays. */
function Panel({ navigation, children }: Pick<DrawerProps, 'navigation'> & { children: ReactNode }) {
  const isOpen = useDrawerStatus() === 'open';
  const [wasOpened, setOpened] = useState(isOpen);
  // Setting state while rendering makes React render again at once, so the content is there as the
  // panel opens. The condition ends the loop, and nothing sets the flag back.
  if (isOpen && !wasOpened) setOpened(true);
  return (
    <FocusArea isActive={isOpen} onEscape={navigation.closeDrawer}>
      {wasOpened && children}
    </FocusArea>
  );
}

function Covered({ children }: { children: ReactNode }) {
  const isOpen = useDrawerStatus() === 'open';
  return <FocusArea isActive={!isOpen}>{children}</FocusArea>;
}

interface SideDrawerProps {
  id: string;
  side: 'start' | 'end';
  Content: ComponentType<DrawerProps>;
  /** The one route that the drawer slides over, and its screen. */
  route: string;
  /**
   * Accepts a component whatever props it declares, hence the cast where it is handed to the
   * navigator.
   */
  screen: ComponentType<never>;
}

/** A panel that slides in over one screen, by code only. */
export function SideDrawer({ id, side, Content, route, screen }: SideDrawerProps) {
  useLanguage();
  const width = drawerWidth(useWindowDimensions());
  const screenOptions: DrawerNavigationOptions = {
    headerShown: false,
    drawerType: 'front',
    drawerPosition: side === 'start' ? atStart : atEnd,
    overlayColor: 'rgba(0,0,0,0.5)',
    overlayAccessibilityLabel: translate('CLOSE'),
    drawerStyle: { width, backgroundColor: 'transparent' },
    swipeEnabled: false,
  };
  // Content receives just the state and the navigation, not the descriptors that the navigator
  // also offers.
  const renderContent = ({ state, navigation }: DrawerContentComponentProps) => (
    <Panel navigation={navigation}>
      <Content state={state} navigation={navigation} />
    </Panel>
  );
  return (
    <View style={styles.area}>
      <Drawer.Navigator
        id={id}
        screenOptions={screenOptions}
        screenLayout={({ children }: { children: ReactElement }) => <Covered>{children}</Covered>}
        drawerContent={renderContent}
      >
        <Drawer.Screen name={route} component={screen as ComponentType<object>} />
      </Drawer.Navigator>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, ...clipped },
});
