import { razuve } from './razuve';
import type { RemoteTable } from './remote-table';

/** `remote_layout` → the remote made for that kind of TV. */
const REMOTES: Partial<Record<string, RemoteTable>> = {
  RAZUVE: razuve,
  LG: razuve,
};

/** A TV that names no layout has the usual remote; an unknown layout has none. */
export function remoteFor(layout: unknown) {
  const name = typeof layout === 'string' ? layout.toUpperCase() : 'RAZUVE';
  return Object.hasOwn(REMOTES, name) ? REMOTES[name] : undefined;
}
