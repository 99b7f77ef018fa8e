import { fieldOf } from '#/core/presets';
import { currentState } from '#/core/state/store';
import type { RoomComponent } from '#/hub/pairing/pairing-slice';
import { sendCommand } from '#/hub/send-command';
import { openLink } from '#/platform/pages/links';
import { roomGroups } from '#/room-control/zone-list';

/** What a guest can say in the room, and what it does. */
export interface SiriCommand {
  title?: string;
  /** "hub" or "url". */
  type?: string;
  /** The phrases, or the only one. */
  keywords?: string | string[];
  icon: { iconType?: string; url?: string; fontIcon?: string };
  command?: string;
}

const textIn = (config: unknown, field: string) => {
  const text = fieldOf(config, field);
  return typeof text === 'string' ? text : undefined;
};

function phrasesOf({ config, name }: RoomComponent) {
  const keywords = config?.keywords;
  if (Array.isArray(keywords) && keywords.length) return keywords.filter((phrase) => typeof phrase === 'string');
  return textIn(config, 'keywords') || name;
}

export const getSiriCommands = (state = currentState()): SiriCommand[] =>
  (roomGroups(state) ?? [])
    .flatMap(({ components }) => components ?? [])
    .filter(({ component_type, config }) => component_type === 'siri_voice_command' && config)
    .map((component) => ({
      title: textIn(component.config, 'title'),
      type: textIn(component.config, 'type'),
      keywords: phrasesOf(component),
      icon: { iconType: component.icon_type, url: component.icon?.url, fontIcon: component.font_icon },
      command: textIn(component.config, 'command'),
    }));

export function senHubCommand(command = '') {
  if (command) sendCommand(command);
}

/** An address that nothing here opens does nothing. */
export const openUrl = (url = '') => openLink(url).catch(() => {});

const RUN: Partial<Record<string, (command?: string) => unknown>> = { hub: senHubCommand, url: openUrl };

/** Does what the room knows by this phrase; false when there is no phrase, or no room. */
export function checkSiriCommands(phrase = '') {
  if (!phrase || !currentState().pairingRoom.info) return false;
  const heard = phrase.toLowerCase();
  for (const { type = '', keywords = [], command } of getSiriCommands()) {
    for (const keyword of [keywords].flat()) {
      if (keyword.toLowerCase() === heard && Object.hasOwn(RUN, type)) RUN[type]?.(command);
    }
  }
  return true;
}
