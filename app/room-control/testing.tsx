import { render } from '@testing-library/react';
import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import type { RoomComponent } from '#/hub/pairing/pairing-slice';
import type { DrawerProps, ScreenProps, SheetParams } from '#/navigation/screen-props';

const initialMetrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

/** For tests: draws a control or a sheet as the app does. */
export const show = (control: ReactNode, store: Store) =>
  render(
    <SafeAreaProvider initialMetrics={initialMetrics}>
      <Provider store={store}>{control}</Provider>
    </SafeAreaProvider>,
  );

/** What the drawer hands to the control that it shows. */
export const drawerProps = (drawerName: string, params: SheetParams = {}) =>
  ({
    navigation: { getState: () => ({ routes: [] }), goBack: vi.fn(), closeDrawer: vi.fn() },
    state: { routes: [{ params: { drawerName, ...params } }] },
  }) as unknown as DrawerProps;

/** What the sheet of one device gets. */
export const sheetProps = (device?: RoomComponent) =>
  ({ navigation: { goBack: vi.fn() }, route: { params: { device } } }) as unknown as ScreenProps<'LightControlModal'>;
