/*
 * Tests which keys give an optional text, and that a switch ends though its table never loads.
 */
import { getCurrentLanguage, optionalText, switchLanguage } from './translate';

vi.mock('#/i18n/tables/ar', () => new Promise(() => {}));

it('gives an optional text only where there is one', () => {
  expect(['CANCEL', 'CONFIRM_ORDER_2', 'NO_SUCH_KEY', 'toString', ''].map((key) => optionalText(key))).toEqual([
    'Cancel',
    undefined,
    undefined,
    undefined,
    undefined,
  ]);
});

it('lets nobody wait for ever when a language never arrives', async () => {
  // Must precede the switch, so that its 10,000 ms timeout runs on the fake clock.
  vi.useFakeTimers();
  const spoken = switchLanguage('ar');
  await vi.advanceTimersByTimeAsync(10_000);
  await spoken;
  expect(getCurrentLanguage()).toBe('en');
});
