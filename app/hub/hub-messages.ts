import type { Action } from 'redux';
import { hubActions } from './hub-slice';

/** What a text that holds this means for the app. */
type Meaning = [holds: RegExp, actionFor: (text: string) => Action | undefined];

const firstMeaning = (text: string, meanings: readonly Meaning[]) =>
  meanings.find(([holds]) => holds.test(text))?.[1](text);

const CASTING_CREATED = /^\S+ created( |$)/i;

/** One text can mean something in each of the two lists. */
const REPORTS: Meaning[][] = [
  [
    [/FOLIO/, hubActions.onFolioMsg],
    [/light-|fan-|curtain-/, hubActions.mergeLightControlState],
    [/ac-/, hubActions.mergeHvacState],
  ],
  [
    [/EXPRESS_CHECKOUT_READY/, hubActions.onExpressCheckoutMsg],
    [/tv-/, hubActions.mergeTvState],
    [/AMP/, hubActions.mergeAudioState],
    [/casting/i, (text) => (CASTING_CREATED.test(text) ? hubActions.setCastingStatus('created') : undefined)],
    [/window-/i, hubActions.mergeWindowsState],
  ],
];

/** What to do about a text from the hub or from another phone. */
export const reactionsTo = (text: string): Action[] =>
  REPORTS.flatMap((meanings) => firstMeaning(text, meanings) ?? []);

const COMMANDS: Meaning[] = [
  [/ac-/, hubActions.mergeHvacState],
  [/light-|fan-|curtain-/, hubActions.mergeLightControlState],
  [/tv-/, hubActions.mergeTvState],
];

/** A control shows at once what its command will do. */
export const expectationOf = (command: string) => firstMeaning(command, COMMANDS);
