/*
 * Checks how brandCard picks a look by level and turns the provider's raw values into texts, both
 * for a full record and for one that is almost empty.
 */
import { imageRegistry } from '#/theme/image-registry';
import { brandCard, hasBrandCard } from './brand-card';

const person = (membership: object, more = {}) => ({
  id: 1,
  user_loyalty: { ...more, extra_data: { membership_list: [membership] } },
});

// Levels match by their exact capitals, so "Gold" gets the look for unknown levels, as does
// "toString", which each object inherits. A missing level counts as GOLD.
it.each([
  ['PLATINUM', '#646464'],
  ['Gold', '#66b2d2'],
  ['toString', '#66b2d2'],
  [undefined, '#a79f83'],
])('a card of the level %s has the colour %s', (membership_level, background) => {
  expect(brandCard(person({ membership_level }))).toMatchObject({ background });
});

it('says what the provider keeps, and nothing of an end that a card doesn’t have', () => {
  const card = brandCard(
    person(
      { number: '44', expiration_date: 1_838_030_400 },
      { balance: 1234.5, points_to_upgrade: 6, next_loyal_level: 'PLATINUM', points_info: 14 },
    ),
  );
  // The moment is noon UTC on 30 March, which is already the 31st in zones twelve hours or more
  // ahead.
  expect(card).toMatchObject({
    picture: imageRegistry.goldCard,
    number: '44',
    until: expect.stringMatching(/^(30|31)\/03\/2028$/),
    nextLevel: 'PLATINUM',
    nightsUntil: '6',
    nightsStayed: '14',
    balance: 'D$1,235',
  });
  // With 0 points to go, the next level is left out although the record names one.
  const bare = brandCard(person({}, { points_to_upgrade: 0, next_loyal_level: 'RED' }));
  expect(bare).toMatchObject({ number: '', until: undefined, nextLevel: undefined, balance: 'D$' });
  expect([hasBrandCard(person({})), hasBrandCard({ id: 1 })]).toEqual([true, false]);
});
