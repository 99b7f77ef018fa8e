/*
 * Reads a TV's inputs from its hub entry and finds a title and a picture for each. Missing data
 * gives an empty list, an empty title or no picture instead of an error.
 */
import { fieldOf } from '#/core/presets';
import type { DeviceEntry } from '#/hub/hub-slice';
import { imageRegistry } from '#/theme/image-registry';

/** A socket of the TV, or something that streams to it. Its titles stand beside each other, "title_fr" for the French. */
export interface TvInput {
  source?: string;
  title?: string;
}

/**
 * Languages with a title field of their own; for others, such as "de", the plain `title` is used.
 */
const LANGUAGES = ['es', 'fr', 'ja', 'pt', 'ru', 'th', 'zh'];

const PICTURES = {
  RAZUVE: imageRegistry.input_razuve,
  HDMI1: imageRegistry.input_hdmi1,
  HDMI2: imageRegistry.input_hdmi2,
  HDMI3: imageRegistry.input_hdmi3,
  ANT: imageRegistry.input_antenna,
  VGA: imageRegistry.input_vga,
  COMP1: imageRegistry.input_component,
};

export function inputsOf(tv: DeviceEntry | undefined, list: 'sources' | 'streaming'): TvInput[] {
  // Without a TV the whole chain is undefined, which the array check turns into an empty list.
  const inputs = tv?.config[list];
  return Array.isArray(inputs) ? inputs : [];
}

export function inputTitle(input: TvInput, language = '') {
  // With "fr" this reads `title_fr`; if that is missing or empty, `||` falls back to `title`.
  const translated = LANGUAGES.includes(language) && fieldOf(input, `title_${language}`);
  return String(translated || input.title || '');
}

/**
 * The own-property check keeps a source such as "toString" from finding an inherited member. Case
 * counts: "hdmi1" has no picture.
 */
export const inputPicture = ({ source = '' }: TvInput) =>
  Object.hasOwn(PICTURES, source) ? PICTURES[source as keyof typeof PICTURES] : undefined;
