/*
 * Merges the route tables of all features into one map from route name to component, which
 * navigators and preloading look up by name. A name without an entry still yields a component,
 * BeingPrepared, so a navigator can list a route that no feature has registered.
 */
import type { ComponentType } from 'react';
import { accountRoutes } from '#/account/routes';
import { chatRoutes } from '#/chat/routes';
import { coreRoutes } from '#/core/routes';
import { fixedDeviceRoutes } from '#/fixed-device/routes';
import { folioRoutes } from '#/folio/routes';
import { guestsRoutes } from '#/guests/routes';
import { hubRoutes } from '#/hub/routes';
import { languageRoutes } from '#/i18n/routes';
import { keysRoutes } from '#/keys/routes';
import { lobbyRoutes } from '#/lobby/routes';
import { loyaltyRoutes } from '#/loyalty/routes';
import { preCheckinRoutes } from '#/pre-checkin/routes';
import { profileRoutes } from '#/profile/routes';
import { propertyRoutes } from '#/property/routes';
import { requestsRoutes } from '#/requests/routes';
import { roomControlRoutes } from '#/room-control/routes';
import { shopRoutes } from '#/shop/routes';
import { spaRoutes } from '#/spa/routes';
import { tvRoutes } from '#/tv/routes';
import { widgetsRoutes } from '#/widgets/routes';
import { BeingPrepared } from './BeingPrepared';

/** Each screen asks for its own props; a navigator hands every screen its handle and its route. */
type Screens = Partial<Record<string, ComponentType<never>>>;

/**
 * Where two tables hold the same name, the one spread later wins without an error. The props are
 * typed as never so that components with different props fit into one map; screenOf casts them
 * back to what its caller expects.
 */
const screens: Screens = {
  ...accountRoutes,
  ...chatRoutes,
  ...coreRoutes,
  ...fixedDeviceRoutes,
  ...folioRoutes,
  ...guestsRoutes,
  ...hubRoutes,
  ...languageRoutes,
  ...keysRoutes,
  ...lobbyRoutes,
  ...loyaltyRoutes,
  ...preCheckinRoutes,
  ...profileRoutes,
  ...propertyRoutes,
  ...requestsRoutes,
  ...roomControlRoutes,
  ...shopRoutes,
  ...spaRoutes,
  ...tvRoutes,
  ...widgetsRoutes,
};

/**
 * Tells a registered screen from the fallback, which the result of screenOf alone doesn't show.
 */
export const hasScreen = (name: string) => name in screens;

/** The screen that a feature registers under the name. */
export const screenOf = <Props extends object>(name: string) =>
  (screens[name] ?? BeingPrepared) as ComponentType<Props>;
