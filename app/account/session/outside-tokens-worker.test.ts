import { bookingForm } from './outside-tokens-worker';

it.each([
  ['https://book.example/', 'session=s&chain=9'],
  ['https://book.example/?hotel=12', 'session=s&hotel=12'],
  ['https://book.example/?&hotel=12', 'session=s&hotel=12'],
  ['http://book.example/?hotel=12', undefined],
])('opens %s with the form %s', (address, form) => {
  expect(bookingForm(address, 's', '9')).toBe(form);
});
