import type { TranslationKey } from '#/i18n/translate';
import type { ButtonPreset } from '#/widgets/AppButton';
import type { KeyFace } from '#/widgets/icons/KeyIcon';
import type { Look, RemoteColors } from './looks';
import type { Factors } from './remote-sizes';

/** What a key does besides sending a command. */
export type Doing = 'choose TV' | 'show digits' | 'open audio' | 'mute zones' | 'lift TV';

/** What a key shows: its label stands under an icon, and on the key where it has none. */
export interface Key {
  label: TranslationKey;
  face?: KeyFace;
  /**
   * A verb and an argument, "KEYPAD MENU"; the TV's own key goes between them. "ON/OFF" asks for the opposite of what
   * the TV does now.
   */
  command?: string;
  does?: Doing;
  /** Milliseconds from the press until it does it. */
  delay?: number;
  /** The hotel's preset that can hide it. */
  gate?: string;
  color?: string;
  /** Its label isn't written in capitals. */
  isSentence?: boolean;
  /** What it shows instead while the TV does what its verb says. */
  whenOn?: { label: TranslationKey; face: KeyFace };
}

/** A tall key with two halves, which send "UP" and "DOWN". */
export interface Rocker {
  label: TranslationKey;
  verb: 'VOLUME' | 'CHANNEL';
  up: KeyFace;
  down: KeyFace;
  /** The TV unmutes itself at a new volume, and doesn't say so. */
  unmutes?: boolean;
}

/** A part of a joined row: a colour with dots, a few glyphs or a text. */
export interface Segment {
  name: TranslationKey;
  argument: string;
  face?: string;
  dots?: number;
  glyphs?: string[];
  isText?: boolean;
}

type Corners = [topLeft?: Key, topRight?: Key, bottomLeft?: Key, bottomRight?: Key];

export interface RemoteTable {
  name: string;
  /** Beside the close key. A title instead leads to the other TVs when it is held. */
  header: Key[] | 'title';
  /** The keys that are always at hand, column by column. */
  hand: (Key[] | Rocker)[];
  controls: {
    /** Above all others. */
    power?: Key;
    /** The TV's streaming inputs take the upper corners. */
    isStreaming?: boolean;
    corners: Corners;
    ok: Key;
  };
  extras?: Segment[][];
  digits?: {
    verb: 'KEYPAD' | 'CHANNEL';
    /** Beside the 0. */
    sides?: [Key, Key];
    /** Its key leads back to the controls, too. */
    isToggled?: boolean;
    /** What was typed before is still sent when the pad opens anew. */
    isKept?: boolean;
  };
  /** The look of the channels' category button. */
  categoryPreset?: ButtonPreset;
  /** The list of channels is this remote's own page, not the shared one. */
  hasOwnChannels?: boolean;
  /** It doesn't ask the room for its state when it opens. */
  isSilent?: boolean;
  /** It tells the TV where pictures can come from. */
  offersCasting?: boolean;
  factors: Factors;
  look: (hotel: RemoteColors) => Look;
}
