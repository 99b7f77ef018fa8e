/*
 * Nests five side drawers around the main stack and puts the result into a stack with the pop-up
 * and the other signed-in modals. Each drawer has a single route, whose screen is the next drawer
 * inwards, from MyRequestDetail down to LeftDrawer and then MainStacks. Content learns what to
 * show from the navigation state that its drawer passes in. The route name MyRequestDetail is also
 * looked for in find-screen.ts, so the two must agree.
 */
import { useDrawerStatus } from '@react-navigation/drawer';
import type { ComponentType } from 'react';
import { SideDrawer } from './drawer';
import { lazyScreen } from './lazy-screen';
import { MainStacks } from './MainStacks';
import { SIGNED_IN_MODALS } from './route-names';
import { screenOf } from './routes';
import { type DrawerProps, sheetParams } from './screen-props';
import { modalSettings, Stack, screensFor, stackSettings } from './stack';

interface RequestListProps extends DrawerProps {
  isDrawerOpen: boolean;
}

interface RequestDetailProps extends RequestListProps {
  orderHistoriesPayloadItem: object;
}

const LeftDrawer = lazyScreen(() => import('#/navigation/left-menu/LeftDrawer').then((m) => m.LeftDrawer));
const RequestDetail = screenOf<RequestDetailProps>('MyRequestDetail');
const RequestList = screenOf<RequestListProps>('MyRequest');

/** The request list leaves the chosen request on the route that its own drawer shows, one level down. */
function chosenRequest(state: DrawerProps['state']) {
  // Here routes[0] is MyRequest, and routes[0] of its nested state is RoomControl, whose params
  // hold the request. A nested navigator that hasn't reported its state yet gives an empty object.
  const params: { orderHistoriesPayloadItem?: object } = state.routes[0]?.state?.routes[0]?.params ?? {};
  return params.orderHistoriesPayloadItem ?? {};
}

/** Begins anew each time it opens. */
function RequestDetailContent(props: DrawerProps) {
  // Returning null unmounts the detail, so nothing it held locally survives until the next
  // opening.
  if (useDrawerStatus() !== 'open') return null;
  return <RequestDetail {...props} orderHistoriesPayloadItem={chosenRequest(props.state)} isDrawerOpen />;
}

/**
 * Unlike the detail, the list stays mounted while its drawer is closed and is told about it
 * through isDrawerOpen.
 */
const RequestListContent = (props: DrawerProps) => (
  <RequestList {...props} isDrawerOpen={useDrawerStatus() === 'open'} />
);

/** `drawerName` → the sheet it shows. */
const sheets: Partial<Record<string, ComponentType<DrawerProps>>> = {
  'tv-remote': screenOf('TvControl'),
  temperature: screenOf('TemperatureControl'),
  lighting: screenOf('LightControl'),
  curtain: screenOf('CurtainControl'),
  fan: screenOf('FanControl'),
  audio: screenOf('AudioControl'),
  window: screenOf('WindowControl'),
  'window-slide': screenOf('WindowSlideControl'),
};

function RoomControlContent(props: DrawerProps) {
  // One drawer serves all the room controls: the params name the sheet, for example "fan" for
  // FanControl. A missing or unlisted name shows nothing.
  const { drawerName = '' } = sheetParams(props.state);
  const Sheet = sheets[drawerName];
  return Sheet ? <Sheet {...props} /> : null;
}

// Each drawer slides over everything that stands below it here.

const MyRequestDetailDrawer = () => (
  <SideDrawer
    id="MyRequestDetail"
    side="end"
    Content={RequestDetailContent}
    route="MyRequest"
    screen={MyRequestDrawer}
  />
);

/**
 * Used above before it is defined, which works because the name is read only when the outer drawer
 * renders, after the whole module has run.
 */
const MyRequestDrawer = () => (
  <SideDrawer id="MyRequest" side="end" Content={RequestListContent} route="RoomControl" screen={RoomControlDrawer} />
);

const RoomControlDrawer = () => (
  <SideDrawer
    id="RoomControl"
    side="end"
    Content={RoomControlContent}
    route="RoomControlList"
    screen={RoomControlListDrawer}
  />
);

const RoomControlListDrawer = () => (
  <SideDrawer
    id="RoomControlList"
    side="end"
    Content={screenOf('RoomControlList')}
    route="LeftDrawerStack"
    screen={LeftMenuDrawer}
  />
);

const LeftMenuDrawer = () => (
  <SideDrawer id="LeftDrawer" side="start" Content={LeftDrawer} route="MainStack" screen={MainStacks} />
);

/** The signed-in app. */
export const DrawerStacks = () => (
  <Stack.Navigator id="DrawerStack" {...stackSettings}>
    <Stack.Screen name="MyRequestDetail" component={MyRequestDetailDrawer} />
    <Stack.Screen
      name="PopupMessage"
      component={screenOf('PopupMessage')}
      options={{
        animation: 'fade',
        // Progress runs from 0 to 1 as the card comes in, so it can serve as the opacity directly.
        cardStyleInterpolator: ({ current }) => ({ cardStyle: { opacity: current.progress } }),
      }}
    />
    <Stack.Group {...modalSettings}>{screensFor(SIGNED_IN_MODALS)}</Stack.Group>
  </Stack.Navigator>
);
