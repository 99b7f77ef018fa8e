/*
 * Starts another app from a node's link and falls back to a store when that fails. The platform
 * picks one of two routes, and a node without a link for the running platform does nothing. On iOS
 * the store address is built from an id, while on Android the link itself is passed on to the
 * store helper.
 */
import type { GuestServiceNode } from '#/core/service-tree';
import { openAndroidStore, openFirst, tellMissingApp } from '#/core/state/open-store';
import { platformName } from '#/platform/device/device';

/** App Store ids by the title that a hotel gives the app's node. */
const STORE_IDS: Record<string, string> = {
  'Trip Advisor': 'id284876795',
  Yelp: 'id284910350',
  'Open Table': 'id296581815',
  Orbitz: 'id403546234',
  Expedia: 'id427916203',
  AirBnB: 'id401626263',
  'What"s App': 'id310633997',
  Skype: 'id304878510',
  'We Chat': 'id414478124',
  Line: 'id443904275',
  Tango: 'id372513032',
  Viber: 'id382617920',
  'Google Voice': 'id318698524',
  'GOOGLE TRANSLATE': 'id414706506',
  DUOLINGO: 'id570060128',
  Seamless: 'id381840917',
  Grubhub: 'id302920553',
  FoodPanda: 'id758103884',
  Uber: 'id368677368',
  Lyft: 'id529379082',
  TRANSIT: 'id498151501',
  CITYMAPPER: 'id469463298',
  'XE Currency': 'id315241195',
  Tripit: 'id311035142',
  BLOOMBERG: 'id281941097',
  'Business Insider': 'id554260576',
  'TED Talks': 'id376183339',
  BBC: 'id364147881',
  'ABC News': 'id300255638',
  CNN: 'id331786748',
  'Press Reader': 'id313904711',
};

/**
 * The own-property test keeps a title such as "constructor" from finding something inherited; an
 * unknown title gives an empty id.
 */
export const checkAppId = (title = '') => (Object.hasOwn(STORE_IDS, title) ? STORE_IDS[title] : '') ?? '';

async function openOnIos(link: string, id: string) {
  // Without an id there is no store to offer, so a failed link leads straight to the missing-app
  // message.
  const store = id ? [`itms-apps://apps.apple.com/app/${id}`, `https://apps.apple.com/app/${id}`] : [];
  if (!(await openFirst(link, ...store))) tellMissingApp();
}

async function openOnAndroid(link: string) {
  if (!(await openFirst(link))) await openAndroidStore(link);
}

/** Starts the app that a node names, or leads to where it can be had. */
export async function openOutsideApp({ data, title }: GuestServiceNode) {
  const { ios_url, ios_app_id, android_intent_uri } = data?.action?.data ?? {};
  // An id on the node wins over the table, which depends on the exact spelling of the title.
  if (platformName === 'ios' && ios_url) await openOnIos(ios_url, ios_app_id || checkAppId(title));
  if (platformName === 'android' && android_intent_uri) await openOnAndroid(android_intent_uri);
}
