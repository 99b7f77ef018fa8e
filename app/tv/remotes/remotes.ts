import { acentic } from './acentic';
import { algardata } from './algardata';
import { heroApps, heroAppsAmp, heroAppsAmpVeyla, heroAppsVeyla } from './heroapps';
import { mvi } from './mvi';
import { razuve } from './razuve';
import type { RemoteTable } from './remote-table';
import { sonifi } from './sonifi';
import { zazad, zazadRuvel } from './zazad';

/** `remote_layout` → the remote made for that kind of TV. */
const REMOTES: Partial<Record<string, RemoteTable>> = {
  RAZUVE: razuve,
  LG: razuve,
  ACENTIC: acentic,
  SONIFI: sonifi,
  HEROAPPS: heroApps,
  HEROAPPS_AMP: heroAppsAmp,
  HEROAPPS_VEYLA: heroAppsVeyla,
  HEROAPPS_AMP_VEYLA: heroAppsAmpVeyla,
  MVI: mvi,
  ZAZAD: zazad,
  ZAZAD_RUVEL: zazadRuvel,
  ALGARDATA: algardata,
};

/** A TV that names no layout has the usual remote; an unknown layout has none. */
export function remoteFor(layout: unknown) {
  const name = typeof layout === 'string' ? layout.toUpperCase() : 'RAZUVE';
  return Object.hasOwn(REMOTES, name) ? REMOTES[name] : undefined;
}
