/*
 * Checks that a guest reads advice in place of the transport's names in capitals, while a sentence
 * from the backend comes through unchanged.
 */
import { adviceFor, reasonOf } from './failure-reason';

it.each([
  ['NETWORK_ERROR', /internet/i],
  ['TIMEOUT_ERROR', /internet/i],
  ['CLIENT_ERROR', /^Something went wrong/],
  ['SERVER_ERROR', /^Something went wrong/],
  ['UNKNOWN_ERROR', /^Something went wrong/],
  ['', /^Something went wrong/],
  ['The code is wrong', /^The code is wrong$/],
])('never shows a guest what only the transport says (%s)', (message, words) => {
  expect(adviceFor(new Error(message))).toMatch(words);
  // `reasonOf` gets no word on the connection here, so its general text for an unreachable hotel
  // must mention the internet too.
  expect(reasonOf(message || 'Failed')).toMatch(words);
});
