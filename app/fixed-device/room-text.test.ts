/*
 * Checks which word for a room comes out of the hotel's list, by language and by what the list
 * lacks. Languages match whatever their case, an empty word gives way to English, and an entry
 * without a language is passed over.
 */
import { stateWith } from '#/core/utils/test-state';
import { roomText, roomTextFixedDeviceSetup } from './room-text';

const inLanguage = (currentLanguage: string, words: unknown) =>
  stateWith({ language: { currentLanguage }, property: { presets: { app_home_room_text: words } } });

it.each([
  ['its word', 'fr', [{ language: 'FR', room_text: 'Villa' }], 'Villa'],
  [
    'the English word for an empty one',
    'fr',
    [
      { language: 'fr', room_text: '' },
      { language: 'en', room_text: 'Suite' },
    ],
    'Suite',
  ],
  ['none in a list without either', 'fr', [{ room_text: 'Hut' }], ''],
  ['none without a list', 'en', 'undefined', ''],
])('gives %s', (_, language, words, expected) => {
  expect(roomText(false, inLanguage(language, words))).toBe(expected);
});

// An empty list is still a list, so it yields an empty text; only a preset that is no list brings
// the fallback.
it('falls back during set-up only when the hotel names no word at all', () => {
  expect(roomTextFixedDeviceSetup(inLanguage('en', undefined))).toBe('Room');
  expect(roomTextFixedDeviceSetup(inLanguage('en', []))).toBe('');
});
