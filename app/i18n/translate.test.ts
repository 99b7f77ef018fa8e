import { optionalText } from './translate';

it('gives an optional text only where there is one', () => {
  expect(['CANCEL', 'CONFIRM_ORDER_2', 'NO_SUCH_KEY', 'toString', ''].map((key) => optionalText(key))).toEqual([
    'Cancel',
    undefined,
    undefined,
    undefined,
    undefined,
  ]);
});
