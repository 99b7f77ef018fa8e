import { randomBytes } from '#/platform/random';
import { expo } from '../../../app.json';
import type { PlatformName } from './device';

export type { PlatformName };

const agent = navigator.userAgent;

/** The app knows two platforms; a browser counts as the one it runs on, and as Android elsewhere. */
export const platformName: PlatformName = /iPhone|iPad|iPod/.test(agent) ? 'ios' : 'android';
export const isBrowser: boolean = true;
export const osVersion = agent.match(/(?:OS|Android) ([\d_.]+)/)?.[1]?.replaceAll('_', '.') ?? 'web';
export const maker = '';

export const appVersion = expo.version;
export const buildNumber = 'web';
export const bundleId = 'web';

async function randomText(name: string) {
  // A phone on the hotel's network may come without https, where browsers have no `randomUUID`.
  const text = localStorage.getItem(name) ?? randomBytes(16).join('');
  localStorage.setItem(name, text);
  return text;
}

export const getUniqueId = () => randomText('deviceId');
export const getDeviceKey = () => randomText('deviceKey');
