import { getWifiSSID } from '#/core/launch/launch-extras';
import type { Presets } from '#/core/records';
import { readBattery } from '#/platform/device/battery';
import { getDeviceName, getUptime } from '#/platform/device/device-facts';
import { getIpAddress, getWifiSignal } from '#/platform/device/network';
import { getNotificationStatus } from '#/platform/kits/notifications';

const twoDigits = (count: number) => String(count).padStart(2, '0');

/** "2 days 2 hours 07 minutes 03 seconds"; empty where the device doesn't tell. */
export function uptimeText(milliseconds?: number) {
  if (milliseconds === undefined) return '';
  const seconds = Math.floor(milliseconds / 1000);
  const minutes = Math.floor(seconds / 60);
  const hours = Math.floor(minutes / 60);
  const days = Math.floor(hours / 24);
  return `${days} days ${hours % 24} hours ${twoDigits(minutes % 60)} minutes ${twoDigits(seconds % 60)} seconds`;
}

/** Where the room's hub is, by its kind; empty without a hotel. */
export function hubAddress(presets?: Presets | null) {
  if (!presets) return '';
  const isSecondKind = Number.parseInt(String(presets.hub_version), 10) === 2;
  return String(
    isSecondKind ? (presets.hub2_iot_endpoint ?? '') : `${presets.hub_dns_name ?? ''}:${presets.hub_ssl_port ?? ''}`,
  );
}

/** What one fact can't tell must not keep the others back. */
const orNothing = (fact: Promise<string>) => fact.catch(() => '');

/** What a tablet tells of itself, each an empty text where it doesn't know. */
export async function readTabletFacts() {
  const [name, uptime, wifiName, wifiSignal, ipAddress, pushStatus, battery] = await Promise.all(
    [
      getDeviceName(),
      getUptime().then(uptimeText),
      getWifiSSID(),
      getWifiSignal(),
      getIpAddress(),
      getNotificationStatus(),
      readBattery().then(({ level }) => (level === undefined ? '' : `${level}%`)),
    ].map(orNothing),
  );
  return { name, uptime, wifiName, wifiSignal, ipAddress, pushStatus, battery };
}
