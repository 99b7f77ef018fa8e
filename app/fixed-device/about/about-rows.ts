/*
 * Turns the store's state and the facts read from the tablet into labelled lines of text for the
 * About screen. Nothing is fetched here: a value that isn't known yet becomes a dash in the
 * advanced rows, and the caller builds the rows again when more arrives.
 */
import { config } from '#/core/config';
import { isCurrentlyPaired } from '#/core/pairing-state';
import { currentState } from '#/core/state/store';
import { existLanguage } from '#/i18n/exist-language';
import { type TranslationKey, translate } from '#/i18n/translate';
import { appVersion, buildNumber, bundleId, platformName } from '#/platform/device/device';
import { hubAddress, type readTabletFacts } from '../care/tablet-facts';
import { GetMdmDeviceId } from './device-management-slice';

export interface AboutRow {
  /**
   * Translation key, list key and the name under which a press handler is looked up, so changing
   * one affects all three uses.
   */
  id: TranslationKey;
  /** Where the label is another than the translation of `id`. */
  label?: string;
  value: string;
}

/** What the tablet itself tells, as soon as it has been asked. */
export type TabletFacts = Partial<Awaited<ReturnType<typeof readTabletFacts>>> & { uid?: string };

export function basicRows({ metaInfo } = currentState()): AboutRow[] {
  // Before registration both parts are empty and the value is a bare "/"; room 12 without a type
  // gives "12/".
  const { room_number = '', room_type = '' } = metaInfo.fixedDeviceInfo ?? {};
  return [
    {
      id: 'ROOM_NUMBER',
      label: `${translate('ROOM_NUMBER')} / ${translate('ROOM_TYPE')}`,
      value: `${room_number}/${room_type}`,
    },
    { id: 'APP_VERSION', value: `${appVersion}-${config.commitCount} (${buildNumber})` },
  ];
}

/**
 * A missing time and 0 both read "Never"; other times follow the app's language.
 */
const timeText = (time?: number) => (time ? new Date(time).toLocaleString(existLanguage()) : 'Never');

/** For whoever has the passcode. */
export function advancedRows(facts: TabletFacts, state = currentState()): AboutRow[] {
  const { metaInfo, hub, property } = state;
  const { fixedDeviceInfo: registration, internetOn } = metaInfo;
  const { latitude, longitude, actions } = property.info ?? {};
  // Made into text here because false would turn into a dash below, whereas "false" is shown. Off
  // Android, or before the connection is known, it stays empty.
  const isOnline = platformName === 'android' && internetOn !== undefined ? String(internetOn) : '';
  // Without a registration this is undefined and ends as a dash, not as "Checked Out".
  const checkIn = registration && (registration.room_checkin ? 'Checked In' : 'Checked Out');
  // The order here is the order on the screen. Values may be of different types or absent, as the
  // last step makes them text.
  const rows: [TranslationKey, unknown][] = [
    ['INTERNET_CONNECTIVITY', isOnline],
    ['TALVEN_SERVER', ''],
    ['MANAGEMENT_SERVER', ''],
    ['HUB_STATUS', hub.hubState],
    ['LAST_CONNECTION', timeText(hub.hubLastConnectedTime)],
    ['DEVICE_NAME', registration?.device_name],
    ['PUSH_NOTIF_STATUS', facts.pushStatus],
    ['PAIRING_STATUS', isCurrentlyPaired(state) ? 'Paired' : 'Not Paired'],
    ['CHECKIN_STATUS', checkIn],
    ['BATTERY_STATUS', facts.battery],
    ['DEVICE_UPTIME', facts.uptime],
    ['WIFI_SIGNAL', facts.wifiSignal],
    ['APP_NAME', bundleId],
    ['APP_BRAND', actions?.brand_id],
    ['LATITUDE', latitude && longitude ? `${latitude}, ${longitude}` : ''],
    ['DEVICE_UID', facts.uid],
    ['MDM_DEVICE_ID', GetMdmDeviceId(state)],
    ['WIFI_SSID', facts.wifiName],
    ['WIFI_IP', facts.ipAddress],
    ['WIFI_MAC', ''],
    ['HUB_URL', hubAddress(property.presets)],
  ];
  // Empty values become "-", so a row keeps its place. The latitude row carries both coordinates
  // and therefore needs a joined label, such as "Latitude/Longitude".
  return rows.map(([id, value]) => ({
    id,
    ...(id === 'LATITUDE' && { label: `${translate('LATITUDE')}/${translate('LONGITUDE')}` }),
    value: value ? String(value) : '-',
  }));
}
