import { fieldOf } from '#/core/presets';
import type { GuestServiceNode } from '#/core/service-tree';
import type { RoomComponent, RoomDevice } from '#/hub/pairing/pairing-slice';
import { filterOut, visibleChildren } from '#/lobby/services/node-visibility';
import { zonesOf } from '#/room-control/zone-list';

/** Whatever stands under a heading and has no control of its own is worked from the lighting. */
const ELSEWHERE = ['curtain', 'fan', 'window', 'siri_voice_command'];

export const lightingZones = (groups?: readonly RoomDevice[]) => zonesOf(groups, (kind) => !ELSEWHERE.includes(kind));

/** A mood of the room, set with one stored command. */
export interface Scene {
  key: string;
  title?: string;
  subtitle?: string;
  /** A picture's address, or a glyph of the icon font. */
  picture?: string;
  glyph?: string;
  command?: string;
}

const textIn = (record: unknown, field: string) => {
  const text = fieldOf(record, field);
  return typeof text === 'string' && text ? text : undefined;
};

const sceneOfNode = ({ id, title, subtitle, icon, font_icon, data, ...node }: GuestServiceNode): Scene => ({
  key: String(id),
  title,
  subtitle,
  picture: icon?.url,
  glyph: font_icon,
  command: textIn(fieldOf(node, 'config'), 'hub_command') ?? textIn(data?.action?.data, 'command'),
});

const sceneOfComponent = ({ component_uid, name, icon, font_icon, config }: RoomComponent): Scene => ({
  key: component_uid,
  title: name,
  subtitle: textIn(config, 'subtitle'),
  picture: icon?.url,
  glyph: font_icon,
  command: textIn(config, 'hub_command'),
});

/** The scenes before their group's first heading; those after one are tiles of its zone. */
const roomScenes = (groups: readonly RoomDevice[] = []) =>
  groups.flatMap(({ components }) => {
    const all = components ?? [];
    const heading = all.findIndex(({ component_type }) => component_type === 'text');
    const before = heading < 0 ? all : all.slice(0, heading);
    return before.filter(({ component_type }) => component_type === 'scene').map(sceneOfComponent);
  });

/** The hotel's menu may name the scenes; the room's own ones serve where it doesn't, or not now. */
export function lightingScenes(groups?: readonly RoomDevice[], menu: readonly GuestServiceNode[] = []): Scene[] {
  const node = menu.findLast(({ tag, children }) => tag === 'scenes' && children?.length);
  const named = filterOut(node) ? [] : visibleChildren(node);
  return named.length ? named.map(sceneOfNode) : roomScenes(groups);
}

/** A tab's title as the hotel words it: a list of `{ language, name }`, of which the last that fits counts. */
export function tabTitle(titles: unknown, language: string, fallback: string) {
  const list = Array.isArray(titles) ? titles : [];
  const wordedFor = (code: string) => list.findLast((title) => fieldOf(title, 'language') === code);
  return textIn(wordedFor(language) ?? wordedFor('default'), 'name') ?? fallback;
}
