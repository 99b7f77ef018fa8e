/*
 * Checks two choices made for the lighting drawer: whether the scenes come from the hotel's menu
 * or the room, and how a tab gets its title. Scenes are compared by their commands, which start
 * with MENU or SCENE and so tell where each one came from.
 */
import type { GuestServiceNode } from '#/core/service-tree';
import type { RoomComponent } from '#/hub/pairing/pairing-slice';
import { lightingScenes, tabTitle } from './lighting';

const scene = (name: string): RoomComponent => ({
  component_type: 'scene',
  component_uid: name,
  name,
  config: { hub_command: `SCENE ${name}` },
});
const heading: RoomComponent = { component_type: 'text', component_uid: 'text', name: 'Bedroom' };
/**
 * The scene "late" follows a heading and belongs to that zone, so it must not turn up among the
 * scenes. The second group has no heading, so all of it counts.
 */
const groups = [{ components: [scene('dusk'), heading, scene('late')] }, { components: [scene('dawn')] }];

const node = (id: string, more: Partial<GuestServiceNode> = {}): GuestServiceNode => ({
  id,
  tag: '',
  node_type: 'action',
  title: id,
  display_on: { _all: '1' },
  data: { action: { data: { command: `MENU ${id}` } } },
  ...more,
});
const menuOf = (...children: GuestServiceNode[]) => [node('scenes', { tag: 'scenes', children })];
/**
 * A node that is displayed nowhere is hidden, unlike the default made by node.
 */
const hidden = { display_on: {} };

it.each([
  ['the room', [], ['SCENE dusk', 'SCENE dawn']],
  ['the menu', menuOf(node('party'), node('cinema', hidden)), ['MENU party']],
  [
    'the room, while the menu hides them',
    [node('s', { tag: 'scenes', children: [node('party')], ...hidden })],
    ['SCENE dusk', 'SCENE dawn'],
  ],
  ['the room, while the menu has none to show', menuOf(node('party', hidden)), ['SCENE dusk', 'SCENE dawn']],
])('takes the scenes from %s', (_, menu, commands) => {
  expect(lightingScenes(groups, menu).map(({ command }) => command)).toEqual(commands);
});

const titles = [
  { language: 'default', name: 'Moods' },
  { language: 'fr', name: 'Ambiances' },
  { language: 'de', name: '' },
];
// Japanese has no entry and takes the default one. German has an entry with an empty name: it is
// still the one chosen, so the result is the fallback and not "Moods". A preset that isn't a list
// gives the fallback too.
it.each([
  ['fr', titles, 'Ambiances'],
  ['ja', titles, 'Moods'],
  ['de', titles, 'SCENES'],
  ['fr', undefined, 'SCENES'],
  ['fr', 'Moods', 'SCENES'],
])('the tab in %s, of %j, is "%s"', (language, preset, expected) => {
  expect(tabTitle(preset, language, 'SCENES')).toBe(expected);
});
